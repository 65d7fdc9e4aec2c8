import { Component } from 'react';

interface FastRefresh {
  isLikelyComponentType(value: unknown): boolean;
}

declare global {
  /** Metro's, while the app is being developed. */
  var __ReactRefresh: FastRefresh | undefined;
}

/**
 * A class without methods, of texts or styles for instance, is taken for a component: a new version
 * of it would be drawn nowhere. Now what uses it is drawn anew.
 */
export function refreshTextsAndStyles() {
  const refresh = globalThis.__ReactRefresh;
  if (!refresh) return;
  const { isLikelyComponentType } = refresh;
  refresh.isLikelyComponentType = (value) =>
    isLikelyComponentType(value) && (!isClass(value) || value.prototype instanceof Component);
}

/** Only a function's prototype can be replaced. */
function isClass(value: unknown): value is { prototype: unknown } {
  return Object.getOwnPropertyDescriptor(value, 'prototype')?.writable === false;
}

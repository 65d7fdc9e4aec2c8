import { startOfText } from '@/core/helpers/startOfText';
import type { Caller } from '../backend';
import type { Fields, Value } from '../database/records';
import { idAt, isMap, mapAt, numberAt, textAt } from '../fields';
import { RequestError } from '../RequestError';

/** What the app sent, if it sent anything. */
export function payloadOf(payload: unknown): Fields {
  if (isMap(payload)) return payload;
  throw new RequestError('INVALID_ARGUMENT', 'noData');
}

export function requiredId(fields: Fields, path: string): string {
  const id = idAt(fields, path);
  if (id) return id;
  throw new RequestError('INVALID_ARGUMENT', 'noUuid');
}

/** People only ask for themselves, and not while they are blocked. */
export function checkCaller(caller: Caller, uid: string): void {
  if (caller.uid === uid && !caller.isDisabled) return;
  throw new RequestError('PERMISSION_DENIED', 'disabledUser');
}

/** Anything but a text counts as missing; half a character becomes the sign for an unknown one. */
export function textsIn(payload: Fields, names: string[], maximum = Infinity): Fields {
  const textOf = (name: string) =>
    Buffer.from(startOfText(textAt(payload, name) ?? '', maximum)).toString() || null;
  return Object.fromEntries(names.map((name) => [name, textOf(name)]));
}

/** In callables, moments travel as {seconds, nanoseconds}. One that can't be true counts as now. */
export function momentAt(fields: Fields, path: string): Date {
  const moment = mapAt(fields, path);
  const milliseconds = numberAt(moment, 'seconds') * 1000 + numberAt(moment, 'nanoseconds') / 1e6;
  const now = new Date();
  return milliseconds > 0 && milliseconds < now.getTime() ? new Date(milliseconds) : now;
}

export function withMoments(value: Value): unknown {
  if (value instanceof Date) {
    const seconds = Math.floor(value.getTime() / 1000);
    return { seconds, nanoseconds: (value.getTime() - seconds * 1000) * 1e6 };
  }
  if (Array.isArray(value)) return value.map(withMoments);
  if (!isMap(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, withMoments(item)]));
}

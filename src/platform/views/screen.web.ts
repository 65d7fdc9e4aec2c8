/** A common phone, for windows that have room around it. */
const PHONE = { width: 412, height: 892 };
const MARGIN = 24;

/** Whether the app stands in a phone's frame instead of filling the window. */
export function isFramed(): boolean {
  return windowWidth() > PHONE.width + 2 * MARGIN;
}

export function screenWidth(): number {
  return isFramed() ? PHONE.width : windowWidth();
}

export function screenHeight(): number {
  const available = globalThis.innerHeight ?? PHONE.height;
  return isFramed() ? Math.min(PHONE.height, available - 2 * MARGIN) : available;
}

/** A browser that shows a phone's screen in another size leaves thinner lines out. */
export function hairline(): number {
  return 1;
}

/** Tests outside a browser have no window. */
function windowWidth(): number {
  return globalThis.innerWidth ?? PHONE.width;
}

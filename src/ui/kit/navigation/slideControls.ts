/** A finger at rest trembles less than this. */
const SCROLL_RANGE = 3;

interface Control {
  viewInterface?: { show(): void; hide(): void };
}

/** Who reads on has more room; who turns back, or is at the top, finds bar and buttons again. */
export function slideControls(controls: Control[], offset: number, previousOffset: number): void {
  const isAtTop = offset <= 0;
  const distance = offset - previousOffset;
  if (!isAtTop && Math.abs(distance) < SCROLL_RANGE) return;
  for (const { viewInterface } of controls) {
    if (isAtTop || distance < 0) viewInterface?.show();
    else viewInterface?.hide();
  }
}

import type { Page } from 'playwright-core';

/**
 * Opens the page anew and answers a function that tells what has been drawn since it was last
 * called: the outermost element of each part, by its accessible name or else its text.
 */
export async function watchRenders(page: Page): Promise<() => Promise<string[]>> {
  // Benchmarks are compiled by a tool that marks functions with their names.
  await page.addInitScript('globalThis.__name = (marked) => marked');
  await page.addInitScript(listenToReact);
  await page.reload();
  // React tells of what it has drawn a moment after it shows.
  return () =>
    page.evaluate(
      'new Promise((tell) => requestAnimationFrame(() => setTimeout(() => tell(drawnParts.splice(0)))))',
    );
}

/** How many components had to be drawn for all parts since `watchRenders`, or since the last call. */
export function countComponents(page: Page): Promise<number> {
  return page.evaluate('drawnComponents.splice(0).length');
}

interface Fiber {
  flags: number;
  stateNode: unknown;
  child: Fiber | null;
  sibling: Fiber | null;
  alternate: Fiber | null;
}

/** Runs in the page, before the app: React tells its developer tools of whatever it does. */
function listenToReact() {
  const DID_RENDER = 1;
  const drawnParts: string[] = [];
  const drawnComponents: Fiber[] = [];

  function elementIn(fiber: Fiber | null): Element | null {
    if (!fiber) return null;
    return fiber.stateNode instanceof Element ? fiber.stateNode : elementIn(fiber.child);
  }

  function visit(fiber: Fiber, isInPart: boolean) {
    const before = fiber.alternate;
    const isPart = !before || Boolean(fiber.flags & DID_RENDER);
    if (isPart && !isInPart) {
      const element = elementIn(fiber);
      drawnParts.push(element?.getAttribute('aria-label') ?? element?.textContent ?? '');
    }
    if (fiber.flags & DID_RENDER) drawnComponents.push(fiber);
    if (fiber.child === before?.child) return;
    for (let child = fiber.child; child; child = child.sibling) visit(child, isInPart || isPart);
  }

  const hook = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_: number, { current }: { current: Fiber }) => visit(current, false),
    onCommitFiberUnmount() {},
  };
  Object.assign(window, { drawnParts, drawnComponents, __REACT_DEVTOOLS_GLOBAL_HOOK__: hook });
}

import type { JSHandle, Page } from 'playwright-core';
import type { SceneTag } from '@/core/SceneTag';

interface Stack {
  push(name: SceneTag, parameters: object): void;
  popToTop(): void;
}

interface Fiber {
  memoizedProps: { navigation?: object } | null;
  child: Fiber | null;
  sibling: Fiber | null;
}

/** The running app's stack of screens: opens any of them without a way there. */
export async function stackOf(page: Page): Promise<JSHandle<Stack>> {
  // Benchmarks are compiled by a tool that marks functions with their names.
  await page.evaluate('globalThis.__name = (marked) => marked');
  return page.evaluateHandle(() => {
    const find = (fiber: Fiber | null): object | undefined => {
      for (let one = fiber; one; one = one.sibling) {
        const navigation = one.memoizedProps?.navigation;
        const found = navigation && 'getState' in navigation ? navigation : find(one.child);
        if (found) return found;
      }
      return undefined;
    };
    const root: object = document.getElementById('root') ?? {};
    const isContainer = ([key]: [string, unknown]) => key.startsWith('__reactContainer');
    const [, container] = Object.entries(root).find(isContainer) ?? [];
    return find(container.stateNode.current) as Stack;
  });
}

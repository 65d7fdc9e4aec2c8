import type { Page } from 'playwright-core';
import type { SceneTag } from '@/core/SceneTag';
import type { ParametersOf } from '@/navigation/SceneProps';
import { stackOf } from './stackOf';
import type { useSampleApp } from './useSampleApp';

/** Ana's app starts at once; from that screen on each answer takes so long, in milliseconds. */
export async function openSlowly<Tag extends SceneTag>(
  app: ReturnType<typeof useSampleApp>,
  delay: number,
  scene: Tag,
  ...[parameters = {}]: ParametersOf<Tag>
): Promise<Page> {
  const page = await app.openAs('ana');
  await page.getByRole('cell').first().waitFor();
  const stack = await stackOf(page);
  app.server.flags.delay = delay;
  await stack.evaluate((moves, [name, its]) => moves.push(name, its), [scene, parameters] as const);
  return page;
}

import { SceneRouter } from '@/navigation/SceneRouter';
import { CloudError } from '@/platform/cloud/CloudError';
import { recordNavigation } from '../../../tests/support/recordNavigation';
import { Work } from './Work';

function openScreen() {
  const router = new SceneRouter({ props: recordNavigation() });
  const work = new Work(router);
  const happened: string[] = [];
  const ask = (answer: Promise<string>) =>
    work.do(
      async () => {
        const text = await answer;
        return () => happened.push(text);
      },
      (isBusy) => happened.push(isBusy ? 'busy' : 'idle'),
    );
  return { router, happened, ask };
}

test('one thing is asked for at a time, and again after a failure', async () => {
  const { happened, ask } = openScreen();
  const failure = ask(Promise.reject(new CloudError('-5', 'cancelled')));
  await ask(Promise.resolve('second'));
  await failure;
  await ask(Promise.resolve('third'));
  expect(happened).toEqual(['busy', 'idle', 'busy', 'idle', 'third']);
});

test('nothing comes after when the screen has closed', async () => {
  const { router, happened, ask } = openScreen();
  const answer = ask(Promise.resolve('late'));
  router.lifetime.end();
  await answer;
  expect(happened).not.toContain('late');
});

import { CloudError } from '@/platform/cloud/CloudError';
import { SceneRouter } from '@/navigation/SceneRouter';
import { SignInInteractor } from './SignInInteractor';

class Screen extends SignInInteractor {
  readonly happened: string[] = [];

  shouldAsk(answer: Promise<string>) {
    return this.ask(
      async () => {
        const text = await answer;
        return () => this.happened.push(text);
      },
      (isBusy) => this.happened.push(isBusy ? 'busy' : 'idle'),
    );
  }
}

const navigation = { push() {}, navigate() {}, goBack() {}, popToTop() {} };
const newScreen = () => new Screen(new SceneRouter({ props: { navigation } }));

test('one thing is asked for at a time, and again after a failure', async () => {
  const screen = newScreen();
  const failure = screen.shouldAsk(Promise.reject(new CloudError('-5', 'cancelled')));
  await screen.shouldAsk(Promise.resolve('second'));
  await failure;
  await screen.shouldAsk(Promise.resolve('third'));
  expect(screen.happened).toEqual(['busy', 'idle', 'busy', 'idle', 'third']);
});

test('nothing comes after when the screen has closed', async () => {
  const screen = newScreen();
  const answer = screen.shouldAsk(Promise.resolve('late'));
  screen.shouldEndScene();
  await answer;
  expect(screen.happened).not.toContain('late');
});

/*
 * Tests how a details page opens, fails, tries again, refreshes and closes. Page stands on the
 * real DetailsInteractor and records what it asks for and what it shows. A test plays the outside
 * world by replacing the like promise and by calling tell. Error messages and texts land in the
 * same list, so their order can be checked too.
 */
import { once } from '@/core/helpers/once';
import { AnalyticsEvent } from '@/core/managers/AnalyticsEvent';
import { OperationError } from '@/core/OperationError';
import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { DetailsInteractor } from './DetailsInteractor';

/** A page about a text, which needs two answers before it can show. */
class Page extends DetailsInteractor<string, DetailsInteractor.Presenter> {
  protected override readonly screenName = AnalyticsEvent.ScreenName.catchDetails;
  protected override readonly entityType = AnalyticsEvent.Entity.Type.catch;
  readonly asked: string[] = [];
  readonly shown: string[];
  tell: (text: string) => void = () => {};
  like: Promise<string> = Promise.resolve('liked');

  constructor() {
    // The presenter is needed by super, before this may be used, so both share a local array that
    // becomes the field afterwards.
    const shown: string[] = [];
    const presenter = {
      presentLoading() {},
      presentError: (error: OperationError) => shown.push(error.localizedMessage()),
    };
    super('id', presenter, new SceneRouter({ props: recordNavigation() }));
    this.shown = shown;
  }

  private readonly fetchText = once(() => this.ask('text', Promise.resolve('old')));
  /**
   * The promise is read when the step runs, so a test can replace it before the next try.
   */
  private readonly fetchLike = once(() => this.ask('like', this.like));

  private ask(step: string, answer: Promise<string>) {
    this.asked.push(step);
    return answer;
  }

  protected override async load() {
    const [text] = await Promise.all([this.fetchText(), this.fetchLike()]);
    return text;
  }

  protected override observe(onChange: (text: string) => void) {
    // From here on, calling tell on the page acts as a change reported from outside.
    this.tell = onChange;
    return () => {};
  }

  protected override present(text: string) {
    this.shown.push(text);
  }

  protected override moreChoices() {
    return [];
  }
}

/**
 * A timer fires after the promise callbacks that are already waiting, so loads on settled promises
 * are through by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

test('trying again asks for what is missing only, and what was told meanwhile shows then', async () => {
  const page = new Page();
  page.like = Promise.reject(OperationError.noInternetConnection);
  page.shouldSetupScene();
  // The page is still loading, so this text is kept as news and starts no second load.
  page.tell('new');
  await settle();
  expect(page.shown).toEqual([OperationError.noInternetConnection.localizedMessage()]);

  page.like = Promise.resolve('liked');
  await page.shouldFetchDetails();
  page.tell('newer');
  // The text had arrived and isn't asked for again; the like had failed and is.
  expect(page.asked).toEqual(['text', 'like', 'like']);
  // The first entry is the error, so it is cut off. The loaded text is "old", but the news wins,
  // so "new" shows; "newer" then shows at once, as the page is open.
  expect(page.shown.slice(1)).toEqual(['new', 'newer']);
  page.lifetime.end();
});

test('a page that could not open without a connection opens with it', async () => {
  const page = new Page();
  page.like = Promise.reject(OperationError.noInternetConnection);
  page.shouldSetupScene();
  await settle();
  page.like = Promise.resolve('liked');
  // Nothing is loading now and nothing has been shown, so this change starts another load by
  // itself.
  page.tell('new');
  await settle();
  expect(page.shown).toEqual([OperationError.noInternetConnection.localizedMessage(), 'new']);
  page.lifetime.end();
});

test('a page that stays open is put right every minute: "5 minutes ago" is not for long', async () => {
  jest.useFakeTimers();
  const page = new Page();
  page.shouldSetupScene();
  // One minute passes once within 61 seconds: the first "old" comes from the load, the second from
  // the timer. The same time after the end adds none.
  await jest.advanceTimersByTimeAsync(61_000);
  page.lifetime.end();
  await jest.advanceTimersByTimeAsync(61_000);
  jest.useRealTimers();
  expect(page.shown).toEqual(['old', 'old']);
});

test('nothing shows when the page has closed', async () => {
  const page = new Page();
  page.shouldSetupScene();
  // The load is still running here. Its answer comes later and is dropped, because the lifetime
  // has ended.
  page.lifetime.end();
  await settle();
  expect(page.shown).toEqual([]);
});

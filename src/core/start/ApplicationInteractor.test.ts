import AsyncStorage from '@react-native-async-storage/async-storage';
import { EventManager } from '@/core/EventManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { OperationError } from '@/core/OperationError';
import { User } from '@/data/models/User';
import { AuthenticationTask } from '@/data/services/authentication/AuthenticationTask';
import { UserTask } from '@/data/services/users/UserTask';
import { announceInternetReturn } from '@/platform/internet';
import type { Stop } from '@/platform/stop.types';
import { FeedHeadStart } from '@/scenes/feed/FeedScene/FeedHeadStart';
import { FeedWorker } from '@/scenes/feed/FeedScene/FeedWorker';
import { ApplicationInteractor } from './ApplicationInteractor';
import { ApplicationModels } from './ApplicationModels';
import { ApplicationPresenter } from './ApplicationPresenter';

interface Connection {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}
type OnConnection = (connection: Connection) => void;

const online = { isConnected: true, isInternetReachable: true };
const unreachable = { isConnected: true, isInternetReachable: null };
const offline = { isConnected: false, isInternetReachable: false };
/** What the phone asks about the Internet is blocked. */
const blocked = { isConnected: true, isInternetReachable: false };
const unknown = { isConnected: null, isInternetReachable: null };

/** The device's network monitor. */
const mockListeners = new Set<OnConnection>();
const mockNetwork = {
  answerCheck: (() => {}) as OnConnection,
  report: (connection: Connection) => mockListeners.forEach((listener) => listener(connection)),
};
const mockCheck = () => new Promise((resolve) => (mockNetwork.answerCheck = resolve));
jest.mock('@react-native-community/netinfo', () => ({
  fetch: () => mockCheck(),
  refresh: () => mockCheck(),
  addEventListener: (listener: OnConnection) => {
    mockListeners.add(listener);
    return () => mockListeners.delete(listener);
  },
}));

// The cloud answers, whatever the phone believes.
jest.mock('@/platform/cloud/askCloud', () => ({ askCloud: async () => 50 }));

type OnLink = (data: Record<string, unknown>) => void;
const mockLinkListeners = new Set<OnLink>();
jest.mock('@/platform/links/shareLinks', () => ({
  observeOpenedLinks(onOpen: OnLink) {
    mockLinkListeners.add(onOpen);
    return () => mockLinkListeners.delete(onOpen);
  },
}));
/** A link as the link service hands it over. */
const openLink: OnLink = (data) => mockLinkListeners.forEach((listener) => listener(data));

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const settle = () => new Promise((resolve) => setTimeout(resolve));

let interactor: ApplicationInteractor;

/** Starts the app in memory, up to the check of the connection. */
async function start() {
  const scenes: string[] = [];
  const model = new ApplicationModels.Model();
  const reload = () => scenes.push(ApplicationModels.SceneType[model.sceneType]);
  const presenter = new ApplicationPresenter(model, { reload });
  interactor = new ApplicationInteractor(model, presenter);
  interactor.shouldSetupScene();
  await settle();
  return { interactor, scenes };
}

afterEach(() => interactor.lifetime.end());

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  await AsyncStorage.clear();
});

describe('the connection decides what the splash leads to', () => {
  type Step = ['check' | 'report', Connection];
  test.each<[string, Step[], string[]]>([
    ['online', [['check', online]], ['onboarding']],
    ['offline', [['check', offline]], ['noInternetSplash']],
    ['unknown', [['check', unknown]], ['noInternetSplash']],
    ['not reachable yet', [['check', unreachable]], []],
    [
      'reachable later',
      [
        ['check', unreachable],
        ['report', unreachable],
        ['report', online],
      ],
      ['onboarding'],
    ],
    [
      'known late to be blocked',
      [
        ['check', unreachable],
        ['report', blocked],
      ],
      ['onboarding'],
    ],
    [
      'offline for a while',
      [
        ['check', offline],
        ['report', unreachable],
        ['report', online],
        ['report', offline],
      ],
      ['noInternetSplash', 'onboarding'],
    ],
    [
      'lost while the splash waits',
      [
        ['check', unreachable],
        ['report', offline],
        ['report', offline],
      ],
      ['noInternetSplash'],
    ],
    [
      'reports during the check are dropped',
      [
        ['report', offline],
        ['report', online],
        ['check', unreachable],
      ],
      [],
    ],
  ])('%s', async (_, steps, shown) => {
    const { scenes } = await start();
    for (const [what, connection] of steps) {
      if (what === 'check') mockNetwork.answerCheck(connection);
      else mockNetwork.report(connection);
      await settle();
    }
    expect(scenes).toEqual(shown);
  });

  test('a line on which nothing answers is told of after 8 seconds, and is still waited for', async () => {
    const { scenes } = await start();
    jest.useFakeTimers();
    mockNetwork.answerCheck(unreachable);
    await jest.advanceTimersByTimeAsync(7_900);
    expect(scenes).toEqual([]);
    await jest.advanceTimersByTimeAsync(100);
    jest.useRealTimers();
    mockNetwork.report(online);
    await settle();
    expect(scenes).toEqual(['noInternetSplash', 'onboarding']);
  });

  test('Retry checks again', async () => {
    const { interactor, scenes } = await start();
    mockNetwork.answerCheck(offline);
    await settle();
    void interactor.shouldFetchInternetConnectionState();
    mockNetwork.answerCheck(online);
    await settle();
    expect(scenes).toEqual(['noInternetSplash', 'onboarding']);
  });
});

describe('with the onboarding done, the user decides what is shown', () => {
  const user = Object.assign(new User(), { uuid: 'u1' });

  async function startOnline() {
    await new UserDefaultsManager().saveOnboardingCompletion(true);
    const started = await start();
    mockNetwork.answerCheck(online);
    await settle();
    return started;
  }

  test.each([
    [true, 'main'],
    [false, 'onboardingPermissions'],
  ])('permission pages done: %s', async (isComplete, scene) => {
    jest.spyOn(UserTask.prototype, 'fetchUser').mockResolvedValue(user);
    await new UserDefaultsManager().saveOnboardingPermissionsCompletion(isComplete);
    expect((await startOnline()).scenes).toEqual([scene]);
    expect(User.currentUser).toBe(user);
  });

  test('nobody is signed in', async () => {
    jest
      .spyOn(AuthenticationTask.prototype, 'observeCurrentUser')
      .mockImplementation(({ failure }) => failure(OperationError.authNoCurrentUser));
    expect((await startOnline()).scenes).toEqual(['authentication']);
  });

  test('a user who is gone is signed out, even if that fails', async () => {
    jest.spyOn(UserTask.prototype, 'fetchUser').mockRejectedValue(OperationError.objectNotFound);
    const logout = jest.spyOn(AuthenticationTask.prototype, 'logout');
    logout.mockRejectedValue(OperationError.noDataAvailable);
    expect((await startOnline()).scenes).toEqual(['authentication']);
    expect(logout).toHaveBeenCalledTimes(1);
    // Nor is anything kept that was asked for the feed.
    const forgetFeed = jest.spyOn(FeedWorker.prototype, 'forget');
    FeedHeadStart.instance.drop();
    expect(forgetFeed).not.toHaveBeenCalled();
  });

  test.each([
    ['the connection changes', () => mockNetwork.report(online)],
    ['it answers, though the phone never noticed its silence', announceInternetReturn],
  ])('a backend out of reach is tried again when %s', async (_, comeBack) => {
    const fetchUser = jest.spyOn(UserTask.prototype, 'fetchUser');
    fetchUser.mockRejectedValue(OperationError.noInternetConnection);
    const { scenes } = await startOnline();
    expect(scenes).toEqual(['noInternetSplash']);
    fetchUser.mockResolvedValue(user);
    comeBack();
    await settle();
    expect(scenes).toEqual(['noInternetSplash', 'onboardingPermissions']);
  });
});

describe('an opened link', () => {
  const opened = { '+clicked_branch_link': true, referrer_id: 'u1' };
  const onShare = jest.fn();
  let stopListening: Stop;

  beforeEach(async () => {
    onShare.mockReset();
    stopListening = EventManager.instance.observeClickShareEvent(onShare);
    await start();
  });
  afterEach(() => stopListening());

  test.each([
    [
      { entity_id: 'c1', share_type: 'catch_details' },
      { entityId: 'c1', type: 'catch_details' },
    ],
    [{ share_type: 'app_sharing' }, { type: 'app_sharing' }],
  ])('%j is stored before the screens hear of it', async (data, share) => {
    const stored = new Promise((resolve) => {
      onShare.mockImplementation(() => resolve(new UserDefaultsManager().fetchShare()));
    });
    openLink({ ...opened, ...data });
    expect(await stored).toEqual({ referrerId: 'u1', ...share });
  });

  test.each([
    { share_type: 'catch_details' },
    { entity_id: '', share_type: 'catch_details' },
    { entity_id: 'c1' },
    { entity_id: 'c1/comments/m1', share_type: 'catch_details' },
    { entity_id: 'c1', share_type: 'catch_details', '+clicked_branch_link': false },
    { entity_id: 'c1', share_type: 'catch_details', '+rn_cached_initial_event': true },
  ])('%j leads nowhere', async (data) => {
    openLink({ ...opened, ...data });
    await settle();
    expect(onShare).not.toHaveBeenCalled();
    expect(await new UserDefaultsManager().fetchShare()).toBeUndefined();
  });

  test('is heard once, also while it brings back screens that have ended', async () => {
    const link = { ...opened, share_type: 'app_sharing' };
    const { interactor } = await start();
    interactor.lifetime.end();
    openLink(link);
    await settle();
    expect(onShare).toHaveBeenCalledTimes(1);
    await start();
    openLink(link);
    await settle();
    expect(onShare).toHaveBeenCalledTimes(2);
  });
});

test('after the end nothing is shown any more', async () => {
  const { interactor, scenes } = await start();
  interactor.lifetime.end();
  mockNetwork.answerCheck(online);
  await settle();
  expect(scenes).toEqual([]);
});

import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { EventManager } from '@/core/EventManager';
import { UserDefaultsManager } from '@/core/managers/UserDefaultsManager';
import { Feed } from '@/data/models/Feed';
import { User } from '@/data/models/User';
import { UserTask } from '@/data/services/users/UserTask';
import { Share } from '@/navigation/Share';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { MainInteractor } from './MainInteractor';
import { MainModels } from './MainModels';
import { MainPresenter } from './MainPresenter';
import { MainRouter } from './MainRouter';
import { MainScene } from './MainScene';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

// Node has no view to come into.
jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });

const { Tab } = MainModels;
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

/** The logic of the main scene, with what it opens and shows. */
function openMain() {
  const { navigation, opened } = recordNavigation();
  const router = new MainRouter({ props: { navigation } });
  const model = new MainScene.Model();
  const presenter = new MainPresenter(model, router);
  return { opened, model, presenter, router, interactor: new MainInteractor(presenter, router) };
}

test('a link that is opened while the main scene comes up is followed once', async () => {
  const share = Object.assign(new Share(), { entityId: 'x', type: Share.Type.catchDetails });
  await new UserDefaultsManager().saveShare(share);
  const { interactor, opened } = openMain();
  interactor.shouldSetupScene();
  EventManager.instance.sendClickShareEvent(share);
  await settle();
  expect(opened).toEqual([['CatchDetailsScene', { catchId: 'x' }]]);
  expect(await AsyncStorage.getAllKeys()).toEqual([]);

  interactor.lifetime.end();
  await new UserDefaultsManager().saveShare(share);
  EventManager.instance.sendClickShareEvent(share);
  await settle();
  expect(opened).toHaveLength(1);
});

test('a dot marks another tab until that is selected', () => {
  const { interactor, presenter } = openMain();
  const showDotTabs = jest.spyOn(presenter, 'presentShowDotTabs');
  const selectTab = jest.spyOn(presenter, 'presentSelectTab');
  interactor.shouldShowDotTab(Tab.feed);
  interactor.shouldShowDotTab(Tab.notifications);
  interactor.shouldShowDotTab(Tab.notifications);
  interactor.shouldHandleTabSelection(Tab.notifications);
  expect(showDotTabs.mock.calls).toEqual([[[Tab.notifications]], [[]]]);
  expect(selectTab.mock.calls).toEqual([[Tab.notifications]]);
});

test('what was added wins points and can be shared', () => {
  const { interactor, router } = openMain();
  const share = jest.spyOn(router, 'share').mockImplementation();
  const showAlert = jest.spyOn(router, 'showAttributedActionAlertScene');
  interactor.shouldSetupScene();
  const feed = Object.assign(new Feed(), { uuid: 'x', type: Feed.Type.catch });
  EventManager.instance.sendEvent(EventManager.Event.addCatch, new EventManager.Model('x', feed));
  const [[actions, title] = []] = showAlert.mock.calls;
  expect(title?.text).toBe('Felicitări! Ai câștigat 10 puncte!');
  actions?.[1]?.onPress();
  expect(share).toHaveBeenCalledWith(
    expect.objectContaining({ entityId: 'x', type: 'catch_details' }),
  );
  interactor.lifetime.end();
});

test('the feed comes before what nobody waits for', async () => {
  User.currentUser = Object.assign(new User(), { uuid: 'u1' });
  const updateUser = jest.spyOn(UserTask.prototype, 'updateUser');
  const { interactor, model } = openMain();
  const started = () => Object.values(model.containers).filter(({ isStarted }) => isStarted);
  interactor.shouldSetupScene();
  await settle();
  expect(updateUser).not.toHaveBeenCalled();
  expect(started()).toEqual([model.containers[Tab.feed]]);
  interactor.shouldStartWhatCanWait();
  await settle();
  expect(updateUser).toHaveBeenCalledWith({ id: 'u1', activeAt: expect.any(Date) });
  expect(started()).not.toContain(model.containers[Tab.fishingWaters]);
  expect(started()).toHaveLength(3);
  interactor.lifetime.end();
});

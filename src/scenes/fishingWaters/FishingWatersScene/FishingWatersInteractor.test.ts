/*
 * Tests when the interactor of the fishing waters tab looks for the position, how it fetches
 * counties again after a failure, and what it tells the map. Model, presenter, router and
 * interactor are real; the device position, the counties request and the navigation are replaced.
 * Each test opens the tab with openTab, acts through the interactor's public methods and ends its
 * lifetime.
 */
import { OperationError } from '@/core/OperationError';
import { SceneTag } from '@/core/SceneTag';
import { County } from '@/data/models/County';
import { CountyTask } from '@/data/services/counties/CountyTask';
import { SceneRouter } from '@/navigation/SceneRouter';
import { fetchDevicePosition, hasPositionPermission } from '@/platform/devicePosition';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FishingWatersInteractor } from './FishingWatersInteractor';
import { FishingWatersModels } from './FishingWatersModels';
import { FishingWatersPresenter } from './FishingWatersPresenter';

// Never reports a change and returns an unsubscribe that does nothing, so the one unasked search
// in these tests is that of the setup.
jest.mock('@/platform/appInView', () => ({ observeAppInView: () => () => {} }));
jest.mock('@/platform/devicePosition');

const { TabActionType } = FishingWatersModels;

const countyOf = (name: string) =>
  Object.assign(new County(), { uuid: name, name, privateFishingWatersCount: 1 });
const fetchCounties = jest.spyOn(CountyTask.prototype, 'fetchCounties');

/**
 * A timer runs after the promise callbacks that are already waiting, so mocked answers have
 * arrived once this resolves.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Comes back after the setup has settled, with the private waters selected. `opened` collects the
 * navigations, as pairs of scene and parameters.
 */
async function openTab() {
  const { navigation, opened } = recordNavigation();
  const model = new FishingWatersModels.Model();
  const presenter = new FishingWatersPresenter(model);
  const router = new SceneRouter({ props: { navigation } });
  const interactor = new FishingWatersInteractor(presenter, router);
  interactor.shouldSetupScene();
  await settle();
  return { interactor, model, opened };
}

// By default there is no permission, a search for the position fails and there is one county. The
// resets also drop the calls and the one-time answers of the test before.
beforeEach(() => {
  jest.mocked(hasPositionPermission).mockResolvedValue(false);
  jest.mocked(fetchDevicePosition).mockReset().mockRejectedValue(new Error('refused'));
  fetchCounties.mockReset().mockResolvedValue([countyOf('Olt')]);
});

test('the user is asked for the position when public waters are opened, not before', async () => {
  const { interactor, model } = await openTab();
  expect(fetchDevicePosition).not.toHaveBeenCalled();
  interactor.shouldHandleTabAction(TabActionType.public);
  // Checked before anything settles: the search is still running, so the banner stays hidden while
  // the list loads.
  expect([model.locationBannerView.isVisible, model.listView.isLoading]).toEqual([false, true]);
  await settle();
  // The refusal has arrived by now. The position counts as unknown again, which brings the banner
  // back, and the list is empty.
  expect([model.locationBannerView.isVisible, model.listView.showEmptyState]).toEqual([true, true]);
  expect(fetchDevicePosition).toHaveBeenCalledTimes(1);
  interactor.lifetime.end();
});

test('who has turned the location service off is asked to turn it on there, too, not at the start', async () => {
  jest.mocked(hasPositionPermission).mockResolvedValue(true);
  const asked = () => jest.mocked(fetchDevicePosition).mock.calls.map(([{ mayAsk }]) => mayAsk);
  const { interactor } = await openTab();
  // With permission granted, the setup looks for the position, but without leave to ask.
  expect(asked()).toEqual([false]);
  interactor.shouldHandleTabAction(TabActionType.public);
  // The first search has failed and been forgotten, so opening the tab starts a second one, this
  // time with leave to ask.
  expect(asked()).toEqual([false, true]);
  interactor.lifetime.end();
});

test('counties that could not be had are asked for again with the next page', async () => {
  fetchCounties.mockImplementationOnce(async () => {
    // The first waters are there already, and wait for them.
    await settle();
    throw OperationError.noInternetConnection;
  });
  const { interactor, model } = await openTab();
  expect(model.privateHeaderView.counties).toEqual([]);
  interactor.shouldFetchPage();
  await settle();
  interactor.shouldFetchPage();
  await settle();
  expect(model.privateHeaderView.counties.map(({ name }) => name)).toEqual(['Olt']);
  // One failed request and one that succeeded make two; the later page reuses the answer.
  expect(fetchCounties).toHaveBeenCalledTimes(2);
  interactor.lifetime.end();
});

test('the map shows the waters and the county of the selected tab', async () => {
  const { interactor, opened } = await openTab();
  interactor.shouldUpdatePrivateCounty(countyOf('Olt'));
  // Opens the county chooser for the public waters. Taking its entry off `opened` leaves just the
  // two maps for the comparison below, and the reply is sent as the chooser would send it.
  interactor.shouldNavigateToFilterFishingWaters();
  const [, question] = opened.pop() ?? [];
  Object(question).reply.send([countyOf('Ilfov')]);

  interactor.shouldHandleFloatingMapAction();
  interactor.shouldHandleTabAction(TabActionType.public);
  interactor.shouldHandleNavigationMapAction();
  // The two counties don't mix: the private tab gives Olt, and after the switch the public one
  // gives Ilfov.
  expect(opened).toEqual([
    [SceneTag.FishingWatersMapScene, { isPrivate: true, selectedCountyId: 'Olt' }],
    [SceneTag.FishingWatersMapScene, { isPrivate: false, selectedCountyId: 'Ilfov' }],
  ]);
  interactor.lifetime.end();
});

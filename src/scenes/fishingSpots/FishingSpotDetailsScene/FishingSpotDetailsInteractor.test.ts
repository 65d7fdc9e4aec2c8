import { FishingSpot } from '@/data/models/FishingSpot';
import { FishingWater } from '@/data/models/FishingWater';
import { Location } from '@/data/models/Location';
import { User } from '@/data/models/User';
import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FishingSpotDetailsInteractor } from './FishingSpotDetailsInteractor';
import { FishingSpotDetailsModels } from './FishingSpotDetailsModels';
import { FishingSpotDetailsPresenter } from './FishingSpotDetailsPresenter';
import { FishingSpotDetailsWorker } from './FishingSpotDetailsWorker';

const ana = Object.assign(new User(), { uuid: 'ana' });
const ion = Object.assign(new User(), { uuid: 'ion' });
const snagov = Object.assign(new FishingWater(), { uuid: 'snagov' });
const location = new Location(44.7, 26.2);

afterEach(() => (User.currentUser = undefined));

/** Ana's spot, on whose page all that leads to a map is tapped. */
async function tapMaps(viewer: User, isLocationVisible: boolean, fishingWater?: FishingWater) {
  User.currentUser = viewer;
  const facts = { uuid: 'spot', user: ana, location, isLocationVisible, fishingWater };
  const fishingSpot = Object.assign(new FishingSpot(), facts);
  jest.spyOn(FishingSpotDetailsWorker.prototype, 'fetchSpot').mockResolvedValue(fishingSpot);
  const stack = recordNavigation();
  const router = new SceneRouter({ props: stack });
  const openDirections = jest.spyOn(router, 'navigateToMapDirections').mockReturnValue();
  const model = new FishingSpotDetailsModels.Model();
  const presenter = new FishingSpotDetailsPresenter(model);
  const interactor = new FishingSpotDetailsInteractor('spot', presenter, router);
  await interactor.shouldFetchDetails();
  interactor.shouldOpenMap();
  interactor.shouldOpenMapDirections();
  return { opened: stack.opened, directions: openDirections.mock.calls.flat() };
}

const waterMap = (fishingSpotId?: string) => [
  'FishingWaterMapScene',
  { fishingWaterId: 'snagov', showCatches: false, showFishingSpots: true, fishingSpotId },
];
const locationMap = ['LocationMapScene', { location }];

test.each([
  ['others find no way to a secret place at a water', ion, false, snagov, [waterMap()], []],
  ['nor to one elsewhere', ion, false, undefined, [], []],
  ['its author does', ana, false, snagov, [waterMap('spot')], [location]],
  ['also elsewhere', ana, false, undefined, [locationMap], [location]],
  ['everybody finds a visible place', ion, true, snagov, [waterMap('spot')], [location]],
])('%s', async (_, viewer, isLocationVisible, water, opened, directions) => {
  expect(await tapMaps(viewer, isLocationVisible, water)).toEqual({ opened, directions });
});

import { FishingWater } from '@/data/models/FishingWater';
import { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import { SceneRouter } from '@/navigation/SceneRouter';
import { FormModel } from '@/scenes/shared/form/FormModel';
import { FormPresenter } from '@/scenes/shared/form/FormPresenter';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FishingSpotFormModels } from '../shared/form/FishingSpotFormModels';
import { AddFishingSpotInteractor } from './AddFishingSpotInteractor';

const pond = Object.assign(new FishingWater(), { uuid: 'pond', isPrivate: true });
const lake = Object.assign(new FishingWater(), { uuid: 'lake' });

test('a place that a private water has hidden stays so until the user reveals it', () => {
  const router = new SceneRouter({ props: recordNavigation() });
  const chooser = jest.spyOn(router, 'navigateToChooseLocation').mockReturnValue();
  const details = { ...FishingSpotFormModels.nothing, isLocationVisible: true };
  const form = new AddFishingSpotInteractor(new FormPresenter(new FormModel()), router, details);
  form.shouldSetupScene();
  form.place.shouldChooseLocation();
  const [, choose] = chooser.mock.calls[0] ?? [];

  const isVisibleAt = (water?: FishingWater) => {
    const region = new Region(45, 25, 0.01, 0.01);
    choose?.({ location: new Location(45, 25), region, fishingWater: water });
    expect(form.details.fishingWater).toBe(water);
    return form.details.isLocationVisible;
  };
  expect([lake, pond, lake, undefined].map(isVisibleAt)).toEqual([true, false, false, false]);
});

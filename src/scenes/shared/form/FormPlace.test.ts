import { OperationError } from '@/core/OperationError';
import { FishingWater } from '@/data/models/FishingWater';
import { Image } from '@/data/models/Image';
import { Location } from '@/data/models/Location';
import { Region } from '@/data/models/Region';
import { SceneRouter } from '@/navigation/SceneRouter';
import { setConnected } from '../../../../tests/support/netInfo';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { FormPlace } from './FormPlace';
import { FormPlaceWorker } from './FormPlaceWorker';

const snagov = Object.assign(new FishingWater(), { uuid: 'snagov' });
const bank = new Location(44.7, 26.2);
const elsewhere = new Location(45, 25);
const region = new Region(45, 25, 0.01, 0.01);
const photo = Object.assign(new Image(), { location: bank });

const fetchWater = jest.spyOn(FormPlaceWorker.prototype, 'fetchFishingWaterAt');
const settled = () => new Promise(setImmediate);

class OpenedForm implements FormPlace.Form {
  details: FormPlace.Details = { isLocationVisible: true };
  private readonly stack = recordNavigation();
  readonly place = new FormPlace(this, new SceneRouter({ props: this.stack }));

  constructor() {
    this.place.shouldChooseLocation();
  }

  change(changes: Partial<FormPlace.Details>) {
    this.details = { ...this.details, ...changes };
  }

  learn(changes: Partial<FormPlace.Details>) {
    this.change(changes);
  }

  /** As the location chooser answers. */
  choose(water?: FishingWater) {
    const [, question] = this.stack.opened[0] ?? [];
    Object(question).reply.send({ location: elsewhere, region, fishingWater: water });
  }
}

function answerLater() {
  let answer = (_water: FishingWater) => {};
  fetchWater.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  return () => answer(snagov);
}

test('a photo tells the place, and the map data the water there', async () => {
  fetchWater.mockResolvedValue(snagov);
  const form = new OpenedForm();
  form.place.shouldTakeFrom([new Image(), photo]);
  await settled();
  expect(form.details).toMatchObject({ location: bank, fishingWater: snagov });
});

test('what was chosen by hand stays, an unknown water as well', async () => {
  const answer = answerLater();
  const form = new OpenedForm();
  form.place.shouldTakeFrom([photo]);
  form.choose();
  answer();
  await settled();
  form.place.shouldTakeFrom([photo]);
  await settled();
  expect(form.details).toMatchObject({ location: elsewhere, fishingWater: undefined });
});

test('of two open forms only the one that asked takes the answer', () => {
  const form = new OpenedForm();
  new OpenedForm().choose(snagov);
  expect(form.details.location).toBeUndefined();
});

test('what is saved has the water that is still being looked for', async () => {
  const answer = answerLater();
  const form = new OpenedForm();
  form.place.shouldTakeFrom([photo]);
  const completed = form.place.complete(form.details);
  answer();
  expect(await completed).toMatchObject({ location: bank, fishingWater: snagov });
});

describe('a water that could not be had without a connection is looked for once more', () => {
  async function openWithoutConnection() {
    fetchWater.mockRejectedValue(OperationError.noInternetConnection);
    const form = new OpenedForm();
    form.place.shouldTakeFrom([photo]);
    await settled();
    fetchWater.mockResolvedValue(snagov);
    return form;
  }

  test('when the form is saved', async () => {
    const form = await openWithoutConnection();
    expect(await form.place.complete(form.details)).toMatchObject({ fishingWater: snagov });
  });

  test('when there is a connection again', async () => {
    const form = await openWithoutConnection();
    setConnected(false);
    setConnected(true);
    await settled();
    expect(form.details.fishingWater).toBe(snagov);
  });
});

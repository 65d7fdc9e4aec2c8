import { Lifetime } from '@/core/Lifetime';
import { SelectionType } from '@/core/SelectionType';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { TaskConfigurator } from '@/core/tasks/TaskConfigurator';
import { County } from '@/data/models/County';
import { FishingWater } from '@/data/models/FishingWater';
import { Species } from '@/data/models/Species';
import { CountyTask } from '@/data/services/counties/CountyTask';
import { FishingWaterTask } from '@/data/services/fishingWaters/FishingWaterTask';
import { SpeciesTask } from '@/data/services/species/SpeciesTask';
import { Reply } from '@/navigation/Reply';
import { SceneRouter } from '@/navigation/SceneRouter';
import { recordNavigation } from '../../../tests/support/recordNavigation';
import { ChoiceModel } from '../shared/choice/ChoiceModel';
import { ChooseCountiesInteractor } from './ChooseCountiesScene/ChooseCountiesInteractor';
import { ChooseCountiesModels } from './ChooseCountiesScene/ChooseCountiesModels';
import { ChooseCountiesPresenter } from './ChooseCountiesScene/ChooseCountiesPresenter';
import { ChooseFishingWaterInteractor } from './ChooseFishingWaterScene/ChooseFishingWaterInteractor';
import { ChooseFishingWaterPresenter } from './ChooseFishingWaterScene/ChooseFishingWaterPresenter';
import { ChooseSpeciesInteractor } from './ChooseSpeciesScene/ChooseSpeciesInteractor';
import { ChooseSpeciesPresenter } from './ChooseSpeciesScene/ChooseSpeciesPresenter';

const { single, multiple } = SelectionType;
const newRouter = () => new SceneRouter({ props: recordNavigation() });
const question = (selectionType: SelectionType, ...selectedIds: string[]) => ({
  selectionType,
  selectedIds,
});
const settled = () => new Promise(setImmediate);
const namesOf = (items: { name?: string }[]) => items.map(({ name }) => name);

test.each([
  ['', ['Crap', 'Știucă']],
  ['stiuca', ['Știucă']],
  ['MARLI', ['Știucă']],
  ['somn', []],
])(
  '"%s" finds species by any of their names, also when it was typed first',
  async (text, found) => {
    const species = [{ name: 'Crap' }, { name: 'Știucă', commonName: 'mârliță,știucă de baltă' }];
    // The first answer is kept for whoever chooses again.
    jest
      .spyOn(SpeciesTask.prototype, 'fetchSpecies')
      .mockResolvedValueOnce(
        species.map((one) => Object.assign(new Species(), one, { uuid: one.name })),
      );
    const model = new ChoiceModel<Species>();
    const presenter = new ChooseSpeciesPresenter(model);
    const interactor = new ChooseSpeciesInteractor(presenter, newRouter(), question(single));
    interactor.shouldSetupScene();
    interactor.shouldUpdateText(text);
    expect(model.listView.showEmptyState).toBe(false);
    await settled();
    interactor.lifetime.end();
    expect(namesOf(model.listView.displayedItems)).toEqual(found);
    expect(model.listView.showEmptyState).toBe(found.length === 0);
  },
);

test.each<[string, SelectionType, string[], string[] | 'all', string[]]>([
  ['one county', single, ['Alba'], ['Arad', 'Bihor'], ['Bihor']],
  ['several', multiple, ['Alba', 'Arad'], ['Bihor', 'Alba'], ['Arad', 'Bihor']],
  ['all, where one is asked for', single, ['Alba'], 'all', []],
  ['all, where several are', multiple, ['Alba'], 'all', []],
])('the answer with %s', async (_, type, selected, tapped, chosen) => {
  const counties = ['Alba', 'Arad', 'Bihor'].map((name) =>
    Object.assign(new County(), { uuid: name, name }),
  );
  const fetch = jest.spyOn(CountyTask.prototype, 'fetchCountiesGeometries');
  fetch.mockResolvedValue(counties);
  const answers: unknown[] = [];
  const presenter = new ChooseCountiesPresenter(new ChooseCountiesModels.Model());
  const interactor = new ChooseCountiesInteractor(presenter, newRouter(), {
    ...question(type, ...selected),
    reply: new Reply(new Lifetime(), (answer) => void answers.push(namesOf(answer))),
  });
  interactor.shouldSetupScene();
  await settled();
  if (tapped === 'all') interactor.shouldChooseAllCounties();
  else for (const name of tapped) interactor.shouldSelect(name);
  if (tapped !== 'all') interactor.shouldChoose();
  interactor.lifetime.end();
  expect(answers).toEqual([chosen]);
});

test('waters stay chosen from one search to the next', async () => {
  const pageOf = (name: string) => ({
    items: [Object.assign(new FishingWater(), { uuid: name, name })],
    isLast: true,
  });
  const task = Object.assign(new FishingWaterTask(TaskEnvironment.memory), {
    waters: { fetchPage: async () => pageOf('Balta Verde'), reset() {} },
    foundWaters: { fetchPage: async ({ searchedText = '' }) => pageOf(searchedText), reset() {} },
  });
  jest.spyOn(TaskConfigurator.instance, 'fishingWaterTask').mockReturnValue(task);
  const chosen: (string | undefined)[] = [];
  const model = new ChoiceModel<FishingWater>();
  const presenter = new ChooseFishingWaterPresenter(model);
  const interactor = new ChooseFishingWaterInteractor(presenter, newRouter(), {
    ...question(multiple),
    reply: new Reply(new Lifetime(), (waters) => void chosen.push(...namesOf(waters))),
  });
  interactor.shouldSetupScene();
  await settled();
  interactor.shouldSelect('Balta Verde');
  for (const name of ['Snagov', 'Siriu']) {
    interactor.shouldUpdateText(name);
    interactor.shouldSearch();
    await settled();
    interactor.shouldSelect(name);
  }
  interactor.shouldUpdateText('');
  interactor.shouldSearch();
  expect(namesOf(model.listView.displayedItems)).toEqual(['Balta Verde']);
  interactor.shouldChoose();
  interactor.lifetime.end();
  expect(chosen).toEqual(['Balta Verde', 'Snagov', 'Siriu']);
});

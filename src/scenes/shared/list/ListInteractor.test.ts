import { OperationError } from '@/core/OperationError';
import { SceneRouter } from '@/navigation/SceneRouter';
import { FlatListView } from '@/ui/kit/lists/FlatListView';
import { recordNavigation } from '../../../../tests/support/recordNavigation';
import { TestSource } from '../../../../tests/support/TestSource';
import type { HeldList } from './HeldList';
import { ListInteractor } from './ListInteractor';
import { ListPresenter } from './ListPresenter';

const settle = () => new Promise((resolve) => setImmediate(resolve));

interface Note extends HeldList.Item {
  text: string;
}

class NoteCell {
  cellInterface?: { reload(): void };
  constructor(public text: string) {}

  updateWith(other: NoteCell | undefined) {
    if (other) this.text = other.text;
  }
}

class NotesPresenter extends ListPresenter<Note, NoteCell> {
  protected override readonly noMoreItemsText = 'Gata';
  protected override newCell = ({ text }: Note) => new NoteCell(text);
}

class NotesInteractor extends ListInteractor<Note, NotesPresenter> {
  readonly sources = [new TestSource<Note>(), new TestSource<Note>()] as const;

  protected override newLists() {
    const [first, second] = this.sources;
    return [this.hold(first, 10), this.hold(second, 10)] as const;
  }
}

function openNotes() {
  const listView = new FlatListView.Model<Note>();
  const presenter = new NotesPresenter({ listView });
  const router = new SceneRouter({ props: recordNavigation() });
  const interactor = new NotesInteractor(presenter, router);
  interactor.shouldSetupScene();
  /** What the screen shows: the notes, then what stands below them. */
  const shown = () => {
    const { displayedItems, isLoading, noMoreItems, errorText, showEmptyState } = listView;
    const texts = displayedItems.map(({ text }) => text);
    const foot = isLoading ? '…' : noMoreItems ? 'end' : errorText && 'error';
    return [...texts, foot, showEmptyState && 'empty'].filter(Boolean).join(' ');
  };
  return { interactor, presenter, shown, sources: interactor.sources };
}

beforeEach(() => jest.useFakeTimers({ doNotFake: ['setImmediate'] }));
afterEach(() => jest.useRealTimers());

test('each tab shows its own items and state, whenever they came', async () => {
  const { interactor, shown, sources } = openNotes();
  const [first, second] = sources;
  // The backend answers in this order.
  expect([first.calls, second.calls, shown()]).toEqual([' page observe', ' observe', '…']);

  interactor.shouldSelectTab(1);
  first.answerPage(0, { added: [{ uuid: 'a', text: 'A' }], isLast: true });
  await settle();
  expect([second.pages.length, shown()]).toEqual([1, '…']);
  second.pages[0]?.failure(OperationError.noInternetConnection);
  await settle();
  expect(shown()).toBe('error');

  interactor.shouldSelectTab(0);
  expect(shown()).toBe('A end');
  interactor.shouldSelectTab(1);
  second.answerPage(1, { isLast: true });
  await settle();
  expect(shown()).toBe('end empty');
  interactor.lifetime.end();
});

test('rows in view are redrawn by themselves when they look different, also by the minute', async () => {
  const { interactor, presenter, sources } = openNotes();
  const notes = ['A', 'B'].map((text) => ({ uuid: text, text }));
  sources[0].answerPage(0, { added: notes, isLast: true });
  await settle();
  const cells = notes.map((note) => presenter.cell(note));
  const reload = jest.fn();
  cells[0]!.cellInterface = { reload };

  sources[0].answerPage(0, { updated: [{ uuid: 'A', text: 'Ă' }] });
  await settle();
  expect([cells[0]?.text, reload.mock.calls.length]).toEqual(['Ă', 1]);
  jest.advanceTimersByTime(60_000);
  expect(reload).toHaveBeenCalledTimes(1);
  notes[0]!.text = 'Â';
  jest.advanceTimersByTime(60_000);
  expect([cells[0]?.text, reload.mock.calls.length]).toEqual(['Â', 2]);
  interactor.lifetime.end();
  notes[0]!.text = 'A';
  jest.advanceTimersByTime(60_000);
  expect(reload).toHaveBeenCalledTimes(2);
});

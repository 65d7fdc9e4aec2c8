/*
 * Tests which row models DetailsPresenter keeps between two presentations, and when the bar shows
 * its button. Both tests call the real presenter and then read the models it has changed.
 */
import { fill } from '@/core/helpers/fill';
import { OperationError } from '@/core/OperationError';
import { TextDisclosureCell } from '@/ui/kit/lists/TextDisclosureCell';
import { NavigationView } from '@/ui/kit/navigation/NavigationView';
import { DetailsPresenter } from './DetailsPresenter';

interface Rows {
  weight?: TextDisclosureCell.Model;
  length?: TextDisclosureCell.Model;
  species?: TextDisclosureCell.Model;
}

class Presenter extends DetailsPresenter<Rows> {}

function row(value: string) {
  return new TextDisclosureCell.Model(value, 0);
}

test('only rows that look different are new ones; others come and go', () => {
  const model = new DetailsPresenter.Model<Rows>();
  const presenter = new Presenter(model);
  const [weight, length] = [row('3 kg'), row('40 cm')];
  presenter.presentRows({ weight, length });
  // Gives the first model a view, which the new one for "3 kg" lacks. That difference mustn't
  // count, or an unchanged row would be drawn again.
  weight.cellInterface = new TextDisclosureCell({ model: weight });

  presenter.presentRows({ weight: row('3 kg'), length: row('41 cm'), species: row('Crap') });
  const { shownRows } = model.detailsView;
  // Checks identity, not equality: the old object itself has to stay.
  expect(shownRows?.weight).toBe(weight);
  expect(shownRows?.length?.text).toBe('41 cm');
  expect(shownRows?.species).toBeDefined();

  presenter.presentRows({ weight: row('3 kg') });
  // Length and species were left out of the last call, so they are gone; rows aren't merged with
  // earlier ones.
  expect(model.detailsView.shownRows).toEqual({ weight });
});

test('the bar has its button only while there is something to do', () => {
  const model = new DetailsPresenter.Model<Rows>();
  const bar = new NavigationView.Model();
  // The presenter changes the button through this reference, and without a bar it would skip that
  // step.
  fill(model.detailsView, { bar });
  const presenter = new Presenter(model);
  const shown = [
    () => presenter.presentLoading(true),
    () => presenter.presentLoading(false),
    () => presenter.presentError(OperationError.objectNotFound),
    () => presenter.presentRows({}),
    // It is being deleted.
    () => presenter.presentLoading(true),
  ].map((present) => {
    // The state of the bar is read right after its step, since the next one may change it. Even an
    // empty set of rows counts as something shown, hence the single true.
    present();
    return bar.showTrailingButton;
  });
  expect(shown).toEqual([false, false, false, true, false]);
});

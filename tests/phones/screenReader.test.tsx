import { fill } from '@/core/helpers/fill';
import { commands, draw, spokenNames, viewWith } from './support/screen';
import { createRef } from 'react';
import { FormRowsView } from '@/scenes/shared/form/FormRowsView';
import { redraw } from '@/ui/kit/base/redraw';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { NewsText } from '@/ui/kit/text/NewsText';
import { announcements } from './support/device';
import { settle } from './support/settle';

const { Action, ActionType } = ActionAlertScene;

test('an alert is read first, and nothing below it until it is gone', async () => {
  const modals = createRef<ModalHosts>();
  await draw(
    <SceneFrame modals={modals}>
      <TouchableView accessibilityLabel="Salvează" />
    </SceneFrame>,
  );
  expect(spokenNames()).toEqual(['Salvează']);
  const ok = new Action(ActionType.cancel, () => {}, 'Bine');
  modals.current?.alert.current?.showActionAlertScene([ok], 'Eroare', 'Nu ai internet.');
  await settle();
  expect(spokenNames()).toEqual(['Bine']);
  expect(commands.at(-1)).toEqual({ name: 'focus', values: ['Alertă, Eroare, Nu ai internet.'] });
  modals.current?.alert.current?.dismissActionAlertScene();
  await settle();
  expect(spokenNames()).toEqual(['Salvează']);
});

test('the rows of a form that is being saved rest, for fingers and screen readers', async () => {
  const model = fill(new FormRowsView.Model<object>(), { details: {} });
  const row = <TouchableView accessibilityLabel="Ascunde locația exactă" />;
  await draw(<FormRowsView model={model} renderRows={() => row} />);
  expect([spokenNames().length, viewWith('pointerEvents', 'none')]).toEqual([1, undefined]);
  redraw(model, { isSaving: true });
  await settle();
  expect(spokenNames()).toEqual([]);
  expect(viewWith('pointerEvents', 'none')).toBeDefined();
});

test('what went wrong is said aloud', async () => {
  await draw(<NewsText>Nu ai internet.</NewsText>);
  expect(announcements).toEqual(['Nu ai internet.']);
});

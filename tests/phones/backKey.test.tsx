import { createRef } from 'react';
import { observeBackKey } from '@/platform/backKey';
import { operatingSystem } from '@/platform/operatingSystem';
import { ActionAlertScene } from '@/ui/kit/modals/ActionAlertScene';
import type { ModalHosts } from '@/ui/kit/modals/ModalHosts';
import { SceneFrame } from '@/ui/kit/navigation/SceneFrame';
import { emit } from './support/nativeModules';
import { draw } from './support/screen';

const { Action, ActionType } = ActionAlertScene;
const { cancel, destructive, normal } = ActionType;

const onAndroid = operatingSystem === 'android' ? test : test.skip;
const pressBackKey = () => emit('hardwareBackPress', null);
const leaveScreen = jest.fn(() => true);
const modals = createRef<ModalHosts>();

beforeAll(async () => {
  observeBackKey(leaveScreen);
  await draw(<SceneFrame modals={modals}>{null}</SceneFrame>);
});

beforeEach(() => leaveScreen.mockClear());

onAndroid.each([
  ['its cancelling button', [normal, cancel], 1],
  ['its only button', [normal], 0],
  ['"no" before something is deleted', [normal, destructive], 0],
  ['nothing when each button does something', [normal, normal], undefined],
])('above an alert the back key presses %s', (_, types, pressed) => {
  const alert = modals.current?.alert.current;
  const onPress = jest.fn((_index: number) => {});
  const actions = types.map((type, index) => new Action(type, () => onPress(index), ''));
  alert?.showActionAlertScene(actions, 'Șterge captura', 'Ești sigur?');
  pressBackKey();
  expect(onPress.mock.lastCall?.[0]).toBe(pressed);
  expect(leaveScreen).not.toHaveBeenCalled();
  alert?.dismissActionAlertScene();
});

onAndroid('the back key closes a sheet, and only then leaves the screen', () => {
  modals.current?.sheet.current?.showActionSheetScene([]);
  pressBackKey();
  expect(leaveScreen).not.toHaveBeenCalled();
  pressBackKey();
  expect(leaveScreen).toHaveBeenCalledTimes(1);
});

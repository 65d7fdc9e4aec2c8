import { StackRouter } from '@react-navigation/native';
import { SceneTag } from '@/core/SceneTag';
import { SelectionType } from '@/core/SelectionType';
import { Feed } from '@/data/models/Feed';
import { NavigationManager } from '../NavigationManager';
import { RouteNavigation } from './RouteNavigation';

const options = { routeNames: Object.values(SceneTag), routeParamList: {}, routeGetIdList: {} };

/** A stack as the app has it, without its views. */
function openStack() {
  const router = StackRouter({ initialRouteName: SceneTag.MainScene });
  let state = router.getInitialState(options);
  const stack = {
    getState: () => state,
    dispatch(action: RouteNavigation.Move) {
      const next = router.getStateForAction(state, action, options);
      if (next) state = router.getRehydratedState(next, options);
    },
  };
  return {
    names: () => state.routes.map(({ name }) => name),
    top: () => new RouteNavigation(stack, state.routes.at(-1)?.key ?? ''),
  };
}

test('going back closes the screen that asked, once, whatever lies above it', () => {
  const { names, top } = openStack();
  top().push(SceneTag.CatchDetailsScene, { catchId: 'a' });
  const form = top();
  form.push(SceneTag.EditCatchScene, { catchId: 'a' });
  top().push(SceneTag.CatchDetailsScene, { catchId: 'b' });
  form.goBack();
  form.goBack();
  form.push(SceneTag.MyCatchesScene, {});
  expect(names()).toEqual(['MainScene', 'EditCatchScene', 'CatchDetailsScene']);
  top().popToTop();
  expect(names()).toEqual(['MainScene']);
});

test('two quick taps open a screen once, two different screens follow one another', () => {
  const { names, top } = openStack();
  const feed = top();
  feed.push(SceneTag.CatchDetailsScene, { catchId: 'a' });
  feed.push(SceneTag.CatchDetailsScene, { catchId: 'a' });
  feed.push(SceneTag.CommentsScene, { type: Feed.Type.catch, id: 'a' });
  expect([feed.isCovered(), top().isCovered()]).toEqual([true, false]);
  top().push(SceneTag.CommentsScene, { type: Feed.Type.catch, id: 'a' });
  expect(names()).toEqual(['MainScene', 'CatchDetailsScene', 'CommentsScene', 'CommentsScene']);
});

test('two quick taps ask the user once', () => {
  const { names, top } = openStack();
  const form = new NavigationManager(top());
  const ask = () =>
    form.navigateToChooseSpecies(
      { selectionType: SelectionType.single, selectedIds: ['crap'] },
      () => {},
    );
  ask();
  ask();
  expect(names()).toEqual(['MainScene', 'ChooseSpeciesScene']);
});

test('a screen that is there once is found again, others are opened anew', () => {
  const { names, top } = openStack();
  top().navigate(SceneTag.LoginScene);
  top().push(SceneTag.ForgotPasswordScene);
  top().navigate(SceneTag.LoginScene);
  top().push(SceneTag.LoginScene);
  expect(names()).toEqual(['MainScene', 'LoginScene', 'LoginScene']);
});

import { CompoundImage } from './CompoundImage';
import { FallbackImage } from './FallbackImage';
import { FallbackWalk } from './FallbackWalk';

const photo = (fallbacks: CompoundImage[] = []) =>
  new FallbackImage(new CompoundImage({ uri: 'photo' }), fallbacks);
const fallbacks = [new CompoundImage({ uri: 'larger' }), new CompoundImage({ uri: 'placeholder' })];

test('a picture presented again stays on screen, unless it had failed', () => {
  const first = new FallbackWalk(photo());
  first.state = 'loaded';
  const again = new FallbackWalk(photo());
  again.takeOver(first);
  expect(again).toMatchObject({ load: first.load, state: 'loaded' });

  while (first.advance());
  const afterFailure = new FallbackWalk(photo());
  afterFailure.takeOver(first);
  expect(afterFailure.load).not.toBe(first.load);
  expect(afterFailure.state).toBe('loading');
});

test('a picture presented again while its fallback shows starts over', () => {
  const first = new FallbackWalk(photo(fallbacks));
  first.advance();
  const again = new FallbackWalk(photo(fallbacks));
  again.takeOver(first);
  expect(again.current.source).toEqual({ uri: 'photo' });
  expect(again.load).not.toBe(first.load);
});

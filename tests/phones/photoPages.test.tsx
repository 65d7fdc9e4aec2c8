import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { Pager } from '@/platform/views/Pager';
import { ZoomableView } from '@/platform/views/ZoomableView';
import { commands, draw, tell, touch, viewWith, viewsNamed } from './support/screen';
import { sampleImage } from '@/gallery/samplePhoto';
import { PhotoPager } from '@/ui/shared/cards/PhotoPager';
import { settle } from './support/settle';

const pagesMove = () => viewWith('scrollEnabled')?.props?.scrollEnabled;

async function openPhoto() {
  await draw(
    <Pager page={0} onSettle={() => {}}>
      <ZoomableView minimumZoom={1} maximumZoom={2} zoomStep={1}>
        <View />
      </ZoomableView>
    </Pager>,
  );
  const photo = viewWith('pointerEvents', 'box-only');
  if (!photo) throw new Error('The photo was not drawn.');
  return photo;
}

test('the pages rest while a photo on them is enlarged', async () => {
  const photo = await openPhoto();
  expect(pagesMove()).toBe(true);
  const tapTwice = async () => {
    for (let taps = 0; taps < 2; taps++) {
      touch(photo, [100, 100]);
      touch(photo);
    }
    await settle();
  };
  await tapTwice();
  expect(pagesMove()).toBe(false);
  await tapTwice();
  expect(pagesMove()).toBe(true);
});

test('a photo that is moved twice, quickly, stays enlarged', async () => {
  const photo = await openPhoto();
  for (let taps = 0; taps < 2; taps++) {
    touch(photo, [100, 100]);
    touch(photo);
  }
  await settle();
  for (let strokes = 0; strokes < 2; strokes++) {
    touch(photo, [100, 100]);
    for (const x of [110, 150, 200]) touch(photo, [x, 100]);
    touch(photo);
  }
  await settle();
  expect(pagesMove()).toBe(false);
});

test('two fingers hold the pages from the first movement on', async () => {
  const photo = await openPhoto();
  touch(photo, [100, 100]);
  touch(photo, [100, 100], [200, 100]);
  touch(photo, [90, 100], [210, 100]);
  touch(photo, [80, 100], [220, 100]);
  await settle();
  expect(pagesMove()).toBe(false);
  touch(photo);
});

test('a photo is loaded when it shows, and its neighbours before a finger can turn to them', async () => {
  const images = [1, 2, 3, 4].map(sampleImage);
  const renderPage = (photo?: ReactElement) => <>{photo}</>;
  const state = { selectedImage: 0 };
  await draw(<PhotoPager model={{ images, state }} bounces renderPage={renderPage} />);
  const loaded = () => viewsNamed(/Image/).length;
  expect(loaded()).toBe(1);
  const pages = viewWith('scrollEnabled');
  if (!pages) throw new Error('There are no pages.');
  touch(pages, [300, 100]);
  await settle();
  expect(loaded()).toBe(2);
  // Another swipe, before the first has come to rest.
  touch(pages);
  touch(pages, [300, 100]);
  await settle();
  expect(loaded()).toBe(3);
  touch(pages);
});

test('the pages are as wide as an unfolded phone, and the one in view stays', async () => {
  await draw(
    <Pager page={1} onSettle={() => {}}>
      <View />
      <View />
    </Pager>,
  );
  const pager = viewWith('onLayout');
  if (!pager) throw new Error('Nobody asks how wide the pages are.');
  await tell(pager, 'topLayout', { layout: { x: 0, y: 0, width: 700, height: 400 } });
  await settle();
  expect(viewWith('width', 700)).toBeDefined();
  expect(viewWith('contentOffset')?.props?.contentOffset).toEqual({ x: 700, y: 0 });
});

test('a card that is used again shows the photo of its dots once its pages are there', async () => {
  let show: (shown: { page: number; count: number }) => void = () => {};
  function Card() {
    const [{ page, count }, setShown] = useState({ page: 0, count: 1 });
    show = setShown;
    return (
      <Pager page={page} onSettle={() => {}}>
        {Array.from({ length: count }, (_, index) => (
          <View key={index} />
        ))}
      </Pager>
    );
  }
  await draw(<Card />);
  show({ page: 2, count: 3 });
  await settle();
  commands.splice(0);
  const pages = viewWith('scrollEnabled')?.children[0];
  if (!pages) throw new Error('There are no pages.');
  // Android would have gone no further than the first page until now.
  await tell(pages, 'topLayout', { layout: { x: 0, y: 0, width: 3 * 393, height: 400 } });
  expect(commands).toEqual([{ name: 'scrollTo', values: [786, 0, false] }]);
});

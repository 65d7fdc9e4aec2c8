import { withinFrame, zoomTo } from './zoom';

const FRAME = { width: 400, height: 300 };

test('what lies under the fingers stays there while the picture grows', () => {
  const point = { x: 100, y: -50 };
  const zoom = zoomTo({ scale: 1, x: 0, y: 0 }, 2, point);
  // The picture's own point: (point - offset) / scale.
  expect([(point.x - zoom.x) / 2, (point.y - zoom.y) / 2]).toEqual([100, -50]);
});

test('the picture always covers its frame', () => {
  expect(withinFrame({ scale: 2, x: 900, y: -20 }, FRAME)).toEqual({ scale: 2, x: 200, y: -20 });
  expect(withinFrame({ scale: 1, x: 30, y: 30 }, FRAME)).toEqual({ scale: 1, x: 0, y: 0 });
});

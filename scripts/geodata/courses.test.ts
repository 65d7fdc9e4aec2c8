import { withoutLakes } from './courses';
import { boxOf, type Position } from './geometry';

test('a river ends where a lake begins, and goes on behind it', () => {
  const shore: Position[] = [
    [26.02, 45],
    [26.03, 45],
    [26.03, 45.01],
    [26.02, 45.01],
    [26.02, 45],
  ];
  const lake = { box: boxOf(shore), outline: [{ type: 'Polygon' as const, coordinates: [shore] }] };
  const course: Position[] = [
    [26, 45.005],
    [26.05, 45.005],
  ];
  const ends = withoutLakes(course, [lake]).map((part) => [part[0]?.[0], part.at(-1)?.[0]]);
  expect(ends).toEqual([
    [26, expect.closeTo(26.02, 3)],
    [expect.closeTo(26.03, 3), 26.05],
  ]);
});

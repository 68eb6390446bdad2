/*
 * Checks which reported code counts as read inside a region, and how a part of a camera picture is
 * placed on the view that shows it. Both are plain calls, without rendering.
 */
import { coverRect } from '@/platform/camera/coverRect';

import { useInboundContent as inboundContent } from './useInboundContent';

const region = { x: 45, y: 230, width: 270, height: 180 };
const code = (data: string, x: number | string = 50, width: number | string = 200) => ({
  data,
  bounds: { origin: { x, y: 240 }, size: { width, height: 100 } },
});

// The edges themselves are outside: code 1 starts at 45, where the region starts, and code 2 ends
// at 115 + 200 = 315, where it ends.
test.each([
  ['a code inside, its bounds as texts', [code('1', '50', '200')], { data: '1' }],
  ['the first of several', [code('1'), code('2')], { data: '1' }],
  ['a single code that is no list', { ...code(''), value: '3' }, { data: '3' }],
  ['the next code where the first is on the edge', [code('1', 45), code('2', 115, 200), code('3')], { data: '3' }],
  ['no error and no empty text', [code('read error'), code('')], false],
  ['no code without bounds', [{ data: '1' }], false],
  ['nothing', null, false],
  ['a plain text', '1', '1'],
])('the reader hands on %s', (_, reported, expected) => {
  expect(inboundContent(reported, region)).toEqual(expected);
});

test('without a region no code counts', () => {
  expect(inboundContent([code('1')], {})).toBe(false);
});

test('bounds in a picture become bounds on the screen that it covers', () => {
  const [picture, view] = [
    { width: 1920, height: 1080 },
    { width: 390, height: 540 },
  ];
  // The scale is the larger of 390 / 1920 and 540 / 1080, so 0.5. The picture becomes 960 wide and
  // loses 285 on either side: 960 * 0.5 - 285 = 195. Mirrored, x is 390 - 195 - 50 = 145.
  const part = { x: 960, y: 540, width: 100, height: 50 };
  expect(coverRect(part, picture, view, false)).toEqual({ x: 195, y: 270, width: 50, height: 25 });
  expect(coverRect(part, picture, view, true)).toEqual({ x: 145, y: 270, width: 50, height: 25 });
});

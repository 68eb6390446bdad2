/*
 * Fails when a re-exported name is undefined or importing the index doesn't install `chunk`.
 */
import * as models from '@/models';

import * as utils from '.';

test('every listed name exists', () => {
  const missing = Object.entries({ ...utils, ...models }).filter(([, value]) => value === undefined);
  expect(missing).toEqual([]);
  expect([].chunk(1)).toEqual([]);
});

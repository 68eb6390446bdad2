/*
 * Checks that no re-exported name is undefined and that arrays have `chunk` after these imports.
 */
import * as models from '@/core/models';

import * as utils from './utils';

test('every listed name exists', () => {
  const missing = Object.entries({ ...utils, ...models }).filter(([, value]) => value === undefined);
  expect(missing).toEqual([]);
  expect([].chunk(1)).toEqual([]);
});

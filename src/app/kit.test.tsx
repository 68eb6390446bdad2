/*
 * Checks that hooks and kit export no undefined value; a failure lists the names.
 */
import * as hooks from './hooks';
import * as kit from './kit';

test.each(Object.entries({ hooks, kit }))('every name of the index of %s leads somewhere', (_, index) => {
  const missing = Object.entries(index).filter(([, value]) => value === undefined);
  expect(missing).toEqual([]);
});

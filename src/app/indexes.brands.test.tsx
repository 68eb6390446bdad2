/*
 * Imports each path listed in indexes and fails with the names whose export is undefined.
 */
import { indexes } from '../../scripts/indexes/names.ts';

test.each(Object.keys(indexes))('every export of %s is defined', async (path) => {
  const names = Object.entries((await import(/* @vite-ignore */ `/${path}`)) as object);
  expect(names.filter(([, value]) => value === undefined)).toEqual([]);
});

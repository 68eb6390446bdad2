/*
 * Checks the text tables of the build's brand: which text wins when tables overlap, and that no
 * key occurs twice within a folder. The second test finds the tables on disk, so a new area is
 * covered without being listed here.
 */
import { globSync } from 'node:fs';

import { getText } from '@/core/getText';
import { BRAND, IS_RU } from '@/environments/brand';

test("later text tables override earlier ones, and the brand's override both", () => {
  const texts = {
    'footer-tab:home': 'Início',
    'common:try-again': 'Tente novamente',
    'alert:confimation': 'OK',
    'contact:brand': IS_RU ? 'Ruvena' : 'Kelmar',
    'wallet:cashback:title': IS_RU ? 'Cashback do Ruvena' : 'Cashback do Kelmar',
    'fidelity:home:order-tracking': IS_RU ? 'Acompanhar Pedido' : 'Acompanhar carrinho',
  };
  expect(Object.fromEntries(Object.keys(texts).map((key) => [key, getText(key)]))).toEqual(texts);
});

test.each(['common', BRAND])('no two areas of %s define the same key', async (folder) => {
  const files = globSync(`src/core/texts/${folder}/old/*.ts`, { exclude: ['**/index.ts'] });
  const tables = await Promise.all(
    files.map(async (file) => Object.values((await import(/* @vite-ignore */ `/${file}`)) as object) as object[]),
  );
  const keys = tables.flat().flatMap(Object.keys);
  // Without this, a glob that matches nothing would let the duplicate check pass on an empty list.
  expect(keys.length).toBeGreaterThan(20);
  // indexOf gives the first position, so of the keys a, b, a only the second a remains and fails
  // the test.
  expect(keys.filter((key, i) => keys.indexOf(key) !== i)).toEqual([]);
});

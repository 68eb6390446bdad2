/*
 * Checks how variants map to colours, both as variable names and as resolved styles, for whichever
 * brand the tests run with.
 */
import { brandSelect } from '@/environments/brand';
import { configureTheme } from '@/theme/configureTheme';

import { getStoreColor, getStoreTheme } from './storeTheme';

test('each store variant has its colours', () => {
  configureTheme();
  const ecommerce = brandSelect({ ru: '#88B04B', ke: '#c02b27' });
  // The first five variants, undefined and the empty text included, share the grocery store's
  // colour.
  expect([undefined, '', 'ecom', 'samehour', 'scango', 'adega', 'cozivo'].map(getStoreColor)).toEqual([
    ...Array<string>(5).fill('$primaryColorV2Colors'),
    '$adegaPrimaryColor',
    '$cozivoPrimaryColor',
  ]);
  // Only the grocery store's colour depends on the brand.
  expect(['shopgo', 'adega', 'cozivo'].map((type) => getStoreTheme(type).dragBarCart)).toEqual([
    { backgroundColor: ecommerce },
    { backgroundColor: '#ffc72c' },
    { backgroundColor: '#409A3C' },
  ]);
});

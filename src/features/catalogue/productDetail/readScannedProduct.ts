import { isObject } from '@/utils/isObject';

import type { NutritionalRow, ScannedProduct } from './ScannedProduct';

const isRow = (entry: unknown): entry is NutritionalRow =>
  isObject(entry) && typeof (entry as { readonly label?: unknown }).label === 'string';

/** Returns the product found by a barcode, with the rows of its nutritional table in order. */
export function readScannedProduct(content: unknown, brand: string | undefined): ScannedProduct {
  if (!isObject(content)) throw new Error('the answer holds no product');
  const found = content as Omit<ScannedProduct, 'table'>;
  const table = Object.values(found.nutritionalMap ?? {})
    .filter(isRow)
    .map((row) => ({ ...row, label: row.label.replace(/\s+/g, ' ').trim() }));
  return { ...found, brand, table };
}

import { isObject } from '@/utils/isObject';

import { CategoryProduct } from './CategoryProduct';

/** The products of an answer's list. A record that is no product costs the list only itself. */
export const readProducts = (records: unknown): CategoryProduct[] =>
  Array.isArray(records)
    ? records.filter((record) => isObject(record) && record.id).map((record: object) => new CategoryProduct(record))
    : [];

function withPrice(record: Readonly<Record<string, unknown>>) {
  const sellPrice = Number.parseFloat(String(record.price)) || undefined;
  return { ...record, sellPrice, validOnStore: sellPrice ? record.stock : false };
}

/** The same for live prices, which tell what a product costs in one store. Without a price it isn't sold there. */
export const readPricedProducts = (records: unknown) =>
  readProducts(Array.isArray(records) ? records.filter(isObject).map(withPrice) : []);

import { CategoryProduct } from './CategoryProduct';

/** Converts the list of a response to products. Skips invalid records. */
export const readProducts = (records: unknown): CategoryProduct[] =>
  Array.isArray(records) ? records.filter(({ id }) => id).map((record: object) => new CategoryProduct(record)) : [];

function withPrice(record: Readonly<Record<string, unknown>>) {
  const sellPrice = Number.parseFloat(String(record.price)) || undefined;
  return { ...record, sellPrice, validOnStore: sellPrice ? record.stock : false };
}

/** Converts a response with the prices of one store. Products without a price aren't sold there. */
export const readPricedProducts = (records: unknown) =>
  readProducts(Array.isArray(records) ? records.map(withPrice) : []);

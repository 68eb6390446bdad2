/*
 * Fills `world.scanPurchases` with sample purchases at startup, then serves a customer's purchases
 * page by page. The account and the products must be loaded before, because the samples are built
 * from them.
 */
import { content, type Feature, signedIn } from '../../routes.ts';
import { purchaseRecord, ScanPurchases } from '../../scanPurchases.ts';

declare module '../../routes.ts' {
  interface World {
    /** Purchases that customers have scanned and paid in the stores. */
    scanPurchases: ScanPurchases;
  }
}

const ANA = '52998224725';
/** Quantities by product id. */
const baskets = [
  { 7002: 3, 5001: 1, 9402: 1 },
  { 5021: 2, 7004: 1 },
  { 7001: 6, 3041: 1, 5002: 1, 324495: 2 },
  { 9411: 1 },
];
const PURCHASES = 13;

/** Purchases that were scanned and paid in the stores. */
export const scanOrders: Feature = (world) => {
  const purchases = new ScanPurchases();
  world.scanPurchases = purchases;
  const ana = world.accounts.byCpf(ANA)!;
  for (let i = 0; i < PURCHASES; i++) {
    const soldAt = new Date();
    // Spaces the purchases three days apart, oldest first: with 13 of them, the first is 39 days
    // old and the last 3.
    soldAt.setDate(soldAt.getDate() - 3 * (PURCHASES - i));
    soldAt.setHours(8 + (i % 12), (7 * i) % 60);
    // Baskets are reused in turn, so purchase 4 has the contents of purchase 0. Products that the
    // brand lacks are skipped.
    const lines = Object.entries(baskets[i % baskets.length]!).flatMap(([id, quantity]) => {
      const product = world.products.byId(id);
      return product ? [{ product, offer: product.offers[0]!, quantity }] : [];
    });
    purchases.add(ana, i % 3 ? 101 : 102, lines, soldAt);
  }

  return {
    'GET /api/ecommerce/:brand/order': signedIn(({ customer, query }) => {
      // Pages count from 0, and a missing page is read as 0. With 13 purchases and size 10, page 1
      // holds 3 and `totalPages` is 2.
      const [number, size] = [Number(query.get('page')), Number(query.get('size')) || 10];
      const all = purchases.of(customer);
      const page = all.slice(number * size, (number + 1) * size);
      return content({
        content: page.map(purchaseRecord),
        number,
        size,
        numberOfElements: page.length,
        totalElements: all.length,
        totalPages: Math.ceil(all.length / size),
      });
    }),
  };
};

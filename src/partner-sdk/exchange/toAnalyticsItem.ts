import type { PrizeRecord, Sku } from '../providers/prizeRecord';
import { skuPrice } from '../utils/skuPrice';

/** Item for e-commerce events. */
export const toAnalyticsItem = (sku: Sku | undefined, sanitize: (text: unknown) => string) => ({
  item_category: 'produto',
  item_name: sku && sanitize(sku.displayName),
  item_id: sku?.repositoryId,
  price: sku && skuPrice(sku),
});

/** Item for the host's events. */
export const toHostItem = (sku: Sku, { brand, parentCategory }: PrizeRecord) => ({
  item_id: sku.repositoryId,
  item_name: sku.displayName,
  item_category: parentCategory?.repositoryId,
  item_brand: brand,
  quantity: 1,
  dimension10: sku.seller,
});

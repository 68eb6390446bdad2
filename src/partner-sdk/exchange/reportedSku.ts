import { skuPrice } from '../components/skuPrice';
import type { Sku } from '../prize/prizeRecord';

/** As the events of shops name it. */
export const reportedSku = (sku: Sku | undefined, sanitize: (text: unknown) => string) => ({
  item_category: 'produto',
  item_name: sku && sanitize(sku.displayName),
  item_id: sku?.repositoryId,
  price: sku && skuPrice(sku),
});

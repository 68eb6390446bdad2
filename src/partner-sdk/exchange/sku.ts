import { type SkuPrices, skuPrice } from '../components/skuPrice';

/** What the member has chosen of a prize: its partner, and its colour, size or value. */
export interface Sku extends SkuPrices {
  readonly repositoryId: string;
  readonly displayName?: string;
  /** The partner's name. */
  readonly seller?: string;
}

type Sanitize = (text: unknown) => string;

/** As shop events name it. */
export const reported = (sku: Sku | undefined, sanitize: Sanitize) => ({
  item_category: 'produto',
  item_name: sku && sanitize(sku.displayName),
  item_id: sku?.repositoryId,
  price: sku && skuPrice(sku),
});

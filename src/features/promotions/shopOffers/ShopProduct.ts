import { ImageManagerService } from '@/utils/ImageManagerService';

/** What offers read of a product as the shop sells it. */
export interface ShopProduct {
  readonly id: string | number;
  readonly sku?: string | number;
  readonly name?: string;
  readonly stock?: boolean;
  readonly price?: number;
  readonly priceFrom?: number;
  /** What one unit costs with the customer's offer. */
  readonly productPromotion?: { readonly unitPrice?: number };
  readonly productImages?: readonly string[];
}

/** What the customer pays, and what is struck through beside it. */
export function pricesOf({ price = 0, priceFrom = 0, productPromotion }: ShopProduct) {
  const unitPrice = productPromotion?.unitPrice;
  return unitPrice ? { value: unitPrice, initialValue: price } : { value: price, initialValue: priceFrom };
}

interface OfferPrice {
  readonly value?: number;
  readonly loyaltyValue?: number;
}

/** An offer's prices as the shop tells them: what a single unit costs, apart from what each of several comes to. */
export function pricesInShop(price: OfferPrice | undefined, product: ShopProduct) {
  const prices = pricesOf(product);
  return { ...price, ...prices, loyaltyValue: prices.value, unitValue: price?.loyaltyValue || price?.value };
}

export const pictureOf = ({ productImages }: ShopProduct) =>
  productImages?.[0] && ImageManagerService.resize(productImages[0], ImageManagerService.size.BIG);

import { ImageManagerService } from '@/utils/ImageManagerService';
import { readNumber, readNumbers } from '@/utils/readNumber';

/** Fields of a shop product that offers use. */
export interface ShopProduct {
  readonly id: string | number;
  readonly sku?: string | number;
  readonly name?: string;
  readonly stock?: boolean;
  readonly price?: number | null;
  /** Former price; null, 0 or missing without a discount. */
  readonly priceFrom?: number | null;
  /** Price per unit with the customer's offer. */
  readonly productPromotion?: { readonly unitPrice?: number };
  readonly productImages?: readonly string[];
}

/** Returns the price that the customer pays, and the former price that is struck through beside it. */
export function pricesOf({ priceFrom, productPromotion, ...product }: ShopProduct) {
  const price = readNumber(product.price) || 0;
  const unitPrice = productPromotion?.unitPrice;
  return unitPrice ? { value: unitPrice, initialValue: price } : { value: price, initialValue: priceFrom ?? 0 };
}

interface OfferPrice {
  readonly value?: number;
  readonly loyaltyValue?: number;
}

/**
 * Merges an offer's prices with those of the shop: `value` is the shop's price for a single unit, `unitValue` the
 * offer's price per unit when buying several.
 */
export function pricesInShop(price: OfferPrice | undefined, product: ShopProduct) {
  const { value, loyaltyValue } = readNumbers(price ?? {});
  const prices = pricesOf(product);
  return { ...price, ...prices, loyaltyValue: prices.value, unitValue: loyaltyValue || value };
}

export const pictureOf = ({ productImages }: ShopProduct) =>
  productImages?.[0] && ImageManagerService.resize(productImages[0], ImageManagerService.size.BIG);

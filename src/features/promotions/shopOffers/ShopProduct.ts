import { ImageManagerService } from '@/utils/ImageManagerService';
import { readAmount } from '@/utils/Money';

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
export function pricesOf(product: ShopProduct) {
  const [price = 0, priceFrom = 0] = [product.price, product.priceFrom].map(readAmount);
  const unitPrice = readAmount(product.productPromotion?.unitPrice);
  return unitPrice ? { value: unitPrice, initialValue: price } : { value: price, initialValue: priceFrom };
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
  const prices = pricesOf(product);
  return {
    ...price,
    ...prices,
    loyaltyValue: prices.value,
    unitValue: readAmount(price?.loyaltyValue) || price?.value,
  };
}

export const pictureOf = ({ productImages }: ShopProduct) =>
  productImages?.[0] && ImageManagerService.resize(productImages[0], ImageManagerService.size.BIG);

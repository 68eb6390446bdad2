import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { ProductFields, ProgressivePrice } from '@/core/models/CategoryProduct';
import { discountTypeOf, type ProductPromotion } from '@/core/models/productPromotion';
import { ImageManagerService } from '@/utils/ImageManagerService';
import { StampsHelper } from '@/utils/StampsHelper';

/** Product of a list. */
export interface ListedProduct extends ProductFields {
  /** Maximum quantity per customer; not every response includes it. */
  readonly item_limit?: number | null;
}

/** Product data as the cards render it. */
export interface CardProduct extends Omit<ListedProduct, 'description' | 'productPromotion'> {
  readonly uri: string;
  readonly description: string | null | undefined;
  readonly to: number | null | undefined;
  readonly from: number | null | undefined;
  /** The volume. */
  readonly attribute: string | null;
  readonly productPromotion: ProductPromotion | null;
}

export const toCardProduct = (product: ListedProduct): CardProduct => ({
  ...product,
  uri: ImageManagerService.resize(product.productImages?.[0], ImageManagerService.size.MEDIUM),
  description: product.name,
  to: product.sellPrice,
  from: product.priceFrom,
  attribute: product.attributes?.volume ?? null,
  productPromotion: product.productPromotion ?? null,
});

export const isForCard = (promotion: ProductPromotion | null | undefined) =>
  promotion?.promotionSealColor === Discount.NUR;

export const hasSteps = (prices: ProgressivePrice[] | null | undefined): prices is ProgressivePrice[] =>
  Array.isArray(prices) && prices.length > 0;

/** Returns the type of discount, derived from the promotion when the product has no `discountType`. */
export function discountOf({ discountType, productPromotion: promotion }: CardProduct) {
  return discountType || !promotion ? discountType : (discountTypeOf(promotion) ?? Discount.ABSOLUTE);
}

/** Returns the unit price with the promotion, if it differs from the price. */
export function promotionalUnitPrice(product: CardProduct) {
  const { productPromotion: promotion } = product;
  const kind = discountOf(product);
  if (!kind || kind === Discount.ABSOLUTE || isForCard(promotion)) return undefined;
  return promotion?.unitPrice || undefined;
}

/** Returns the unit price shown below the price: with the promotion, otherwise with the quantity discount. */
export function unitPriceLine(product: CardProduct) {
  const unitPrice = promotionalUnitPrice(product);
  if (unitPrice) return { label: 'cardproduct:unitPrice' as const, value: unitPrice };
  const { progressivePriceList: steps } = product;
  const step = hasSteps(steps) && StampsHelper.getFirstProgressivePrice(steps);
  if (!step) return undefined;
  return { label: 'cardproduct:progressive-price' as const, params: { quantity: step.quantity }, value: step.price };
}

/** Returns how long a personal discount is still valid; undefined for others, and without an end. */
export function expiryLine(promotion: CardProduct['productPromotion']) {
  const days = promotion?.end_date_days;
  if (!promotion?.myDiscount || days == null) return undefined;
  return { label: days === 0 ? 'cardproduct:expires:today' : 'cardproduct:expires', params: { days } };
}

import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { ProductFields, ProgressivePrice } from '@/models/CategoryProduct';
import { ImageManagerService } from '@/utils/ImageManagerService';
import type { ProductPromotion } from '@/utils/productPromotion';
import { StampsHelper } from '@/utils/StampsHelper';

/** A product as lists hold it. */
export interface ListedProduct extends ProductFields {
  /** How many units one may buy; known of products that come with it. */
  readonly item_limit?: number | null;
}

/** What the card draws. */
export interface CardProduct extends Omit<ListedProduct, 'description' | 'productPromotion'> {
  readonly uri: string;
  readonly description: string | null | undefined;
  readonly to: number | null | undefined;
  readonly from: number | null | undefined;
  /** Such as the volume. */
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

/** The kind of discount; an amount off has none in the product itself. */
export function discountOf({ discountType, productPromotion: promotion }: CardProduct) {
  if (discountType || !promotion) return discountType;
  if (promotion.promotionQuantityBuy) return Discount.PACK;
  if (!promotion.promotionPercentOff) return Discount.ABSOLUTE;
  return promotion.promotionPercentOffOnUnity === 1 ? Discount.PERCENT : Discount.UNIT;
}

/** What one unit comes to with the promotion, where that says more than the price. */
export function promotionalUnitPrice(product: CardProduct) {
  const { productPromotion: promotion } = product;
  const kind = discountOf(product);
  return kind && kind !== Discount.ABSOLUTE && !isForCard(promotion) ? promotion?.unitPrice || undefined : undefined;
}

/** The price of a unit below the price itself: with the promotion, or else with more units. */
export function unitPriceLine(product: CardProduct) {
  const unitPrice = promotionalUnitPrice(product);
  if (unitPrice) return { label: 'cardproduct:unitPrice' as const, value: unitPrice };
  const { progressivePriceList: steps } = product;
  const step = hasSteps(steps) && StampsHelper.getFirstProgressivePrice(steps);
  if (!step) return undefined;
  return { label: 'cardproduct:progressive-price' as const, params: { quantity: step.quantity }, value: step.price };
}

/** How long a discount of the customer's own still holds. */
export function expiryLine(promotion: CardProduct['productPromotion']) {
  if (!promotion?.myDiscount) return undefined;
  const days = promotion.end_date_days;
  return { label: days === 0 ? 'cardproduct:expires:today' : 'cardproduct:expires', params: { days } };
}

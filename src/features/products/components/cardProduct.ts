import { ZOVProductPromotionTypeEnum as Discount } from '@/core/enums/ZOVProductPromotionTypeEnum';
import type { ProductFields, ProgressivePrice } from '@/models/CategoryProduct';
import { ImageManagerService } from '@/utils/ImageManagerService';
import type { ProductPromotion } from '@/utils/productPromotion';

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

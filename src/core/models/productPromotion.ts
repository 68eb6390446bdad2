import { ZOVProductPromotionTypeEnum as Type } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { withComma } from '@/utils/Money';

import { PromotionValuesModel } from './PromotionValuesModel';

type Maybe<T> = T | null | undefined;

/** Promotion of an e-commerce product, as the back-end sends it. */
export interface ProductPromotion {
  readonly promotionQuantityBuy?: Maybe<number>;
  readonly promotionQuantityPayFor?: Maybe<number>;
  readonly promotionPercentOff?: Maybe<number>;
  /** Which unit the percentage applies to; 1 means every unit. */
  readonly promotionPercentOffOnUnity?: Maybe<number | string>;
  readonly promotionSealColor?: Maybe<string>;
  /** Price of one unit with the promotion; for an absolute discount, the amount off. */
  readonly unitPrice?: Maybe<number>;
  /** Set when the promotion is the customer's own discount. */
  readonly myDiscount?: unknown;
  /** Whole days until the customer's own discount ends. */
  readonly end_date_days?: Maybe<number>;
}
interface Product {
  readonly discountType?: Maybe<string>;
  readonly productPromotion?: Maybe<ProductPromotion>;
}

/** Returns the type of a discount for several units or in percent; null for others. */
export function discountTypeOf(promotion: ProductPromotion) {
  if (promotion.promotionQuantityBuy) return Type.PACK;
  if (!promotion.promotionPercentOff) return null;
  return promotion.promotionPercentOffOnUnity === 1 ? Type.PERCENT : Type.UNIT;
}

/** Returns the type of a promotion's discount; null for a subscriber price. */
export function whichDiscount(promotion: Maybe<ProductPromotion>): Type | null {
  if (!promotion || promotion.promotionSealColor === Type.SUBSCRIPTION) return null;
  const type = discountTypeOf(promotion);
  return type && type !== Type.PACK && promotion.promotionSealColor === Type.NUR ? Type.NUR : type;
}

export const getDiscountType = (product: Product) => product.discountType || whichDiscount(product.productPromotion);

/** Returns the numbers for the label of a product's discount. */
export function promotionValuesFromEcomProduct(product: Product, discountType: Maybe<string>) {
  const promotion = product.productPromotion ?? {};
  switch (discountType) {
    case Type.PERCENT:
      return new PromotionValuesModel({ percent: promotion.promotionPercentOff });
    case Type.PACK:
      return new PromotionValuesModel({
        take: promotion.promotionQuantityBuy,
        pay: promotion.promotionQuantityPayFor,
      });
    case Type.UNIT:
      return new PromotionValuesModel({
        percent: promotion.promotionPercentOff,
        unit: promotion.promotionPercentOffOnUnity,
      });
    case Type.ABSOLUTE:
      return new PromotionValuesModel({ absolute: promotion.unitPrice && withComma(promotion.unitPrice) });
    default:
      return new PromotionValuesModel();
  }
}

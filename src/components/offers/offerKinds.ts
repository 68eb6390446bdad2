import { ZOVProductPromotionTypeEnum as Shop } from '@/core/enums/ZOVProductPromotionTypeEnum';
import { ZOVPromotionValuesTypeEnum as Loyalty } from '@/core/enums/ZOVPromotionValuesTypeEnum';

export type OfferKind =
  | 'pack'
  | 'percent'
  | 'unit'
  | 'absolute'
  | 'absoluteCashback'
  | 'percentCashback'
  | 'price'
  | 'percentPack'
  | 'percentUnit'
  | 'absolutePack';

/** Values shown by a label: the numbers of a promotion and, optionally, its prices. */
export interface OfferValues {
  readonly take?: string | number | null | undefined;
  readonly pay?: string | number | null | undefined;
  /** Number without the percent sign. */
  readonly percent?: string | number | null | undefined;
  /** Formatted amount without the currency. */
  readonly absolute?: string | number | null | undefined;
  readonly unit?: string | number | null | undefined;
  readonly hasDiscountPrice?: boolean | undefined;
  readonly discountPrice?: string | undefined;
  /** Unit price of several units. Defaults to `discountPrice`. */
  readonly unitPrice?: string | undefined;
  readonly hasOriginalPrice?: boolean | undefined;
  readonly originalPrice?: string | undefined;
  readonly value?: number | null | undefined;
  readonly initialValue?: number | null | undefined;
  readonly isWholeSale?: boolean | undefined;
}

const kinds = new Map<string, OfferKind>([
  [Shop.PACK, 'pack'],
  [Loyalty.PACK, 'pack'],
  [Shop.PERCENT, 'percent'],
  [Loyalty.PERCENT, 'percent'],
  [Shop.UNIT, 'unit'],
  [Loyalty.UNIT, 'unit'],
  [Shop.ABSOLUTE, 'absolute'],
  [Loyalty.ABSOLUTE, 'absolute'],
  [Shop.ABSOLUTE_CASHBACK, 'absoluteCashback'],
  [Shop.PERCENT_CASHBACK, 'percentCashback'],
  [Loyalty.PERCENT_PACK, 'percentPack'],
  [Loyalty.PERCENT_UNIT, 'percentUnit'],
  [Loyalty.ABSOLUTE_PACK, 'absolutePack'],
]);

/** Returns the kind of a promotion code. A promotion without a code is a reduced price. */
export const offerKind = (code: string | null | undefined) => (code == null ? 'price' : kinds.get(code));

/** Returns the text params of a label. In a promotion, `price` is the unit price. */
export const textParams = (values: OfferValues, kind: OfferKind | undefined) => {
  const { percent, absolute, unit, discountPrice, unitPrice = discountPrice } = values;
  return { percent, absolute, unit, price: kind === 'price' ? discountPrice : unitPrice };
};

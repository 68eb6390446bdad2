import { ZOVClientTypeEnum } from '@/core/enums/ZOVClientTypeEnum';
import { ZOVGuidedPurchaseTagTypes } from '@/core/enums/ZOVGuidedPurchaseTagTypes';
import { ZOVMyDiscountCategoriesEnum as Kind } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { ZOVOfferTypeEnum } from '@/core/enums/ZOVOfferTypeEnum';
import { ZOVPromotionTypeEnum as Type } from '@/core/enums/ZOVPromotionTypeEnum';
import { ZOVPromotionValuesTypeEnum as Code } from '@/core/enums/ZOVPromotionValuesTypeEnum';
import { getText } from '@/core/getText';
import { withComma } from '@/utils/Money';

/** The fields of a personal offer that decide its type and labels. */
export interface OfferPromotion {
  readonly origin?: string | null;
  readonly clientType?: string | null;
  readonly kind?: string | null;
  readonly isNur?: boolean;
  readonly isRegularProduct?: boolean;
  readonly isWholeSale?: boolean;
  readonly isGoldenCard?: boolean;
  readonly isBlackFriday?: boolean;
  readonly isMultiplePlu?: boolean;
  readonly dynamicType?: {
    readonly code?: string | null;
    readonly quantityPurchase?: number | null;
    readonly quantityWon?: number | null;
  } | null;
  readonly price?: { readonly discount?: number | string | null } | null;
  readonly value?: number | null;
  readonly formattedValue?: string;
  /** Price of each unit when several are bought. */
  readonly formattedUnitValue?: string;
  readonly initialValue?: number | null;
  readonly formattedInitialValue?: string;
}

const specialKinds: readonly unknown[] = [Kind.PRODUCT_YOU_BUY, Kind.PRODUCT_YOU_MAY_LIKE, Kind.NUR];

export function getPromotionType(offer: OfferPromotion): Type | null {
  const isPersonal = offer.origin === ZOVOfferTypeEnum.MD;
  if (offer.isRegularProduct) return null;
  if (offer.clientType === ZOVClientTypeEnum.FIDELITY && !isPersonal) return Type.FIDELITY;
  if (offer.kind === Kind.KILLER) return Type.KILLER;
  if (offer.isNur) return Type.NUR;
  if (specialKinds.includes(offer.kind)) return Type.SPECIAL_FOR_YOU;
  return isPersonal ? null : Type.OFFER;
}

export type PromotionRibbonType = Type | ZOVGuidedPurchaseTagTypes | typeof Kind.WHOLESALE;

export function getPromotionRibbonType(offer: OfferPromotion): PromotionRibbonType | null {
  if (offer.isWholeSale) return Kind.WHOLESALE;
  if (offer.isGoldenCard) return ZOVGuidedPurchaseTagTypes.GOLDEN_CARD;
  if (offer.isBlackFriday) return ZOVGuidedPurchaseTagTypes.BLACK_FRIDAY;
  return getPromotionType(offer);
}

const spokenRibbons: Readonly<Record<string, string>> = {
  [Type.FIDELITY]: 'common:fidelity-program',
  [Type.NUR]: 'fidelity:guided-purchase:accessibility:tag:nur',
  [Type.KILLER]: 'common:must-see',
  [Type.SPECIAL_FOR_YOU]: 'fidelity:guided-purchase:accessibility:tag:my-discount',
  [Type.OFFER]: 'common:offer',
  [ZOVGuidedPurchaseTagTypes.GOLDEN_CARD]: 'fidelity:guided-purchase:accessibility:tag:golden-card',
};

export const getPromotionRibbonAccessibilityText = (ribbon?: string | null) => getText(spokenRibbons[ribbon ?? '']);

/** Returns the numbers of the discount itself; null for a kind that the app doesn't know. */
function discountValues({ dynamicType, price, formattedValue, formattedUnitValue = formattedValue }: OfferPromotion) {
  const discount = Number(price?.discount ?? 0);
  const percent = discount.toFixed(0);
  // Some back-ends send numbers as text.
  const unit = Number(dynamicType?.quantityPurchase ?? 0);
  switch (dynamicType?.code) {
    case Code.SIMPLE_OFFER:
      return {};
    case Code.PERCENT:
      return { percent };
    case Code.ABSOLUTE:
      return { absolute: withComma(discount) };
    case Code.PACK:
      return { pay: unit, take: unit + Number(dynamicType.quantityWon ?? 0) };
    case Code.UNIT:
    case Code.PERCENT_PACK:
    case Code.PERCENT_UNIT:
      return { percent, unit };
    case Code.ABSOLUTE_PACK:
      return { absolute: formattedUnitValue, unit };
    default:
      return null;
  }
}

export interface PromotionLabelValues {
  readonly percent?: string;
  readonly absolute?: string;
  readonly pay?: number;
  readonly take?: number;
  readonly unit?: number;
  readonly value?: number | null;
  readonly initialValue?: number | null;
  readonly hasOriginalPrice: boolean;
  readonly originalPrice?: string;
  readonly hasDiscountPrice: boolean;
  readonly discountPrice?: string;
  readonly unitPrice?: string;
  readonly isWholeSale?: boolean;
}

/** Returns everything that an offer's labels show; null for an offer that can't be shown. */
export function promotionValues(offer: OfferPromotion): PromotionLabelValues | null {
  const discount = discountValues(offer);
  return (
    discount && {
      ...discount,
      value: offer.value,
      initialValue: offer.initialValue,
      hasOriginalPrice: Boolean(offer.initialValue),
      originalPrice: offer.formattedInitialValue,
      hasDiscountPrice: !offer.isMultiplePlu && Boolean(offer.value),
      discountPrice: offer.formattedValue,
      unitPrice: offer.formattedUnitValue,
      isWholeSale: offer.isWholeSale,
    }
  );
}

const spokenValues: Readonly<Record<string, string>> = {
  [Code.PERCENT]: 'fidelity:guided-purchase:accessibility:promo-type:percent',
  [Code.ABSOLUTE]: 'fidelity:guided-purchase:accessibility:promo-type:absolute',
  [Code.PACK]: 'fidelity:guided-purchase:accessibility:promo-type:pack',
  [Code.UNIT]: 'fidelity:guided-purchase:accessibility:promo-type:unit',
  [Code.PERCENT_PACK]: 'fidelity:guided-purchase:accessibility:promo-type:percent-pack',
  [Code.PERCENT_UNIT]: 'fidelity:guided-purchase:accessibility:promo-type:percent-unit',
  [Code.ABSOLUTE_PACK]: 'fidelity:guided-purchase:accessibility:promo-type:absolute-pack',
};

/** Returns the discount as a screen reader says it after the product's name. */
export const getPromotionValuesAccessibilityText = (offer: OfferPromotion) =>
  getText(spokenValues[offer.dynamicType?.code ?? ''], discountValues(offer) ?? {});

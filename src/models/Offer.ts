import { ZOVGuidedPurchaseTagTypes } from '@/core/enums/ZOVGuidedPurchaseTagTypes';
import { ZOVMyDiscountCategoriesEnum } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { ZOVPromotionTypeEnum } from '@/core/enums/ZOVPromotionTypeEnum';
import { withComma } from '@/utils/Money';
import { getPromotionType, type PromotionLabelValues, promotionValues } from '@/utils/offerPromotion';
import { withoutNulls } from '@/utils/withoutNulls';

import { BaseModel, type Mapper } from './BaseModel';

/** The category of what is reserved to a customer, whatever it is. */
export const SPECIAL_CATEGORY_ID = 0;
export const WHOLESALE_CATEGORY_ID = 999;

export type OfferId = string | number;

export interface OfferProduct {
  readonly plu: string | number;
  readonly name?: string;
  readonly image?: string;
  readonly eans?: readonly string[];
  /** What its limit counts, such as "UN" or "KG". */
  readonly unit?: string;
  readonly kind?: string;
  /** What the shop sells it as. */
  readonly ecom?: {
    readonly id?: string | number;
    readonly stock?: boolean;
    readonly price?: number;
    readonly originalPrice?: number;
  };
}

interface OfferPrice {
  readonly initialValue?: number;
  readonly value?: number;
  readonly loyaltyValue?: number;
  /** For those who pay with the brand's card. */
  readonly nurValue?: number;
  /** What each of several units comes to, where `value` is the price of a single one. */
  readonly unitValue?: number;
  readonly discount?: number | string;
}

interface DynamicType {
  readonly code?: string;
  readonly quantityPurchase?: number;
  readonly quantityWon?: number;
}

interface ExternalId {
  readonly promotionId?: string | number;
  readonly campaignId?: string | number;
  readonly version?: string | number;
}

/** "2026-03-09T18:05:00.000" as "09/03/2026" and "18:05". The back-end means the customer's own time. */
function parseDateTime(moment?: string | null) {
  const [, year, month, day, time] = /^(\d{4})-(\d\d)-(\d\d)(?:T(\d\d:\d\d))?/.exec(moment ?? '') ?? [];
  return { date: day ? `${day}/${month}/${year}` : '', time: time ?? '' };
}

/** One offer for this customer, personal or the store's own. */
export class Offer extends BaseModel {
  readonly id = undefined as OfferId | undefined;
  readonly categoryId = undefined as number | undefined;
  /** That of its product, also for special and wholesale offers, which have categories of their own. */
  readonly productCategoryId = undefined as number | undefined;
  /** A `ZOVOfferTypeEnum`. */
  readonly origin = undefined as string | undefined;
  /** A `ZOVMyDiscountCategoriesEnum`. */
  readonly kind = undefined as string | undefined;
  readonly clientType = undefined as string | undefined;
  readonly description = undefined as string | undefined;
  readonly image = undefined as string | undefined;
  readonly endDate = undefined as string | undefined;
  readonly endDateDays = undefined as number | undefined;
  readonly buyLimit = undefined as number | undefined;
  readonly buyLimitUsed = undefined as number | undefined;
  readonly activatedDate = undefined as string | undefined;
  readonly isNur = undefined as boolean | undefined;
  readonly isMultiplePlu = undefined as boolean | undefined;
  readonly mainProduct = undefined as OfferProduct | undefined;
  readonly dynamicType = undefined as DynamicType | undefined;
  readonly price = undefined as OfferPrice | undefined;
  /** Of an offer for several products, the pages that were loaded. */
  readonly products = undefined as readonly OfferProduct[] | undefined;
  readonly currentPage = undefined as number | undefined;
  /** There is no further page. */
  readonly hasAllProducts = undefined as boolean | undefined;
  /** What the shop sells it as. */
  readonly ecom = undefined as { readonly id?: string | number; readonly stock?: boolean } | undefined;
  readonly externalId = undefined as ExternalId | undefined;
  readonly prohibitedToMinors = undefined as boolean | undefined;
  readonly isOnlineSellingAllowed = undefined as boolean | undefined;
  readonly tags = undefined as readonly string[] | undefined;
  /** An ordinary product, shown among the offers. */
  readonly isRegularProduct = undefined as boolean | undefined;

  readonly activatedDateFormatted: string;
  readonly activatedTimeFormatted: string;
  readonly endDateFormatted: string;
  readonly type: ZOVPromotionTypeEnum | null;
  readonly initialValue: number;
  readonly formattedInitialValue: string;
  readonly value: number;
  readonly formattedValue: string;
  readonly formattedUnitValue: string;
  readonly code: string;
  readonly isBlackFriday: boolean;
  readonly isGoldenCard: boolean;
  readonly isWholeSale: boolean;
  readonly promoValues: PromotionLabelValues | null;

  /** From the back-end's record with `OfferMapIn`, or from another offer and what changed. Throws without a price. */
  constructor(source: object, mapper?: Mapper) {
    super();
    this.bind(withoutNulls(source), mapper);
    const activated = parseDateTime(this.activatedDate);
    this.activatedDateFormatted = activated.date;
    this.activatedTimeFormatted = activated.time;
    this.endDateFormatted = parseDateTime(this.endDate).date;
    this.type = getPromotionType(this);

    const { initialValue, value, loyaltyValue, nurValue, unitValue } = this.price ?? {};
    const own = { [ZOVPromotionTypeEnum.FIDELITY]: loyaltyValue, [ZOVPromotionTypeEnum.NUR]: nurValue };
    const chosen = own[this.type as keyof typeof own] || value;
    if (typeof initialValue !== 'number' || typeof chosen !== 'number') throw new Error('an offer without a price');
    this.initialValue = initialValue;
    this.formattedInitialValue = withComma(initialValue);
    this.value = chosen;
    this.formattedValue = withComma(chosen);
    this.formattedUnitValue = withComma(unitValue ?? chosen);

    const { promotionId, campaignId, version } = this.externalId ?? {};
    this.code = this.externalId ? String(promotionId || `${campaignId}-${version}`) : '';
    this.isBlackFriday = !!this.tags?.includes(ZOVGuidedPurchaseTagTypes.BLACK_FRIDAY);
    this.isGoldenCard = !!this.tags?.includes(ZOVGuidedPurchaseTagTypes.GOLDEN_CARD);
    this.isWholeSale = this.kind === ZOVMyDiscountCategoriesEnum.WHOLESALE;
    this.productCategoryId ??= this.categoryId;
    if (this.isWholeSale) this.categoryId = WHOLESALE_CATEGORY_ID;
    else if (this.kind === ZOVMyDiscountCategoriesEnum.NUR) this.categoryId = SPECIAL_CATEGORY_ID;
    this.promoValues = promotionValues(this);
  }
}

import { ZOVGuidedPurchaseTagTypes } from '@/core/enums/ZOVGuidedPurchaseTagTypes';
import { ZOVMyDiscountCategoriesEnum } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import type { ZOVOfferTypeEnum } from '@/core/enums/ZOVOfferTypeEnum';
import { ZOVPromotionTypeEnum } from '@/core/enums/ZOVPromotionTypeEnum';
import { withComma } from '@/utils/Money';
import { readNumbers } from '@/utils/readNumber';
import { withoutNulls } from '@/utils/withoutNulls';

import { BaseModel, type Mapper } from './BaseModel';
import { getPromotionType, type PromotionLabelValues, promotionValues } from './offerPromotion';

/** Category of all special offers, regardless of the product's own category. */
export const SPECIAL_CATEGORY_ID = 0;
export const WHOLESALE_CATEGORY_ID = 999;

export type OfferId = string | number;

export interface OfferProduct {
  readonly plu: string | number;
  readonly name?: string;
  readonly image?: string;
  readonly eans?: readonly string[];
  /** Unit of the purchase limit, such as "UN" or "KG". */
  readonly unit?: string;
  readonly kind?: string;
  /** The matching product in the shop. */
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
  /** Price for payments with the brand's card. */
  readonly nurValue?: number;
  /** Price per unit when buying several; `value` is the price of a single one. */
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

/**
 * Converts "2026-03-09T18:05:00.000" to "09/03/2026" and "18:05". Ignores time zones, since the back-end sends local
 * time.
 */
function parseDateTime(moment?: string | null) {
  const [, year, month, day, time] = /^(\d{4})-(\d\d)-(\d\d)(?:T(\d\d:\d\d))?/.exec(moment ?? '') ?? [];
  return { date: day ? `${day}/${month}/${year}` : '', time: time ?? '' };
}

/** Offer for this customer: a personal one or one of the store. */
export class Offer extends BaseModel {
  readonly id = undefined as OfferId | undefined;
  readonly categoryId = undefined as number | undefined;
  /** Category of the product. Special and wholesale offers have another `categoryId`. */
  readonly productCategoryId = undefined as number | undefined;
  readonly origin = undefined as ZOVOfferTypeEnum | undefined;
  readonly kind = undefined as ZOVMyDiscountCategoriesEnum | undefined;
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
  /** Products loaded so far, for an offer that covers several. */
  readonly products = undefined as readonly OfferProduct[] | undefined;
  readonly currentPage = undefined as number | undefined;
  /** Whether all pages are loaded. */
  readonly hasAllProducts = undefined as boolean | undefined;
  /** The matching product in the shop. */
  readonly ecom = undefined as { readonly id?: string | number; readonly stock?: boolean } | undefined;
  readonly externalId = undefined as ExternalId | undefined;
  readonly prohibitedToMinors = undefined as boolean | undefined;
  readonly isOnlineSellingAllowed = undefined as boolean | undefined;
  readonly tags = undefined as readonly string[] | undefined;
  /** Whether this is a product without an offer, listed among the offers. */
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

  /** Creates an offer from a record with `OfferMapIn`, or from another offer with changes. Throws without a price. */
  constructor(source: object, mapper?: Mapper) {
    super();
    this.bind(withoutNulls(source), mapper);
    const activated = parseDateTime(this.activatedDate);
    this.activatedDateFormatted = activated.date;
    this.activatedTimeFormatted = activated.time;
    this.endDateFormatted = parseDateTime(this.endDate).date;
    this.type = getPromotionType(this);

    const { initialValue, value, loyaltyValue, nurValue, unitValue } = readNumbers(this.price ?? {});
    const own = { [ZOVPromotionTypeEnum.FIDELITY]: loyaltyValue, [ZOVPromotionTypeEnum.NUR]: nurValue };
    const chosen = own[this.type as keyof typeof own] || value;
    if (typeof initialValue !== 'number' || typeof chosen !== 'number') throw new Error('an offer without a price');
    this.initialValue = initialValue;
    this.formattedInitialValue = withComma(initialValue);
    this.value = chosen;
    this.formattedValue = withComma(chosen);
    // Some back-ends send "" for none.
    this.formattedUnitValue = withComma(unitValue || chosen);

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

/*
 * Answers what state an offer is in and which ribbon it wears. One table assigns a component name
 * to each ribbon type, and both ribbon families are drawn from it once, when the module loads:
 * vertical for cards, horizontal for details. Afterwards a lookup by the offer's ribbon type is
 * enough.
 */
import { type ComponentType, createElement } from 'react';

import * as horizontal from '@/components/offers/HorizontalRibbons';
import * as vertical from '@/components/offers/VerticalRibbons';
import { ZOVGuidedPurchaseTagTypes } from '@/core/enums/ZOVGuidedPurchaseTagTypes';
import { ZOVMyDiscountCategoriesEnum } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { type OfferLabelProductType, ZOVOfferLabelProductTypeEnum } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { ZOVPromotionTypeEnum } from '@/core/enums/ZOVPromotionTypeEnum';
import type { Offer } from '@/core/models/Offer';
import { getPromotionRibbonType, type PromotionRibbonType } from '@/core/models/offerPromotion';

import { isPersonal } from '../categories/visibleOffers';

const { ECOM, FIDELITY } = ZOVOfferLabelProductTypeEnum;

/** Offers of the shop or the leaflet apply without an activation. */
export const isStoreOffer = ({ name }: OfferLabelProductType) => name === ECOM.name || name === FIDELITY.name;

/**
 * A missing date counts as not activated, whether it is null or undefined.
 */
export const isActivated = ({ activatedDate }: Offer) => !!activatedDate;

/**
 * The Record type demands an entry for each ribbon type, so a new type without a ribbon doesn't
 * compile. The names must exist in both families, because `drawn` looks them up in either.
 */
const ribbons: Readonly<Record<PromotionRibbonType, keyof typeof horizontal>> = {
  [ZOVPromotionTypeEnum.FIDELITY]: 'FidelityRibbon',
  [ZOVPromotionTypeEnum.NUR]: 'NurRibbon',
  [ZOVPromotionTypeEnum.KILLER]: 'KillerRibbon',
  [ZOVPromotionTypeEnum.SPECIAL_FOR_YOU]: 'SpecialForYouRibbon',
  [ZOVPromotionTypeEnum.OFFER]: 'OfferRibbon',
  [ZOVGuidedPurchaseTagTypes.GOLDEN_CARD]: 'GoldenCardRibbon',
  [ZOVGuidedPurchaseTagTypes.BLACK_FRIDAY]: 'BlackFridayRibbon',
  [ZOVMyDiscountCategoriesEnum.WHOLESALE]: 'WholeSaleRibbon',
};

type Ribbons = Readonly<Record<keyof typeof horizontal, ComponentType>>;
/**
 * The ribbons take no props, so a single element per type can be shared by all cards instead of
 * creating one per render.
 */
const drawn = (family: Ribbons) =>
  Object.fromEntries(Object.entries(ribbons).map(([type, name]) => [type, createElement(family[name])]));
const onCard = drawn(vertical);
const onDetail = drawn(horizontal);

export const cardRibbonOf = (offer: Offer) => onCard[getPromotionRibbonType(offer) ?? ''];
export const detailRibbonOf = (offer: Offer) => onDetail[getPromotionRibbonType(offer) ?? ''];

/** Personal discounts apply only after an activation. */
export const needsActivation = (offer: Offer) => isPersonal(offer) && !isActivated(offer);

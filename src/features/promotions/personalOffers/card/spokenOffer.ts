/*
 * Composes what a screen reader says about an offer, once for a whole card and once for the upper
 * part of the details. Both texts look at the label type first and at the activation second, so a
 * store offer is never announced as something to activate.
 */
import { getAccessibleDate } from '@/core/accessibility/accessibleText';
import type { OfferLabelProductType } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import { getText } from '@/core/getText';
import type { Offer } from '@/core/models/Offer';
import {
  getPromotionRibbonAccessibilityText,
  getPromotionRibbonType,
  getPromotionValuesAccessibilityText,
} from '@/core/models/offerPromotion';

import { isActivated, isStoreOffer } from './offerKind';

/**
 * The store check comes first, so the activation date matters only for the other offers.
 */
const kindOf = (offer: Offer, productType: OfferLabelProductType) => {
  if (isStoreOffer(productType)) return getText('fidelity:guided-purchase:accessibility:detail:offer');
  return getText(
    isActivated(offer)
      ? 'fidelity:guided-purchase:accessibility:detail:my-discount:activated'
      : 'fidelity:guided-purchase:accessibility:detail:my-discount',
  );
};

/**
 * Judges by the label type that is shown, not by isPersonal as the function of the same name in
 * offerKind does. An offer without an activation date gives true with MD and false with FIDELITY.
 */
const needsActivation = (offer: Offer, productType: OfferLabelProductType) =>
  !isActivated(offer) && !isStoreOffer(productType);

/** Accessibility label of the whole card. */
export function spokenCard(offer: Offer, productType: OfferLabelProductType) {
  const action = needsActivation(offer, productType)
    ? 'common:activate'
    : 'fidelity:guided-purchase:accessibility:my-discount:show-detail';
  // The description and the values are joined without a separator, so the text of the values has
  // to bring its own: 'Café' and ', 25% de desconto'.
  return [
    `${getText(action)} ${kindOf(offer, productType)}`,
    getPromotionRibbonAccessibilityText(getPromotionRibbonType(offer)),
    `${offer.description ?? ''}${getPromotionValuesAccessibilityText(offer)}`,
    isStoreOffer(productType)
      ? ''
      : getText('fidelity:guided-purchase:accessibility:promotion-limit', { buyLimit: offer.buyLimit }),
    getText('fidelity:guided-purchase:accessibility:promotion-endDate', {
      endDate: getAccessibleDate(offer.endDateFormatted),
    }),
  ].join(', ');
}

/** Accessibility label of the upper part of the details. */
export function spokenDetail(offer: Offer, productType: OfferLabelProductType) {
  // The details are already open, so unlike the card this names no action unless the offer can be
  // activated.
  const head = needsActivation(offer, productType) ? `${getText('common:activate')} ` : '';
  // An offer for several products has no single product code to read out.
  const code = offer.isMultiplePlu
    ? ''
    : `, ${getText('fidelity:guided-purchase:accessibility:detail:plu-code', { plu: offer.mainProduct?.plu })}`;
  const minors = offer.prohibitedToMinors
    ? getText('fidelity:guided-purchase:accessibility:detail:prohibited-to-minors')
    : '';
  const values = getPromotionValuesAccessibilityText(offer);
  return `${head}${kindOf(offer, productType)}, ${offer.description ?? ''}${values}${code}${minors}`;
}

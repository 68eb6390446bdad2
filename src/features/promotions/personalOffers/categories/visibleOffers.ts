/*
 * Decides which offers a filter lets through and in which order they appear. The list of offers
 * and the list of category ids share the same visibility check, so for a given filter a category
 * is listed exactly when its filtered offers are not empty.
 */
import { ZOVGuidedPurchaseFilterValuesEnum as Choice } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { ZOVMyDiscountCategoriesEnum as Kind } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { ZOVOfferTypeEnum } from '@/core/enums/ZOVOfferTypeEnum';
import type { Offer } from '@/core/models/Offer';
import { removeAccents } from '@/utils/accents';

import type { CategoriesPromotions } from '../categoryPromotions';

export const isPersonal = ({ origin }: Offer) => origin === ZOVOfferTypeEnum.MD;

/** Other choices, such as ALL, show every offer. */
const filters: Partial<Record<Choice, (offer: Offer) => boolean>> = {
  [Choice.OFFER]: (offer) => !isPersonal(offer),
  [Choice.ALL_DISCOUNT]: isPersonal,
  // Together with the next entry, this splits the personal offers in two. Store offers appear
  // under neither choice.
  [Choice.ACTIVE]: (offer) => isPersonal(offer) && !!offer.activatedDate,
  [Choice.NOT_ACTIVE]: (offer) => isPersonal(offer) && !offer.activatedDate,
  [Choice.KILLER]: ({ kind }) => kind === Kind.KILLER,
  [Choice.YOU_BUY]: ({ kind }) => kind === Kind.PRODUCT_YOU_BUY,
  [Choice.YOU_MAY_LIKE]: ({ kind }) => kind === Kind.PRODUCT_YOU_MAY_LIKE,
};

/** Sorts in ascending order. */
const sortKeys: Partial<Record<Choice, (offer: Offer) => string | number>> = {
  // The comparison goes by character codes, which would put capitals before small letters and
  // accented letters after "z". Lower case without accents avoids both.
  [Choice.ALPHABETICAL]: ({ description = '' }) => removeAccents(description.toLowerCase()),
  // Offers without a price come last in both orders.
  [Choice.LOWEST_PRICES]: ({ value }) => value || Infinity,
  // Negating turns the ascending sort around: the values 5, 0 and 9 become -5, 0 and -9, which
  // gives the order 9, 5, 0.
  [Choice.HIGHER_PRICES]: ({ value }) => -value,
  [Choice.SHELF_LIFE]: ({ endDateDays }) => endDateDays ?? Infinity,
};

/**
 * An offer without `promoValues` stays hidden under every filter, even one that has no entry in
 * `filters`.
 */
const isVisible = (filter: Choice) => (offer: Offer) => !!offer.promoValues && (filters[filter]?.(offer) ?? true);

/** Returns the offers that pass the filter, sorted. */
export function getFilteredPromotions(promotions: readonly Offer[] | null | undefined, filter: Choice, sort: Choice) {
  const visible = (promotions ?? []).filter(isVisible(filter));
  const keyOf = sortKeys[sort];
  // A choice without a sort key keeps the incoming order.
  if (!keyOf) return visible;
  // Computes each key once instead of in every comparison. The comparison uses `<` and `>` because
  // keys may be strings or numbers, and offers with equal keys keep their order, as the sort is
  // stable.
  return visible
    .map((offer) => ({ offer, key: keyOf(offer) }))
    .toSorted((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)))
    .map(({ offer }) => offer);
}

/** Returns the ids of the categories with a visible offer. */
export const getCategoriesLoaded = (categories: CategoriesPromotions, filter: Choice) =>
  Object.keys(categories).filter((id) => categories[id]?.promotions.some(isVisible(filter)));

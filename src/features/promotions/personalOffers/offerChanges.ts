/*
 * Computes the next state of a slice with offers, without changing the state it is given. A
 * category's entry holds its offers and the time of their request; without that time the offers
 * count as outdated. `merge` swaps whole entries and `replaceOffer` a single offer, and the
 * handlers build on these two. The generic `State` lets a slice with further fields keep them.
 */
import { ZOVOfferTypeEnum } from '@/core/enums/ZOVOfferTypeEnum';
import { Offer, type OfferId, type OfferProduct } from '@/core/models/Offer';

import {
  type CategoriesPromotions,
  type CategoryPromotions,
  hasEnded,
  type OffersState,
  type OffersSummary,
  type ProductsInfo,
} from './categoryPromotions';
import type { StoreId } from './GuidedPurchaseService';

interface FilteredProductsState {
  readonly promotionProductsFiltered: readonly OfferProduct[] | null;
  readonly promotionProductsFilteredCurrentPage: number | null;
}

/**
 * Entries are replaced, not combined, so a caller that wants to keep fields of the former entry
 * has to spread it first.
 */
const merge = <State extends OffersState>(state: State, entries: CategoriesPromotions): State => ({
  ...state,
  categoriesPromotions: { ...state.categoriesPromotions, ...entries },
});

const forEach = <T>(ids: readonly number[], entryOf: (id: number) => T) =>
  Object.fromEntries(ids.map((id) => [id, entryOf(id)]));

/**
 * The ids stay as keys with null for an entry, which `getCategoriesToUpdate` reports as due, just
 * like a missing key.
 */
export const clearCategoryPromotions = <State extends OffersState>(
  state: State,
  { categoryIds }: { readonly categoryIds: readonly number[] },
) =>
  merge(
    state,
    forEach(categoryIds, () => null),
  );

/** Marks categories as failed. Lazy loading skips them, and the end of the list offers a retry. */
export const handleFetchPromotionFailed = <State extends OffersState>(
  state: State,
  { categoryIds }: { readonly categoryIds: readonly number[] },
) =>
  merge(
    state,
    forEach(categoryIds, (id) => ({ ...expired(state.categoriesPromotions[id]), hasFailed: true })),
  );

/**
 * Accepts null and a missing entry too, and then gives an empty list of offers. Other fields, such
 * as `hasFailed`, are kept.
 */
export const expired = (entry?: CategoryPromotions | null): CategoryPromotions => ({
  ...entry,
  lastRequestDate: undefined,
  promotions: entry?.promotions ?? [],
});

/** Marks all offers as outdated. They stay visible until new ones arrive. */
export const expireCategoryPromotions = <State extends OffersState>(state: State): State => ({
  ...state,
  categoriesPromotions: Object.fromEntries(
    Object.entries(state.categoriesPromotions).map(([id, entry]) => [id, entry && expired(entry)]),
  ),
});

interface AllActivated {
  readonly storeId: StoreId;
  readonly activatedDate: string;
}

/** Marks a store's personal offers as activated, and as outdated, since only the back-end knows the details. */
export function handleAllActivated<State extends OffersState & { readonly storeId: StoreId | null }>(
  state: State,
  { storeId, activatedDate }: AllActivated,
): State {
  // Comes before the check of the store, so the offers become outdated even if the slice now shows
  // another store.
  const outdated = expireCategoryPromotions(state);
  if (state.storeId !== storeId) return outdated;
  // Offers of another origin, already activated or ended are returned as the same object.
  const activate = (offer: Offer) =>
    offer.origin === ZOVOfferTypeEnum.MD && !offer.activatedDate && !hasEnded(offer)
      ? new Offer(Object.assign({}, offer, { activatedDate }))
      : offer;
  // A cleared category stays null.
  const entries = Object.entries(outdated.categoriesPromotions).map(([id, entry]) => [
    id,
    entry && { ...entry, promotions: entry.promotions.map(activate) },
  ]);
  return { ...outdated, categoriesPromotions: Object.fromEntries(entries) as CategoriesPromotions };
}

/**
 * The constructor runs again so that derived fields, such as `activatedTimeFormatted`, follow the
 * change. The other offers keep their identity.
 */
const replaceOffer = (offers: readonly Offer[], id: OfferId, change: (offer: Offer) => object) =>
  offers.map((offer) => (offer.id === id ? new Offer(Object.assign({}, offer, change(offer))) : offer));

/**
 * `categoryId` is where the offer was activated, and the handlers here don't search by it.
 */
export interface Activation {
  readonly promotionId: OfferId;
  readonly categoryId: number;
  readonly activatedDate: string;
}

export const markActivated = (offers: readonly Offer[], { promotionId, activatedDate }: Activation) =>
  replaceOffer(offers, promotionId, () => ({ activatedDate }));

/** Searches all categories: another slice may list the same offer under another one. */
export function handlePromotionActivation<State extends OffersState>(state: State, activation: Activation): State {
  // Entries without the offer yield an empty array, which `flatMap` drops, so the rest are known
  // not to be null.
  const holding = Object.entries(state.categoriesPromotions).flatMap(([category, entry]) =>
    entry?.promotions.some(({ id }) => id === activation.promotionId) ? [[category, entry] as const] : [],
  );
  // The same object tells subscribers that nothing changed, and the summary isn't counted for an
  // offer this slice doesn't hold.
  if (holding.length === 0) return state;
  const marked = holding.map(([category, entry]) => [
    category,
    { ...entry, promotions: markActivated(entry.promotions, activation) },
  ]);
  // Counts once, even if several categories hold the offer.
  return {
    ...merge(state, Object.fromEntries(marked) as CategoriesPromotions),
    offersSummary: countActivation(state.offersSummary),
  };
}

/**
 * Moves one offer between the two counts, from 1 and 4 to 2 and 3, for example. A summary that
 * isn't loaded stays null.
 */
export const countActivation = (summary: OffersSummary | null) =>
  summary && {
    ...summary,
    mdActivatedCount: summary.mdActivatedCount + 1,
    mdNotActivatedCount: summary.mdNotActivatedCount - 1,
  };

export interface ProductsPage {
  readonly promotionId: OfferId;
  readonly categoryId: number;
  readonly productsInfo: ProductsInfo;
}

/**
 * Appends without looking for duplicates, so each page must arrive once and in order. An offer
 * without products starts from an empty list.
 */
export const addProducts = (offers: readonly Offer[], { promotionId, productsInfo }: ProductsPage) =>
  replaceOffer(offers, promotionId, ({ products = [] }) => ({
    products: [...products, ...productsInfo.products],
    currentPage: productsInfo.currentPage,
    hasAllProducts: productsInfo.isLastPage,
  }));

export function handlePromotionProducts<State extends OffersState>(state: State, page: ProductsPage): State {
  const entry = state.categoriesPromotions[page.categoryId];
  // A page is dropped if its category was cleared or never loaded.
  if (!entry) return state;
  return merge(state, { [page.categoryId]: { ...entry, promotions: addProducts(entry.promotions, page) } });
}

/**
 * Adds to the former pages, so a new search needs `promotionProductsFiltered` to be null or empty
 * beforehand.
 */
export const handlePromotionProductsFiltered = <State extends FilteredProductsState>(
  state: State,
  { currentPage, products }: { readonly currentPage: number; readonly products: readonly OfferProduct[] },
): State => ({
  ...state,
  promotionProductsFiltered: [...(state.promotionProductsFiltered ?? []), ...products],
  promotionProductsFilteredCurrentPage: currentPage,
});

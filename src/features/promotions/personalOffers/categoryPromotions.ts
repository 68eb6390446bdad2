import { ZOVOfferTypeEnum } from '@/core/enums/ZOVOfferTypeEnum';
import { reportHandled } from '@/core/reporting/reportHandled';
import { Offer, type OfferId, type OfferProduct, SPECIAL_CATEGORY_ID, WHOLESALE_CATEGORY_ID } from '@/models/Offer';

import type { StoreId } from './GuidedPurchaseService';

/** Loaded offers of one category. */
export interface CategoryPromotions {
  /** Timestamp in milliseconds. undefined marks the offers as outdated. */
  readonly lastRequestDate?: number | undefined;
  /** An empty list means loaded without offers. */
  readonly promotions: readonly Offer[];
  /** Whether the last request failed. */
  readonly hasFailed?: boolean;
  readonly lastPage?: boolean;
  readonly currentPage?: number;
}

export type CategoriesPromotions = Readonly<Record<string, CategoryPromotions | null | undefined>>;

export interface OffersSummary {
  readonly totalCount: number;
  /** Number of personal offers. */
  readonly mdCount: number;
  readonly mdActivatedCount: number;
  readonly mdNotActivatedCount: number;
  readonly storeCount: number;
}

/** Page of the products that an offer covers. */
export interface ProductsInfo {
  readonly products: readonly OfferProduct[];
  readonly currentPage: number | undefined;
  readonly isLastPage?: boolean;
}

/** Common part of the slices with offers. */
export interface OffersState {
  readonly categoriesPromotions: CategoriesPromotions;
  readonly offersSummary: OffersSummary | null;
}
interface FilteredProductsState {
  readonly promotionProductsFiltered: readonly OfferProduct[] | null;
  readonly promotionProductsFilteredCurrentPage: number | null;
}

/** Converts the category id of a link or a card; null without one. */
export function readCategoryId(value: string | number | null | undefined) {
  const id = Number(value ?? NaN);
  return Number.isNaN(id) ? null : id;
}

const DEFAULT_CACHE_MS = 600_000;

export const getCurrentTime = () => Date.now();

/** Returns the current day as "DD/MM/YYYY". */
export function getToday() {
  const now = new Date();
  const [day, month] = [now.getDate(), now.getMonth() + 1].map((part) => String(part).padStart(2, '0'));
  return `${day}/${month}/${now.getFullYear()}`;
}

/** Whether cached data is outdated: after the cache time, and always after midnight. */
export function hasToUpdateData(lastRequestDate?: number | null, cacheMs?: number) {
  if (!lastRequestDate) return true;
  const now = getCurrentTime();
  if (new Date(lastRequestDate).toDateString() !== new Date(now).toDateString()) return true;
  return now - lastRequestDate > (cacheMs || DEFAULT_CACHE_MS);
}

/**
 * Returns the ids with outdated offers, without the special and wholesale categories, which have their own requests.
 */
export const getCategoriesToUpdate = (ids: readonly number[], loaded: CategoriesPromotions, cacheMs?: number) =>
  ids.filter(
    (id) =>
      id !== SPECIAL_CATEGORY_ID &&
      id !== WHOLESALE_CATEGORY_ID &&
      hasToUpdateData(loaded[id]?.lastRequestDate, cacheMs),
  );

export const getEmptyCategory = (): CategoryPromotions => ({ lastRequestDate: getCurrentTime(), promotions: [] });

/** Groups offers by category. Every id gets an entry. */
export function mapCategoryPromotions<Source extends object>(
  ids: readonly number[],
  records: readonly Source[],
  mapper: (record: Source) => Offer,
): CategoriesPromotions {
  const lastRequestDate = getCurrentTime();
  const offers = toOffers(records, mapper);
  return Object.fromEntries(
    ids.map((id) => [id, { lastRequestDate, promotions: offers.filter(({ categoryId }) => categoryId === id) }]),
  );
}

/** Maps records to offers. Skips and reports invalid ones, so that the others still show. */
export const toOffers = <Source extends object>(records: readonly Source[], mapper: (record: Source) => Offer) =>
  records.flatMap((record) => {
    try {
      return [mapper(record)];
    } catch (error) {
      reportHandled(error, 'offer mapping');
      return [];
    }
  });

const merge = <State extends OffersState>(state: State, entries: CategoriesPromotions): State => ({
  ...state,
  categoriesPromotions: { ...state.categoriesPromotions, ...entries },
});

const forEach = <T>(ids: readonly number[], entryOf: (id: number) => T) =>
  Object.fromEntries(ids.map((id) => [id, entryOf(id)]));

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

/** Whether the offer's last day is over. The back-end may still list such offers, but refuses to activate them. */
export const hasEnded = ({ endDate }: { readonly endDate?: string | null | undefined }) =>
  !!endDate && new Date(endDate).setHours(23, 59, 59, 999) < getCurrentTime();

interface AllActivated {
  readonly storeId: StoreId;
  readonly activatedDate: string;
}

/** Marks a store's personal offers as activated, and as outdated, since only the back-end knows the details. */
export function handleAllActivated<State extends OffersState & { readonly storeId: StoreId | null }>(
  state: State,
  { storeId, activatedDate }: AllActivated,
): State {
  const outdated = expireCategoryPromotions(state);
  if (state.storeId !== storeId) return outdated;
  const activate = (offer: Offer) =>
    offer.origin === ZOVOfferTypeEnum.MD && !offer.activatedDate && !hasEnded(offer)
      ? new Offer(Object.assign({}, offer, { activatedDate }))
      : offer;
  const entries = Object.entries(outdated.categoriesPromotions).map(([id, entry]) => [
    id,
    entry && { ...entry, promotions: entry.promotions.map(activate) },
  ]);
  return { ...outdated, categoriesPromotions: Object.fromEntries(entries) as CategoriesPromotions };
}

const replaceOffer = (offers: readonly Offer[], id: OfferId, change: (offer: Offer) => object) =>
  offers.map((offer) => (offer.id === id ? new Offer(Object.assign({}, offer, change(offer))) : offer));

export interface Activation {
  readonly promotionId: OfferId;
  readonly categoryId: number;
  readonly activatedDate: string;
}

export const markActivated = (offers: readonly Offer[], { promotionId, activatedDate }: Activation) =>
  replaceOffer(offers, promotionId, () => ({ activatedDate }));

/** Searches all categories: another slice may list the same offer under another one. */
export function handlePromotionActivation<State extends OffersState>(state: State, activation: Activation): State {
  const holding = Object.entries(state.categoriesPromotions).flatMap(([category, entry]) =>
    entry?.promotions.some(({ id }) => id === activation.promotionId) ? [[category, entry] as const] : [],
  );
  if (holding.length === 0) return state;
  const marked = holding.map(([category, entry]) => [
    category,
    { ...entry, promotions: markActivated(entry.promotions, activation) },
  ]);
  return {
    ...merge(state, Object.fromEntries(marked) as CategoriesPromotions),
    offersSummary: countActivation(state.offersSummary),
  };
}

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

export const addProducts = (offers: readonly Offer[], { promotionId, productsInfo }: ProductsPage) =>
  replaceOffer(offers, promotionId, ({ products = [] }) => ({
    products: [...products, ...productsInfo.products],
    currentPage: productsInfo.currentPage,
    hasAllProducts: productsInfo.isLastPage,
  }));

export function handlePromotionProducts<State extends OffersState>(state: State, page: ProductsPage): State {
  const entry = state.categoriesPromotions[page.categoryId];
  if (!entry) return state;
  return merge(state, { [page.categoryId]: { ...entry, promotions: addProducts(entry.promotions, page) } });
}

export const handlePromotionProductsFiltered = <State extends FilteredProductsState>(
  state: State,
  { currentPage, products }: { readonly currentPage: number; readonly products: readonly OfferProduct[] },
): State => ({
  ...state,
  promotionProductsFiltered: [...(state.promotionProductsFiltered ?? []), ...products],
  promotionProductsFilteredCurrentPage: currentPage,
});

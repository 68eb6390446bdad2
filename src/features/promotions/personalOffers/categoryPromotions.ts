import { reportHandled } from '@/core/http/reportHandled';
import { type Offer, type OfferProduct, SPECIAL_CATEGORY_ID, WHOLESALE_CATEGORY_ID } from '@/core/models/Offer';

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

/** Whether the offer's last day is over. The back-end may still list such offers, but refuses to activate them. */
export const hasEnded = ({ endDate }: { readonly endDate?: string | null | undefined }) =>
  !!endDate && new Date(endDate).setHours(23, 59, 59, 999) < getCurrentTime();

/*
 * Talks to the back-end about personal offers: categories, offers, their products, recommendations
 * and activation. Reads go through the overridden `get`, which repairs null lists, so callers can
 * loop over `promotions` and `content` directly. Activations are posts that carry the channel
 * header. The service keeps no state of its own, so callers pass store, page and journey each
 * time.
 */
import settings from '#settings';
import type { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import type { ZOVMyDiscountCategoriesEnum } from '@/core/enums/ZOVMyDiscountCategoriesEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import type { Query } from '@/core/http/request';
import type { OfferId, OfferProduct } from '@/core/models/Offer';
import { isObject } from '@/utils/isObject';

export type StoreId = string | number;

/** Category with its highest discount, for the loyalty home. */
export interface CategoryHighlight {
  readonly categoryId: number;
  readonly categoryName: string;
  readonly imageUrl: string;
  readonly promoValue: number;
}

/**
 * `kind` asks for one kind of discount, while `notKind` lists the kinds to leave out.
 */
interface CategoryQuery {
  readonly store: StoreId;
  readonly categories?: readonly number[];
  readonly kind?: ZOVMyDiscountCategoriesEnum;
  readonly notKind?: readonly ZOVMyDiscountCategoriesEnum[];
  readonly journey: ZOVGuidedPurchaseJourneyEnum;
}

/**
 * The store is identified twice, by its own id and by its id in e-commerce.
 */
interface RecommendationQuery {
  readonly store: StoreId;
  readonly ecommerceId: StoreId;
  readonly categoryId: number;
  readonly page: number;
}

interface Offers {
  /** Records for `new Offer(record, OfferMapIn)`. */
  readonly promotions: readonly object[];
}

/**
 * Exported so that callers can reckon with the same page size that the request uses.
 */
export const PRODUCTS_PER_PAGE = 100;
const RECOMMENDATIONS_PER_PAGE = 20;

/** Fields with a list, which the back-end may send as null when it is empty. */
const lists = ['promotions', 'content'];

/**
 * Sent with both activations, for one offer and for all of them.
 */
const channel = { headers: { 'ZOV-GuidedBuying-Channel': settings.GB_CHANNEL } };

/** The customer's personal offers. */
export class GuidedPurchaseService extends BaseService {
  constructor() {
    super(API.GUIDED_PURCHASE);
  }

  /**
   * Changes the response in place and only at its top level: `{ content: null }` becomes `{
   * content: [] }`. Other answers, such as the plain number of `availableOffersActivation`, pass
   * through unchanged. The type `T` is asserted, not checked.
   */
  override async get<T>(path: string, query?: Query) {
    const response: unknown = await super.get(path, query);
    if (isObject(response)) for (const list of lists) if (response[list] === null) response[list] = [];
    return response as T;
  }

  getCategories() {
    return this.get<readonly object[]>('customer/category');
  }

  getSummary(storeId: StoreId) {
    return this.get<readonly CategoryHighlight[]>(`promotion/summary/${storeId}`);
  }

  getCategoryPromotions({ store, categories, kind, notKind, journey }: CategoryQuery) {
    // Lists travel as one comma-separated value, so `[3, 7]` is sent as "3,7". An omitted list
    // stays undefined.
    const query = { store, categories: categories?.join(), kind, notKind: notKind?.join(), journey };
    return this.get<Offers>('promotion', query);
  }

  getOffersSummary(storeId: StoreId, journey: ZOVGuidedPurchaseJourneyEnum) {
    return this.get<{ readonly total: number; readonly md: number; readonly mdActivated: number }>(
      `promotion/totalizer/my-discount/${storeId}`,
      { journey },
    );
  }

  /**
   * Without `query` this pages through all products of the offer; with it, through the matches.
   * The id is encoded so that a slash in it can't split the path.
   */
  getProductsByPromotion(promotionId: OfferId, page: number, query?: string) {
    return this.get<{
      readonly content: readonly OfferProduct[];
      readonly pageable: { readonly pageNumber: number };
    }>(`promotion/${encodeURIComponent(promotionId)}/products`, { page, size: PRODUCTS_PER_PAGE, query });
  }

  /**
   * `activatedAt` is optional, so callers need a date of their own when it is missing.
   */
  activateOffer(promotionId: OfferId) {
    const path = `promotion/${encodeURIComponent(promotionId)}/activate`;
    return this.post<{ readonly activatedAt?: string }>(path, undefined, channel);
  }

  search(keyword: string, store: StoreId, journey: ZOVGuidedPurchaseJourneyEnum) {
    return this.get<Offers>('promotion/search', { keyword, store, journey });
  }

  /**
   * The store goes into the query, as the post has no body.
   */
  activateAllOffers(store: StoreId) {
    return this.post('promotion/activate', undefined, { ...channel, query: { store } });
  }

  /** Returns the number of offers that `activateAllOffers` would activate. */
  availableOffersActivation(store: StoreId) {
    return this.get<number>('promotion/activate/available', { store });
  }

  /**
   * Each page has up to 20 products. `last` tells the caller when to stop asking for more.
   */
  getProductsRecommendation({ store, ecommerceId, categoryId, page }: RecommendationQuery) {
    return this.get<{ readonly content: readonly object[]; readonly last: boolean }>('product/recommendation', {
      store,
      ecommerceId,
      category: categoryId,
      page,
      size: RECOMMENDATIONS_PER_PAGE,
    });
  }
}

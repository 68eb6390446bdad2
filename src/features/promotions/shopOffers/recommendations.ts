/*
 * Loads the recommended products of a category page by page and turns each into an offer, with or
 * without a promotion. loadCategories decides from the stored entry whether to begin at page 0,
 * continue or request nothing, and loadPage appends the next page to the offers already held. If
 * the customer came for an offer that isn't among them, it is taken from the loyalty area and
 * placed first. The result is keyed by category id, and is empty when the category is already
 * complete.
 */
import { call, type SagaGenerator } from 'typed-redux-saga';

import { ZOVPromotionValuesTypeEnum } from '@/core/enums/ZOVPromotionValuesTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import { OfferMapIn } from '@/core/models/fieldMaps';
import { Offer } from '@/core/models/Offer';
import { select } from '@/core/state';
import { selectSalesStoreId } from '@/features/catalogue/products/selectors';
import {
  type CategoryPromotions,
  getCurrentTime,
  hasToUpdateData,
  toOffers,
  hasEnded,
} from '@/features/promotions/personalOffers/categoryPromotions';
import { GuidedPurchaseService, type StoreId } from '@/features/promotions/personalOffers/GuidedPurchaseService';
import type { OffersSource } from '@/features/promotions/personalOffers/offersLoader';
import { selectGuidedPurchase, selectGuidedPurchaseSettings } from '@/features/promotions/personalOffers/selectors';

import { toOnlineOffer } from './onlineOffers';
import { pluOf } from './productCodes';
import { selectOfferOutsideShop, selectStoreOffers } from './selectors';
import { pictureOf, pricesInShop, type ShopProduct } from './ShopProduct';

interface RecommendedProduct extends ShopProduct {
  readonly categoryId?: number;
  readonly description?: string;
  readonly kind?: string;
  /** The customer's offer for this product, if any. */
  readonly promotion?: {
    readonly endDate?: string | null;
    readonly image?: string;
    readonly price?: object;
    readonly mainProduct?: { readonly unit?: string };
  };
}

const service = new GuidedPurchaseService();

const noOffer = { dynamicType: { code: ZOVPromotionValuesTypeEnum.SIMPLE_OFFER }, isRegularProduct: true };

function toOffer(product: RecommendedProduct) {
  // When the offer has ended, the product still sells at its regular price.
  const promotion = product.promotion && !hasEnded(product.promotion) ? product.promotion : undefined;
  // The spread comes first, so the fields below replace the promotion's. Of its mainProduct, for
  // example, just the unit remains.
  const record = {
    ...(promotion ?? noOffer),
    // Only the fields that offers need, since hundreds of them are persisted.
    mainProduct: {
      plu: pluOf(product.sku),
      name: product.name,
      kind: product.kind,
      unit: promotion?.mainProduct?.unit,
    },
    categoryId: product.categoryId,
    description: product.description,
    image: pictureOf(product) ?? promotion?.image,
    price: pricesInShop(promotion?.price, product),
    ecom: { id: product.id, stock: true },
  };
  return new Offer(record, OfferMapIn);
}

/** Returns the offer that the customer has opened if the recommendations don't contain it. */
function* fetchRequestedOffer(categoryId: number, offers: readonly Offer[]) {
  // `offers` includes the earlier pages, so an offer that was put in front with page 0 isn't put
  // there again with page 1.
  const { initialCategory, initialPromotion } = yield* select(selectStoreOffers);
  if (initialCategory !== categoryId || initialPromotion === null) return [];
  if (offers.some(({ id }) => id === initialPromotion)) return [];
  const known = yield* select(selectOfferOutsideShop, initialPromotion);
  const wanted = known && (yield* toOnlineOffer(known));
  return wanted ? [wanted] : [];
}

function* loadPage(store: StoreId, categoryId: number, loaded: CategoryPromotions | undefined) {
  // Page 0 is a valid page, hence the comparison with undefined: an entry with currentPage 0
  // continues at page 1, and one without a page starts at 0.
  const page = loaded?.currentPage === undefined ? 0 : loaded.currentPage + 1;
  const ecommerceId = requireValue(yield* select(selectSalesStoreId), 'store');
  const { content, last } = yield* call(() =>
    service.getProductsRecommendation({ store, ecommerceId, categoryId, page }),
  );
  const offers = [...(loaded?.promotions ?? []), ...toOffers(content as readonly RecommendedProduct[], toOffer)];
  // The date of the first page is kept, so loading further pages doesn't extend the time for which
  // the cached entry counts as current.
  return {
    lastRequestDate: loaded?.lastRequestDate ?? getCurrentTime(),
    promotions: [...(yield* fetchRequestedOffer(categoryId, offers)), ...offers],
    lastPage: last,
    currentPage: page,
  };
}

/** Source of the recommended products, one category per request. */
export const recommendations: OffersSource = {
  categoriesPerRequest: 1,
  // Just the first id is used, which relies on categoriesPerRequest being 1.
  *loadCategories(store, [categoryId]): SagaGenerator<Readonly<Record<string, CategoryPromotions>>> {
    const { categories } = yield* select(selectGuidedPurchase);
    const category = requireValue(
      categories.find(({ id }) => id === categoryId),
      'category',
    );
    const id = category.id;
    // The empty entry has a date but no page, and no request is made for it.
    if (!category.isOnlineSellingAllowed) return { [id]: { lastRequestDate: getCurrentTime(), promotions: [] } };
    const entry = (yield* select(selectStoreOffers)).categoriesPromotions[id];
    const { cache } = yield* select(selectGuidedPurchaseSettings);
    // An outdated entry counts as absent, so its pages are replaced instead of continued.
    const loaded = entry && !hasToUpdateData(entry.lastRequestDate, cache?.categoryPromotions) ? entry : undefined;
    return loaded?.lastPage ? {} : { [id]: yield* loadPage(store, id, loaded) };
  },
};

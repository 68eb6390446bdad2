import { call, put } from 'typed-redux-saga';

import { ZOVGuidedPurchaseJourneyEnum } from '@/core/enums/ZOVGuidedPurchaseJourneyEnum';
import type { Offer } from '@/core/models/Offer';
import { guarded } from '@/core/saga';
import { select } from '@/core/state';
import type { CategoriesPromotions } from '@/features/promotions/personalOffers/categoryPromotions';
import { GuidedPurchaseService } from '@/features/promotions/personalOffers/GuidedPurchaseService';

import {
  fetchCategoryPromotionsSuccess,
  type searchPromotions,
  searchPromotionsFailed,
  searchPromotionsSuccess,
  setIsSearchingPromotions,
} from './actions';
import { toFidelityOffers } from './loadOffers';
import { selectFidelityOffers } from './selectors';

/** Minimum length of a search text. */
export const SHORTEST_TEXT = 3;

const service = new GuidedPurchaseService();

/** Builds entries for categories that aren't loaded yet, so that offers found there can be activated. */
const buildMissingEntries = (found: readonly Offer[], loaded: CategoriesPromotions): CategoriesPromotions => {
  const unknown = found.filter(({ categoryId }) => categoryId !== undefined && !loaded[categoryId]);
  return Object.fromEntries(
    unknown.map(({ categoryId }) => [
      categoryId,
      { promotions: unknown.filter((offer) => offer.categoryId === categoryId) },
    ]),
  );
};

function* search(text: string) {
  const { storeId } = yield* select(selectFidelityOffers);
  if (!storeId) {
    yield* put(searchPromotionsSuccess([], text));
    return;
  }
  const answer = yield* call(() => service.search(text, storeId, ZOVGuidedPurchaseJourneyEnum.PHYSICAL));
  const found = toFidelityOffers(answer.promotions);
  const latest = yield* select(selectFidelityOffers);
  // The customer has switched to another store meanwhile.
  if (latest.storeId !== storeId) return;
  yield* put(fetchCategoryPromotionsSuccess(buildMissingEntries(found, latest.categoriesPromotions)));
  yield* put(searchPromotionsSuccess(found, text));
}

export function* searchOffers({ payload: { text } }: ReturnType<typeof searchPromotions>) {
  const { lastSearchText, searchedPromotions } = yield* select(selectFidelityOffers);
  const isShown = text === lastSearchText && searchedPromotions.length > 0;
  if (text.length >= SHORTEST_TEXT && !isShown) {
    yield* put(setIsSearchingPromotions(true));
    yield* call(guarded(search, searchPromotionsFailed), text);
  }
  // Also for texts that are too short: they cancel the running search, which can't reset the flag itself.
  yield* put(setIsSearchingPromotions(false));
}

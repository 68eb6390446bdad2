/*
 * Gathers what the offer cards of one category can trigger: activation, loading and filtering of
 * products, and the way to the shop. The category id is bound here, so the cards pass only offer
 * data. Activation and the way to the shop also report an analytics event with the same `origin`.
 */
import { useMemo } from 'react';
import type { Action } from 'redux';

import { GuidedPurchaseAnalytics } from '@/analytics/events/GuidedPurchaseAnalytics';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import type { Offer, OfferId } from '@/core/models/Offer';
import { useAppDispatch } from '@/core/state';
import { navigateToGuidedPurchase } from '@/features/promotions/shopOffers/actions';

import {
  activateOffer,
  fetchPromotionProducts,
  fetchPromotionProductsFiltered,
  resetPromotionsProductsFilter,
} from '../actions';
import type { ActivationRecord } from '../card/ZOVVerticalDiscountCardWrapper';
import type { ProductsInfo } from '../categoryPromotions';

/** Creates the action that saves a page of an offer's products. */
export type ProductsResolve = (promotionId: OfferId, categoryId: number, productsInfo: ProductsInfo) => Action;

/** Returns the actions of a category's offer cards. */
export function useOfferActions(
  id: number,
  name: string,
  onResolve: ProductsResolve | undefined,
  origin: string = ZOVAppProductEnum.FIDELITY,
) {
  const dispatch = useAppDispatch();
  // The result keeps its identity only while all the listed values do. An `onResolve` created
  // inline by the caller would make new card props on every render.
  return useMemo(
    () => ({
      activate(offer: Offer, record: ActivationRecord, onSuccess?: () => void) {
        // Reports the press before dispatching, so it counts even if the activation fails later. A
        // record without an offer code is sent with an empty string.
        GuidedPurchaseAnalytics.clickActive({ ...record, offerCode: record.offerCode ?? '', origin });
        // The `!` only satisfies the compiler and checks nothing at run time, so the caller must
        // pass an offer that has an id.
        dispatch(activateOffer({ promotionId: offer.id!, categoryId: id, onSuccess }));
      },
      /** Props for `ZOVVerticalDiscountCardWrapper`. */
      card: {
        // Hands `onResolve` on with the request, as the creator of the action that saves the
        // loaded page. The filtered request below goes without it.
        fetchProducts: (promotionId: OfferId, currentPage?: number) =>
          void dispatch(fetchPromotionProducts({ promotionId, currentPage, categoryId: id, onResolve })),
        fetchProductsFiltered: (
          isEanSearch: boolean,
          filter: string,
          promotionId: OfferId,
          filteredCurrentPage?: number | null,
        ) =>
          void dispatch(
            fetchPromotionProductsFiltered({ isEanSearch, filter, promotionId, filteredCurrentPage, categoryId: id }),
          ),
        resetPromotionsProductsFilter: () => void dispatch(resetPromotionsProductsFilter()),
        navigateToEcom: (offer: Offer) => {
          dispatch(navigateToGuidedPurchase(id, offer.id));
          GuidedPurchaseAnalytics.clickBuyOnlineNavigation({
            categoryName: name,
            productName: offer.description ?? '',
            offerCode: offer.id ?? '',
            origin,
          });
        },
      },
    }),
    [dispatch, id, name, onResolve, origin],
  );
}

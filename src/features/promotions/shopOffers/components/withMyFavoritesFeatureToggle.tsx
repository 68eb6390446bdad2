/*
 * Gives a component one of two parallel sets of shop offers, together with the actions that belong
 * to it. The flag comes from the store, so a wrapped component follows a change of it without a
 * check of its own.
 */
import type { ComponentType } from 'react';

import { useAppSelector } from '@/core/state';
import type { OffersActions } from '@/features/promotions/personalOffers/offersActions';

import { oldStoreOffers, storeOffers } from '../actions';
import { selectAreFavoritesOff, selectShopOffers } from '../selectors';
import type { ShopOffersState } from '../ShopOffersReducer';

export interface ShopOffersProps {
  readonly areFavoritesOff: boolean;
  readonly offers: ShopOffersState;
  readonly offersActions: OffersActions;
}

/** Passes the offers and actions that "DISABLE_MY_FAVORITES" selects to a component. */
export const withMyFavoritesFeatureToggle = <Props extends object>(Part: ComponentType<Props & ShopOffersProps>) =>
  function WithOffers(props: Props) {
    const areFavoritesOff = useAppSelector(selectAreFavoritesOff);
    const offers = useAppSelector(selectShopOffers);
    const offersActions = areFavoritesOff ? oldStoreOffers : storeOffers;
    // The three props come after the caller's, so they win if a name occurs in both.
    return <Part {...props} {...{ areFavoritesOff, offers, offersActions }} />;
  };

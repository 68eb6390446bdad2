/*
 * Supplies the shared shortcut row with the grocery home's three buttons: offers, bought products
 * and orders. Each press dispatches an action, and the offers button also opens its list itself.
 */
import { memo, useMemo } from 'react';

import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { pushToProductsListOffer } from '@/core/navigation/ecomStack';
import { type ShortcutConfig, shortcutShowcase } from '@/core/shop/shortcut';
import { useAppDispatch } from '@/core/state';
import { fetchBoughtProducts } from '@/features/catalogue/bought/actions';
import { loadOffers } from '@/features/catalogue/offers/actions';
import { fetchMyOrders } from '@/features/orders/myOrders/actions';
import { ActionButtonSection as ShortcutRow } from '@/features/shops/shortcuts/ActionButtonSection';

/**
 * Built once when the module loads, so every press passes on the same object.
 */
const offers = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_OFFER_NAME);
const orders = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_ORDERS_NAME);
const OFFERS_PER_PAGE = 15;

/** Shortcuts on the grocery store's home. */
export function ActionButton() {
  const dispatch = useAppDispatch();
  // Memoised so that the row receives the same array on each render.
  const buttons = useMemo<readonly ShortcutConfig[]>(
    () => [
      {
        title: 'actionbuttonsection:offer',
        iconName: 'percent',
        buttonColor: '$offerActionButtonColor',
        // Starts the load before opening the list, so the request is already on its way when the
        // screen appears.
        onPress: () => {
          dispatch(loadOffers(null, -1, OFFERS_PER_PAGE, ''));
          pushToProductsListOffer({ analyticsShowcaseData: offers });
        },
      },
      {
        title: 'actionbuttonsection:bought',
        iconName: 'paper2',
        buttonColor: '$ecommercePrimaryColor',
        onPress: () => dispatch(fetchBoughtProducts()),
      },
      {
        title: 'actionbuttonsection:orders',
        iconName: 'order',
        buttonColor: '$ecommercePrimaryColor',
        // The showcase goes along with the action here, since this handler opens no screen itself.
        onPress: () => dispatch(fetchMyOrders(orders, true, 0)),
      },
    ],
    [dispatch],
  );
  return <ShortcutRow buttons={buttons} />;
}

/**
 * Takes no props, so a new render of the parent never redraws it.
 */
export const ActionButtonSection = memo(ActionButton);

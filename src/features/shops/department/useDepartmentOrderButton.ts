/*
 * Supplies the shortcut to the customer's orders, which fetches them when pressed. Unlike the
 * offers, it depends on no loaded data, so the array has its one entry from the first render.
 */
import { useMemo } from 'react';

import { ZOVAnalyticsShowcaseNameTypeEnum } from '@/core/enums/ZOVAnalyticsShowcaseNameTypeEnum';
import { type ShortcutConfig, shortcutShowcase } from '@/core/shop/shortcut';
import { useAppDispatch } from '@/core/state';
import { fetchMyOrders } from '@/features/orders/myOrders/actions';

const showcase = shortcutShowcase(ZOVAnalyticsShowcaseNameTypeEnum.HORIZONTAL_MENU_ORDERS_NAME);

export function useDepartmentOrderButton() {
  const dispatch = useAppDispatch();
  const orderButtonConfigs = useMemo<readonly ShortcutConfig[]>(
    () => [
      {
        iconName: 'order',
        title: 'common:orders',
        buttonColor: '$primaryLightV2Colors',
        onPress: () => dispatch(fetchMyOrders(showcase, true, 0)),
      },
    ],
    [dispatch],
  );
  return { orderButtonConfigs };
}

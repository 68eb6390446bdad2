import { useMemo } from 'react';
import { useStore } from 'react-redux';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ADEGA_STACK } from '@/core/navigation/adegaStack';
import { COZIVO_ORDERS_STACK } from '@/core/navigation/cozivoOrdersStack';
import { type DepartmentStack, departmentNavigation } from '@/core/navigation/departmentNavigation';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import { isPassingThrough } from '@/core/navigation/openAndReturn';
import { SAME_HOUR_STACK } from '@/core/navigation/sameHourStack';
import { setCurrentEcom } from '@/core/shop/actions';
import { selectCurrentRunning } from '@/core/shop/selectors';
import type { RootState } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';

const stacks = {
  [ZOVEcomTypeEnum.STORE]: ECOM_STACK,
  [ZOVEcomTypeEnum.ADEGA]: ADEGA_STACK,
  [ZOVEcomTypeEnum.SAME_HOUR]: SAME_HOUR_STACK,
  [ZOVEcomTypeEnum.COZIVO_ORDERS]: COZIVO_ORDERS_STACK,
} satisfies Partial<Record<ZOVEcomTypeEnum, DepartmentStack>>;

/** Routes that neither show the cart nor add products to it. */
const routesWithoutCart = [
  'DELIVERY',
  'MY_ADDRESSES',
  'ADD_EDIT_ADDRESS',
  'STORE',
  'STORE_SWITCH',
  'MY_ORDERS',
  'ORDER_TRACKING',
  'ORDER_DETAIL',
  'ORDER_ERROR',
  'PIX_PAYMENT',
  'ORDER_RESCHEDULE',
  'SCHEDULED_PURCHASE',
];

/**
 * Returns listeners for all screens of a store. The stores share one cart and one delivery while their screens stay
 * mounted in their tabs. The focused screen's store becomes the current one again, so that its cart isn't ordered as
 * another store's. If the cart or the delivery is another store's, the screen is reset to the delivery choice, which loads
 * the right ones.
 */
export function useCartGuard(ecomType: keyof typeof stacks) {
  const { getState, dispatch } = useStore<RootState>();
  return useMemo(() => {
    const screens: Readonly<Record<string, string | undefined>> = stacks[ecomType].SCREEN;
    const exemptRoutes = new Set(routesWithoutCart.map((name) => screens[name]));
    const { resetToDepartmentDelivery } = departmentNavigation(stacks[ecomType]);
    return ({ route }: { readonly route: { readonly name: string } }) => ({
      focus() {
        const state = getState();
        const cartStore = selectBasketGroup(state)?.storeTypeUrl;
        if (!cartStore || exemptRoutes.has(route.name) || isPassingThrough()) return;
        if (selectCurrentRunning(state) !== ecomType) dispatch(setCurrentEcom(ecomType));
        const deliveryStore = state.deliveryOptions.lastFetchDepartment ?? ecomType;
        if (cartStore !== ecomType || deliveryStore !== ecomType) resetToDepartmentDelivery();
      },
    });
  }, [ecomType, getState, dispatch]);
}

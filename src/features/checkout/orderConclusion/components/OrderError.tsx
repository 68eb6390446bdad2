/*
 * Feeds the error screen from the store and gives it its two ways out. The store type and the
 * error code are frozen at the first render, and useShownPurchase keeps the purchase, so the
 * content stays the same when leaving clears the store. The hardware back button runs the same
 * handler as the back button on the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { BackHandler } from 'react-native';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useEcomNavigation } from '@/core/shop/useEcomNavigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectIsCartLoading } from '@/features/checkout/cart/selectors';
import { resetToHomeScreen } from '@/features/checkout/payment/actions';
import { selectConcludedOrder } from '@/features/checkout/payment/selectors';
import { redoPurchase } from '@/features/orders/myOrders/actions';

import { useShownPurchase } from '../useShownPurchase';
import { BaseOrderErrorScreen } from './BaseOrderErrorScreen';

/** Connects the error screen to the store's order. Both buttons lead to the home of that store. */
export function OrderError() {
  const dispatch = useAppDispatch();
  // useState keeps only the first value, so later changes of the running store are ignored and
  // both exits use the type the screen opened with.
  const [ecomType] = useState(useAppSelector(selectCurrentRunning) ?? ZOVEcomTypeEnum.STORE);
  const [errorCode] = useState(useAppSelector(selectConcludedOrder).error?.code);
  const { purchase } = useShownPurchase();
  const firstOrderId = purchase?.orders?.[0]?.id ?? '';

  const leave = useEcomNavigation(
    useCallback(() => void dispatch(resetToHomeScreen()), [dispatch]),
    ecomType,
  );
  const redo = useEcomNavigation(
    useCallback(() => void dispatch(redoPurchase(firstOrderId)), [dispatch, firstOrderId]),
    ecomType,
  );
  // Without this, the back button would return to the failed payment.
  useFocusEffect(
    useCallback(() => {
      // Returning true tells React Native that the press was handled, which stops the default back
      // navigation. The listener exists only while the screen has focus.
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        leave();
        return true;
      });
      return () => subscription.remove();
    }, [leave]),
  );

  return (
    <BaseOrderErrorScreen
      ecomType={ecomType}
      concludedOrder={purchase ?? {}}
      errorCode={errorCode}
      loading={useAppSelector(selectIsCartLoading)}
      onRedoPurchase={redo}
      onBackButtonPress={leave}
    />
  );
}

/*
 * Connects the shared Pix screen to the stores' state. The order's details are read once, when the
 * screen mounts, while expiry time and order id are followed live from the concluded order.
 * Failure, exit and validated payment each dispatch their own payment action.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/cart/selectors';
import { selectCurrentRunning } from '@/features/ecomCore/selectors';
import { orderFailure, orderReplace, pixValidated } from '@/features/payment/actions';
import { selectConcludedOrder, selectPaymentMethod } from '@/features/payment/selectors';

import { BasePixScreen } from './BasePixScreen';

/** What was ordered: cart and choice of payment are about to make room for the next purchase. */
function readOrder(state: RootState) {
  const { brand, customerId, id } = selectBasketGroup(state) ?? {};
  // The value is that of the first selected payment named Pix, not the cart's total: with a
  // voucher of 20 and Pix of 80 it is 80. Without a Pix payment it stays undefined.
  const payments = Object.values(selectPaymentMethod(state).selected);
  return {
    brand: brand ?? '',
    customerId: customerId ?? '',
    basketId: id ?? '',
    valueToBePaid: payments.find(({ data }) => data?.name === ZOVPaymentMethodTypeEnum.PIX)?.data?.value,
    ecomType: selectCurrentRunning(state) ?? ZOVEcomTypeEnum.STORE,
  };
}

/** The Pix payment of the stores. */
export function BasePixPaymentScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // The initializer runs only on the first render and reads the store directly instead of
  // subscribing, so emptying the cart later doesn't blank the order on screen.
  const [order] = useState(() => readOrder(store.getState()));
  const { data } = useAppSelector(selectConcludedOrder);
  return (
    <BasePixScreen
      {...order}
      paymentExpirationAtMillis={data?.paymentExpirationAtMillis}
      order1PId={data?.orders?.[0]?.id}
      onOrderError={(code) => dispatch(orderFailure({ code }))}
      onExitOrder={() => dispatch(orderReplace())}
      onPaymentValidated={() => dispatch(pixValidated())}
    />
  );
}

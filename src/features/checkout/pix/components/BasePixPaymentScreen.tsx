import { useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from 'redux';

import { ZOVBlockLoader } from '@/components/screen/ZOVBlockLoader';
import { BRAND } from '@/core/brand';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { orderFailure, orderReplace, paymentReset, pixValidated } from '@/features/checkout/payment/actions';
import { selectConcludedOrder, selectPaymentState } from '@/features/checkout/payment/selectors';

import { BasePixScreen } from './BasePixScreen';

/** Reads what was ordered: the next cart and its payment may have replaced it in the state. */
function readOrder({ getState, dispatch }: Store<RootState>) {
  const state = getState();
  // Right after the start of the app there is no cart yet.
  const { brand = BRAND, customerId = selectUser(state)?.id, id } = selectBasketGroup(state) ?? {};
  const { knownOrders, pixAmount, isOrderResumed } = selectPaymentState(state);
  return {
    brand: brand ?? '',
    customerId: customerId ?? '',
    basketId: knownOrders?.cartId ?? id ?? '',
    valueToBePaid: pixAmount ?? undefined,
    ecomType: selectCurrentRunning(state) ?? ZOVEcomTypeEnum.STORE,
    // The screen covers the app after each start until the order is paid: closing it must not cost the order.
    ...(isOrderResumed && {
      onClose() {
        dispatch(paymentReset());
        replaceToHome();
      },
    }),
  };
}

export function BasePixPaymentScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  const [order] = useState(() => readOrder(store));
  const { data } = useAppSelector(selectConcludedOrder);
  const isReplacing = useAppSelector((state) => selectPaymentState(state).isReplacingOrder);
  return (
    <>
      <BasePixScreen
        {...order}
        paymentExpirationAtMillis={data?.paymentExpirationAtMillis}
        order1PId={data?.orders?.[0]?.id}
        onOrderError={(code) => dispatch(orderFailure({ code }))}
        onExitOrder={() => dispatch(orderReplace())}
        onPaymentValidated={() => dispatch(pixValidated())}
      />
      <ZOVBlockLoader visible={isReplacing} />
    </>
  );
}

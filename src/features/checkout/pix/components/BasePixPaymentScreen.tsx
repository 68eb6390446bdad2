/*
 * Connects the Pix screen to the order that was just placed or resumed. What identifies the order
 * is read once on mounting, while the order's data, the replacing flag and the resumed flag are
 * followed live. Events of the Pix screen go back as payment actions: an error fails the order,
 * quitting replaces it, and a confirmation marks it as paid.
 */
import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';

import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { BRAND } from '@/environments/brand';
import { selectUser } from '@/features/account/customer/selectors';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { orderFailure, orderReplace, paymentReset, pixValidated } from '@/features/checkout/payment/actions';
import { selectConcludedOrder, selectPaymentState } from '@/features/checkout/payment/selectors';

import { BasePixScreen } from './BasePixScreen';

/** Reads what was ordered: the next cart and its payment may have replaced it in the state. */
function readOrder(state: RootState) {
  // Right after the start of the app there is no cart yet.
  const { brand = BRAND, customerId = selectUser(state)?.id, id } = selectBasketGroup(state) ?? {};
  const { knownOrders, pixAmount } = selectPaymentState(state);
  // The cart id of the known orders wins over the current basket group, which may already be the
  // next one. An amount of 0 becomes undefined, so the screen treats it as unknown.
  return {
    brand: brand ?? '',
    customerId: customerId ?? '',
    basketId: knownOrders?.cartId ?? id ?? '',
    valueToBePaid: pixAmount || undefined,
    ecomType: selectCurrentRunning(state) ?? ZOVEcomTypeEnum.STORE,
  };
}

export function BasePixPaymentScreen() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // The initializer runs on the first render only. A selector would follow the store and could
  // switch the screen to another basket midway.
  const [order] = useState(() => readOrder(store.getState()));
  // Read live, unlike the order: the expiration time and the order number stay undefined until
  // this data is there.
  const { data } = useAppSelector(selectConcludedOrder);
  const isReplacing = useAppSelector((state) => selectPaymentState(state).isReplacingOrder);
  const isResumed = useAppSelector((state) => selectPaymentState(state).isOrderResumed);
  // Passed only for a resumed order; otherwise BasePixScreen asks before giving up the purchase.
  // It is memoized because the screen's top bar and back handling are set up again whenever the
  // close function changes.
  const keepOrder = useCallback(() => {
    // The reset does not blank the order on this screen, which was copied on mounting.
    dispatch(paymentReset());
    replaceToHome();
  }, [dispatch]);
  return (
    <>
      <BasePixScreen
        {...order}
        // The screen covers what the customer wants to do instead: closing it must not cost the order.
        {...(isResumed && { onClose: keepOrder })}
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

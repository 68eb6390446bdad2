/*
 * Feeds the shared Pix screen with one snapshot of the order and turns its callbacks into scan
 * payment actions. A validated payment dispatches concludeOrder, giving up dispatches
 * restartOrder, and an error clears the order stage before the error screen is pushed. The restart
 * flag is read live, unlike the snapshot, so the blocking loader can appear over the code.
 */
import { useState } from 'react';
import { useStore } from 'react-redux';

import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { type OrderInProgressParams, pushToScanOrderError } from '@/core/navigation/scanAndGoStack';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { BasePixScreen } from '@/features/checkout/pix/components/BasePixScreen';

import { concludeOrder, restartOrder, setOrderStage } from '../actions';

/** Returns the remaining time to pay in milliseconds. */
const timeLeft = (expiresAt: number | undefined) => expiresAt && Math.max(1, expiresAt - Date.now());

/**
 * Brand comes from the current cart, then from the basket group, then falls back to an empty
 * string. The time left is computed at the moment of the call: an expiry 60000 ms ahead gives
 * 60000, one already past gives 1 rather than zero or a negative number, and a missing expiry
 * stays undefined.
 */
const readOrder = ({ scanCart, scanPayment }: RootState) => ({
  brand: scanCart.actual?.brand ?? scanCart.basketGroupInfo?.brand ?? '',
  customerId: scanCart.actual?.customerId ?? '',
  basketId: scanCart.basketGroupInfo?.id ?? '',
  valueToBePaid: scanCart.actual?.totalPricePromotion,
  order1PId: scanPayment.finishedOrder.baseId,
  paymentExpirationAtMillis: timeLeft(scanPayment.finishedOrder.paymentExpiresAt),
});

/** Shows the Pix code that the customer pays in the bank's app. */
function ScanPix({ route }: ScreenProps<OrderInProgressParams>) {
  const dispatch = useAppDispatch();
  const isRestarting = useAppSelector(({ scanPayment }) => scanPayment.isRestartingOrder);
  // The store itself is needed for a single read; useStore doesn't subscribe, so later cart
  // changes don't render this screen again.
  const store = useStore<RootState>();
  // Keeps the order's first values: when the customer gives it up, the slice already holds the next cart.
  const [order] = useState(() => readOrder(store.getState()));
  return (
    <>
      <BasePixScreen
        {...order}
        {...(route.params?.isReopened && { onClose: replaceToHome })}
        ecomType={ZOVEcomTypeEnum.SCANGO}
        onOrderError={(code) => {
          dispatch(setOrderStage(null));
          pushToScanOrderError(code);
        }}
        onExitOrder={() => dispatch(restartOrder())}
        onPaymentValidated={() => dispatch(concludeOrder())}
      />
      <ZOVBlockLoader visible={isRestarting} />
    </>
  );
}

export const ScanPixScreenConnected = withBaseScreen<OrderInProgressParams>(ScanPix);

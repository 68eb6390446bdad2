import { useState } from 'react';
import { useStore } from 'react-redux';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVBlockLoader } from '@/components/screen/ZOVBlockLoader';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { pushToScanOrderError } from '@/core/navigation/scanAndGoStack';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { BasePixScreen } from '@/features/checkout/pix/components/BasePixScreen';

import { concludeOrder, restartOrder, setOrderStage } from '../actions';

/** What is left of the time to pay. */
const timeLeft = (expiresAt: number | undefined) => expiresAt && Math.max(1, expiresAt - Date.now());

const readOrder = ({ scanCart, scanPayment }: RootState) => ({
  brand: scanCart.actual?.brand ?? scanCart.basketGroupInfo?.brand ?? '',
  customerId: scanCart.actual?.customerId ?? '',
  basketId: scanCart.basketGroupInfo?.id ?? '',
  valueToBePaid: scanCart.actual?.totalPricePromotion,
  order1PId: scanPayment.finishedOrder.baseId,
  paymentExpirationAtMillis: timeLeft(scanPayment.finishedOrder.paymentExpiresAt),
});

/** An order that is paid in the app of the customer's bank. */
function ScanPix() {
  const dispatch = useAppDispatch();
  const isRestarting = useAppSelector(({ scanPayment }) => scanPayment.isRestartingOrder);
  const store = useStore<RootState>();
  // The next cart, which comes while the order is given up, is none of this payment's business.
  const [order] = useState(() => readOrder(store.getState()));
  return (
    <>
      <BasePixScreen
        {...order}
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

export const ScanPixScreenConnected = withBaseScreen(ScanPix);

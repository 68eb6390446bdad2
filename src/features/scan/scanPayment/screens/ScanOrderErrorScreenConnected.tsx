/*
 * Connects the shared order error screen to the scan payment state. The failed order's number and
 * the restart flag come from the store, while the error code comes from the route and becomes an
 * empty string when absent. Leaving goes to the home screen without touching the order; buying
 * again dispatches restartOrder, and the screen shows its loading state while that flag is set.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import type { ScanOrderErrorParams } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { BaseOrderErrorScreen } from '@/features/checkout/orderConclusion/components/BaseOrderErrorScreen';

import { restartOrder } from '../actions';
import { selectScanPayment } from '../selectors';

/**
 * Calls replaceToHome without arguments, so nothing the button handler receives is passed on as a
 * navigation parameter.
 */
const leave = () => replaceToHome();

/** Shown when an order wasn't paid in time. */
function ScanOrderError({ route }: ScreenProps<ScanOrderErrorParams>) {
  const dispatch = useAppDispatch();
  const { finishedOrder, isRestartingOrder } = useAppSelector(selectScanPayment);
  return (
    <BaseOrderErrorScreen
      ecomType={ZOVEcomTypeEnum.SCANGO}
      errorCode={String(route.params?.errorCode ?? '')}
      concludedOrder={{ id: finishedOrder.baseId }}
      loading={isRestartingOrder}
      onBackButtonPress={leave}
      onRedoPurchase={() => dispatch(restartOrder())}
    />
  );
}

export const ScanOrderErrorScreenConnected = withBaseScreen<ScanOrderErrorParams>(ScanOrderError);

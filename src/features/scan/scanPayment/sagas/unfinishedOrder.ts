import { call, put, take } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { getCustomerId } from '@/core/http/token';
import {
  pushToQrValidation,
  pushToScanOrderDetail,
  pushToScanOrderSummary,
  pushToScanPix,
} from '@/core/navigation/scanAndGoStack';
import { type RootState, select } from '@/core/state';
import { sendCoffeeOrderFailed } from '@/features/scan/scanCart/actions';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { pendingOperations } from '@/platform/storage/pendingOperations';

import {
  checkPayment,
  FINISH_PAYMENT_FAILED,
  FINISH_PAYMENT_SUCCESS,
  orderResumed,
  OrderStage,
  PAYMENT_UNKNOWN,
  setOrderStage,
  type StoredOrder,
} from '../actions';
import { selectScanPayment } from '../selectors';
import { isVisitOver, showReceipt } from './conclusion';
import { openOrderIfPlaced } from './purchases';

/**
 * Holds the order in progress. Customers leave the app to pay in their bank's, and Android or iOS may close it
 * meanwhile.
 */
const orders = pendingOperations<StoredOrder>(ZOVStorageEnum.SCAN_UNFINISHED_ORDER, getCustomerId);
const CURRENT = 'current';

function toStoredOrder({ scanCart, scanStore, scanPayment }: RootState): StoredOrder {
  const { actual, basketGroupInfo, order, orderedCurrentCart, coffeeProductsId, coffeeOrder } = scanCart;
  const { hasCoffeeOrderFailed, isCoffeeOrderUnknown } = scanCart;
  const { storeInfo, extensionInfo, qrData, currentMode } = scanStore;
  const { finishedOrder, paymentOptionCode, sentOptionCodes, purchasesBefore, sentAt, stage, isPostponed } =
    scanPayment;
  return {
    scanCart: {
      actual,
      basketGroupInfo,
      order,
      orderedCurrentCart,
      coffeeProductsId,
      coffeeOrder,
      hasCoffeeOrderFailed,
      isCoffeeOrderUnknown,
    },
    scanStore: { storeInfo, extensionInfo, qrData, currentMode },
    scanPayment: { finishedOrder, paymentOptionCode, sentOptionCodes, purchasesBefore, sentAt, stage, isPostponed },
  };
}

/** Persists the order in progress, and a payment that seemed to have failed: it may still arrive. */
export function* saveOrder() {
  const state = yield* select((all) => all);
  const { stage, sentOptionCodes } = state.scanPayment;
  const isOpen = !!stage || sentOptionCodes.length > 0;
  yield* call(() => (isOpen ? orders.save(CURRENT, toStoredOrder(state)) : orders.remove(CURRENT)));
}

const isPaid = (stage: OrderStage | null) => stage === OrderStage.EXIT_CHECK || stage === OrderStage.RECEIPT;

/** Whether the order is paid, but may not have reached the coffee counter. */
const isCoffeeOrderMissing = ({ scanCart, scanStore, scanPayment }: StoredOrder) =>
  isPaid(scanPayment.stage) &&
  !!scanCart.orderedCurrentCart.Café?.length &&
  scanStore.currentMode !== ZOVScanGoModes.SCAN_GO &&
  !('data' in scanCart.coffeeOrder);

/** Waits for the outcome of the last order, and returns the type of the action that reports it. */
function* waitForOrderResult() {
  if (!(yield* select(({ scanPayment }) => scanPayment.isProcessingPayment))) yield* put(checkPayment());
  return (yield* take([FINISH_PAYMENT_SUCCESS, FINISH_PAYMENT_FAILED, PAYMENT_UNKNOWN])).type;
}

const screens = {
  [OrderStage.PIX]: pushToScanPix,
  [OrderStage.EXIT_CHECK]: pushToQrValidation,
  [OrderStage.RECEIPT]: pushToScanOrderDetail,
};

/** Runs when the app starts: continues where the customer was when it was closed. */
export function* resumeOrder() {
  const order = (yield* call(orders.restore)).get(CURRENT);
  if (!order) return;
  const { stage, sentAt, isPostponed } = order.scanPayment;
  const isCoffeeMissing = isCoffeeOrderMissing(order);
  const isOver = (!stage || isPaid(stage)) && isVisitOver(sentAt);
  if (isOver && !isCoffeeMissing) {
    yield* call(() => orders.remove(CURRENT));
    return;
  }
  yield* put(orderResumed(order));
  if (isCoffeeMissing && !order.scanCart.hasCoffeeOrderFailed) {
    yield* put(sendCoffeeOrderFailed(new Error('the app was closed before the response')));
  }
  if (!stage) {
    // The payment seemed to have failed, but may have arrived since.
    yield* openOrderIfPlaced();
    return;
  }
  if (isPostponed) return;
  if (isOver) yield* showReceipt(true);
  else if (stage !== OrderStage.SENT) yield* call(screens[stage], true);
  // On the home a customer would miss the message that the payment has failed.
  else if ((yield* waitForOrderResult()) !== FINISH_PAYMENT_SUCCESS) yield* call(pushToScanOrderSummary);
}

/**
 * Returns the function that opens the screen of an unfinished order, which the customer or a link may have closed;
 * undefined if the customer may start a new visit to the store.
 */
function findOrderScreen(state: RootState, storeId: unknown) {
  const { stage, sentAt } = state.scanPayment;
  const isSameVisit = String(storeId) === String(selectScanStoreId(state)) && !isVisitOver(sentAt);
  if (stage === OrderStage.PIX) return () => pushToScanPix();
  if (stage === OrderStage.EXIT_CHECK && isSameVisit) return () => pushToQrValidation(true);
  if (isPaid(stage) && state.scanCart.hasCoffeeOrderFailed) return showReceipt;
  return undefined;
}

/** Whether the customer has closed the check at the exit. A paid coffee that wasn't ordered would be lost with it. */
const selectIsExitCheckClosed = ({ scanCart, scanPayment: { stage, isPostponed } }: RootState) =>
  stage === OrderStage.EXIT_CHECK && isPostponed && !scanCart.hasCoffeeOrderFailed;

/** Resolves to whether the customer has left the store since the last purchase, and wants to buy more. */
const askForNewPurchase = () =>
  new Promise<boolean>((resolve) =>
    ZOVGlobalAlert.show({
      v4: true,
      title: 'scan-and-go:exit-check-closed:title',
      text: 'scan-and-go:exit-check-closed:text',
      onConfirmText: 'scan-and-go:exit-check-closed:new-purchase',
      onConfirm: () => resolve(true),
      onCancelText: 'scan-and-go:exit-check-closed:validate',
      onCancel: () => resolve(false),
    }),
  );

/** Whether a cart may be opened in the store: its products could be those of an order that may still be paid. */
export function* isLastOrderOver(storeId: unknown) {
  const openOrder = yield* select((state) => findOrderScreen(state, storeId));
  if (openOrder) {
    if ((yield* select(selectIsExitCheckClosed)) && (yield* call(askForNewPurchase))) return true;
    yield* call(openOrder);
    return false;
  }
  const { stage, sentAt } = yield* select(selectScanPayment);
  // A payment that seemed to have failed may have arrived.
  if (stage !== OrderStage.SENT) return isVisitOver(sentAt) || !(yield* openOrderIfPlaced());
  // An expired cart can't be paid any more, so the next one may be, even if the purchases can't be loaded.
  if (isVisitOver(sentAt)) yield* put(setOrderStage(null));
  else if ((yield* waitForOrderResult()) === PAYMENT_UNKNOWN) yield* call(pushToScanOrderSummary);
  return (yield* select(({ scanPayment }) => scanPayment.stage)) === null;
}

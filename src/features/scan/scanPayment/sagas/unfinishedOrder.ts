import { call, put } from 'typed-redux-saga';

import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { getCustomerId } from '@/core/http/token';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { pushToQrValidation, pushToScanOrderDetail, pushToScanPix } from '@/core/navigation/scanAndGoStack';
import { type RootState, select } from '@/core/state';
import { sendCoffeeOrderFailed } from '@/features/scan/scanCart/actions';
import { pendingOperations } from '@/platform/storage/pendingOperations';

import { type StoredOrder, orderResumed, OrderStage } from '../actions';
import { isVisitOver, showReceipt } from './conclusion';

/**
 * Holds the order in progress. Customers leave the app to pay in their bank's, and Android or iOS may close it
 * meanwhile.
 */
const orders = pendingOperations<StoredOrder>(ZOVStorageEnum.SCAN_UNFINISHED_ORDER, getCustomerId);
const CURRENT = 'current';

function toStoredOrder({ scanCart, scanStore, scanPayment }: RootState): StoredOrder {
  const { actual, basketGroupInfo, order, orderedCurrentCart, coffeeProductsId, coffeeOrder } = scanCart;
  const { storeInfo, extensionInfo, qrData, currentMode } = scanStore;
  const { finishedOrder, paymentOptionCode, sentOptionCode, purchasesBefore, sentAt, stage } = scanPayment;
  return {
    scanCart: { actual, basketGroupInfo, order, orderedCurrentCart, coffeeProductsId, coffeeOrder },
    scanStore: { storeInfo, extensionInfo, qrData, currentMode },
    scanPayment: { finishedOrder, paymentOptionCode, sentOptionCode, purchasesBefore, sentAt, stage },
  };
}

/** Persists the order in progress. */
export function* saveOrder() {
  const order = toStoredOrder(yield* select((state) => state));
  yield* call(() => (order.scanPayment.stage ? orders.save(CURRENT, order) : orders.remove(CURRENT)));
}

/** Whether the order is paid, but may not have reached the coffee counter. */
const isCoffeeOrderMissing = ({ scanCart, scanStore, scanPayment: { stage } }: StoredOrder) =>
  (stage === OrderStage.EXIT_CHECK || stage === OrderStage.RECEIPT) &&
  !!scanCart.orderedCurrentCart.Café?.length &&
  scanStore.currentMode !== ZOVScanGoModes.SCAN_GO &&
  !('data' in scanCart.coffeeOrder);

/**
 * Removes the order from the device, so that its screen doesn't come back at the next start: the customer may have left
 * the store. Until then the codes of the store and its exit still lead to it. A coffee that wasn't ordered is kept.
 */
export function* leaveExitCheck() {
  yield* call(replaceToHome);
  const isCoffeeMissing = isCoffeeOrderMissing(toStoredOrder(yield* select((state) => state)));
  if (!isCoffeeMissing) yield* call(() => orders.remove(CURRENT));
}

const screens = {
  [OrderStage.PIX]: () => pushToScanPix(true),
  [OrderStage.EXIT_CHECK]: () => pushToQrValidation(true),
  [OrderStage.RECEIPT]: pushToScanOrderDetail,
};

/** Opens the screen of the order in progress. Returns whether the order's response was still missing. */
export function* resumeOrder() {
  const order = (yield* call(orders.restore)).get(CURRENT);
  const stage = order?.scanPayment?.stage;
  if (!stage) return false;
  const isCoffeeMissing = isCoffeeOrderMissing(order);
  const isExitLate = stage === OrderStage.EXIT_CHECK && isVisitOver(order.scanPayment.sentAt);
  if (isExitLate && !isCoffeeMissing) {
    yield* call(() => orders.remove(CURRENT));
    return false;
  }
  yield* put(orderResumed(order));
  if (isCoffeeMissing) yield* put(sendCoffeeOrderFailed(new Error('the app was closed before the response')));
  if (stage === OrderStage.SENT) return true;
  if (isExitLate) yield* showReceipt();
  else yield* call(screens[stage]);
  return false;
}

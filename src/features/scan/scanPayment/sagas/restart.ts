import { call, delay, put } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVPaymentPixStatusEnum } from '@/core/enums/ZOVPaymentPixStatusEnum';
import { HttpError } from '@/core/http/HttpClient';
import { isRefused } from '@/core/http/refusal';
import { requireValue } from '@/core/http/requireValue';
import { SessionEnded } from '@/core/http/SessionEnded';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { select } from '@/core/state';
import { BRAND } from '@/environments/brand';
import { getCartSuccess, resetCoffeeOrder } from '@/features/scan/scanCart/actions';
import { currentCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { fillCart } from '@/features/scan/scanCart/sagas/fillCart';
import { ScanGoCartService } from '@/features/scan/scanCart/ScanGoCartService';
import { getMenuCoffee } from '@/features/scan/scanMenuCoffee/actions';
import { goToScanAndGo } from '@/features/scan/scanStore/entry/actions';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';

import { concludeOrder, OrderStage, resetPayment, restartOrderFailed, setOrderStage } from '../actions';
import { selectScanPayment } from '../selectors';
import { fetchPixStatus } from './purchases';

/** Keeps the button busy until the next screen has opened. */
const RESET_DELAY_MS = 1000;

const service = new ScanGoCartService();

function* createNewCart() {
  const storeId = requireValue(yield* select(selectScanStoreId), 'store');
  const { customerId, productList } = yield* currentCart();
  const group = yield* call([service, service.create], storeId);
  const id = requireValue(group.basketGroupId, 'basketGroupId');
  yield* put(getCartSuccess({ ...group, id, brand: BRAND, customerId }));
  // A customer who gives up a Pix payment has agreed to lose the products. After a failed payment they are kept.
  const isGivenUp = (yield* select(selectScanPayment)).stage === OrderStage.PIX;
  if (!isGivenUp) yield* fillCart(productList);
  yield* put(getMenuCoffee());
  yield* put(goToScanAndGo());
}

function* resetOrder() {
  yield* put(setOrderStage(null));
  yield* delay(RESET_DELAY_MS);
  yield* put(resetPayment());
  yield* put(resetCoffeeOrder());
}

/** Opens a new cart after a payment that has failed or was given up. */
export function* restartUnpaidOrder() {
  try {
    // The payment may have arrived although its message was lost; it can't be refunded.
    if ((yield* fetchPixStatus()) === ZOVPaymentPixStatusEnum.PAID) {
      ToastrService.show('pix-payment:payment-validated');
      // Ends the loading state of the screen below the receipt.
      yield* put(restartOrderFailed());
      yield* put(concludeOrder());
      return;
    }
    yield* createNewCart();
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    if (error instanceof HttpError && !isRefused(error)) {
      ToastrService.show('error:connection');
      yield* put(restartOrderFailed());
      // After a failed payment the customer can retry here. The Pix code covers the whole app: the next visit returns to it.
      if ((yield* select(selectScanPayment)).stage === OrderStage.PIX) yield* call(replaceToHome);
      return;
    }
    yield* call(replaceToHome);
    yield* resetOrder();
    throw error;
  }
  yield* resetOrder();
}

import { call, delay, put } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { BRAND } from '@/core/brand';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { demand } from '@/core/http/demand';
import { SessionEnded } from '@/core/http/SessionEnded';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import { pushToQrValidation, pushToScanOrderDetail } from '@/core/navigation/scanAndGoStack';
import { select } from '@/core/state';
import { getCartSuccess, resetCoffeeOrder, sendCoffeeOrder } from '@/features/scan/scanCart/actions';
import { BAG_ID } from '@/features/scan/scanCart/bag';
import { currentCart, marketplace, readCart } from '@/features/scan/scanCart/sagas/cartRequests';
import { ScanGoCartService } from '@/features/scan/scanCart/ScanGoCartService';
import { getMenuCoffee } from '@/features/scan/scanMenuCoffee/actions';
import { resetSecurityCode } from '@/features/scan/scanMyCards/actions';
import { storeHasPaymentValidation } from '@/features/scan/scanStore/actions';
import { goToScanAndGo } from '@/features/scan/scanStore/entry/actions';
import type { ScanAndGoProduct } from '@/models/ScanAndGoProduct';

import { OrderStage, resetPayment, setOrderStage, type validateQrCodePayment } from '../actions';

/** The screen that asked for the new cart stays busy until the next one has come. */
const RESTARTED_MS = 1000;

const service = new ScanGoCartService();

function* showReceipt() {
  yield* put(setOrderStage(OrderStage.RECEIPT));
  yield* call(pushToScanOrderDetail);
}

/** The order is paid: on to the coffee counter, and to the exit. */
export function* conclude() {
  const { Café: coffee = [] } = yield* select(({ scanCart }) => scanCart.orderedCurrentCart);
  const { currentMode, extensionInfo } = yield* select(({ scanStore }) => scanStore);
  yield* put(resetSecurityCode());
  if (coffee.length > 0 && currentMode !== ZOVScanGoModes.SCAN_GO) yield* put(sendCoffeeOrder());
  const isChecked = !!extensionInfo?.parameters?.hasPaymentValidation;
  yield* put(storeHasPaymentValidation(isChecked));
  // Without the code to compare with nobody could ever leave.
  if (isChecked && extensionInfo?.exitHash) {
    yield* put(setOrderStage(OrderStage.EXIT_CHECK));
    yield* call(pushToQrValidation);
  } else yield* showReceipt();
}

/** The code that hangs at the exit. */
export function* checkExitCode({ payload: { qrCodeContent } }: ReturnType<typeof validateQrCodePayment>) {
  const hash = yield* select(({ scanStore }) => scanStore.extensionInfo?.exitHash);
  if (hash && hash === qrCodeContent) {
    yield* showReceipt();
    return;
  }
  ZOVGlobalAlert.show({
    v4: true,
    title: 'scan-and-go:payment-qrcode-validation:alert:title',
    text: 'scan-and-go:payment-qrcode-validation:alert:text',
    onConfirmText: 'scan-and-go:payment-qrcode-validation:alert:confirmation',
  });
}

/** Nobody scans a full trolley twice. */
function* fillAgain(lines: readonly ScanAndGoProduct[]) {
  const { basketGroupId, productList } = yield* currentCart();
  if (productList.length > 0) return;
  try {
    for (const { id, quantity } of lines) {
      yield* call((): Promise<unknown> =>
        id === BAG_ID
          ? service.updateBagQuantity(basketGroupId, { quantity })
          : marketplace.addProduct(basketGroupId, { id, quantity }),
      );
    }
  } catch (error) {
    if (error instanceof SessionEnded) throw error;
    ToastrService.show('scan-and-go:payment:cart-incomplete');
  }
  yield* readCart();
}

/** The payment came to nothing: the same goods in a new cart. */
export function* startAgain() {
  try {
    const storeId = demand(yield* select(({ scanStore }) => scanStore.storeInfo.storeId), 'store');
    const { customerId, productList } = yield* currentCart();
    const group = yield* call([service, service.create], storeId);
    const id = demand(group.basketGroupId, 'basketGroupId');
    yield* put(getCartSuccess({ ...group, id, brand: BRAND, customerId }));
    yield* fillAgain(productList);
    yield* put(getMenuCoffee());
    yield* put(goToScanAndGo());
  } catch (error) {
    if (!(error instanceof SessionEnded)) yield* call(replaceToHome);
    throw error;
  } finally {
    yield* put(setOrderStage(null));
    yield* delay(RESTARTED_MS);
    yield* put(resetPayment());
    yield* put(resetCoffeeOrder());
  }
}

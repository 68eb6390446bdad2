import { call, put } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { requireValue } from '@/core/http/requireValue';
import { pushToQrValidation, pushToScanOrderDetail, pushToScanPix } from '@/core/navigation/scanAndGoStack';
import { select } from '@/core/state';
import { sendCoffeeOrder, sendCoffeeOrderFailed } from '@/features/scan/scanCart/actions';
import { selectHasCoffee } from '@/features/scan/scanCart/selectors';
import { resetSecurityCode } from '@/features/scan/scanMyCards/actions';
import { storeHasPaymentValidation } from '@/features/scan/scanStore/actions';
import { selectExtensionInfo, selectScanStore } from '@/features/scan/scanStore/selectors';
import { dayjs } from '@/utils/dayjs';

import { concludeOrder, finishPaymentSuccess, OrderStage, setOrderStage, type validateQrCodePayment } from '../actions';
import { paymentMethods, type ScanPaymentMethod } from '../paymentMethods';
import { selectScanPayment } from '../selectors';

const VISIT_MS = 3_600_000;

/** Whether the order was sent so long ago that its customer has left the store, and its cart has expired. */
export const isVisitOver = (sentAt = 0) => Date.now() > sentAt + VISIT_MS;

interface PlacedOrder {
  readonly id?: string | number | null;
  readonly baseId?: string | number | null;
  readonly soldDate?: string | null;
  readonly paymentExpirationAtMillis?: number | null;
}

/** Stores the placed order. A card has already paid it; Pix is paid on the next screen. */
export function* handlePlacedOrder({ id, baseId, soldDate, ...others }: PlacedOrder, method: ScanPaymentMethod) {
  const sold = dayjs(soldDate ?? undefined);
  const expiresInMs = others.paymentExpirationAtMillis;
  yield* put(
    finishPaymentSuccess({
      ...others,
      ...(expiresInMs && { paymentExpiresAt: Date.now() + expiresInMs }),
      id: requireValue(id ?? baseId, 'id'),
      baseId: requireValue(baseId ?? id, 'baseId'),
      soldDate: sold.format('DD/MM/YYYY'),
      soldTime: sold.format('HH:mm'),
    }),
  );
  if (paymentMethods[method].isPaidLater) {
    yield* put(setOrderStage(OrderStage.PIX));
    yield* call(pushToScanPix);
  } else yield* put(concludeOrder());
}

/** `isReopened`: the customer may no longer be in the store. */
export function* showReceipt(isReopened = false) {
  yield* put(setOrderStage(OrderStage.RECEIPT));
  yield* call(pushToScanOrderDetail, isReopened);
}

/**
 * Sends the coffee order, then opens the check at the exit or the receipt. The customer may have left the store before
 * the app learns of the payment: then a notice there asks before the coffee is ordered.
 */
export function* conclude() {
  const hasCoffee = yield* select(selectHasCoffee);
  const { currentMode, extensionInfo } = yield* select(selectScanStore);
  const { sentAt, isResumed, stage } = yield* select(selectScanPayment);
  const isLate = isVisitOver(sentAt);
  const isReopened = isResumed || isLate;
  yield* put(resetSecurityCode());
  if (hasCoffee && currentMode !== ZOVScanGoModes.SCAN_GO) {
    yield* put(isReopened ? sendCoffeeOrderFailed() : sendCoffeeOrder());
  }
  const isChecked = !!extensionInfo?.parameters?.hasPaymentValidation;
  yield* put(storeHasPaymentValidation(isChecked));
  // Without the store's code to compare with, no customer could pass the check.
  if (isChecked && extensionInfo?.exitHash && !isLate) {
    yield* put(setOrderStage(OrderStage.EXIT_CHECK));
    // A Pix payment is made in the bank's app, from which a customer may return after leaving the store.
    yield* call(pushToQrValidation, isReopened || stage === OrderStage.PIX);
  } else yield* showReceipt(isReopened);
}

/** Checks the QR code at the exit. */
export function* checkExitCode({ payload: { qrCodeContent } }: ReturnType<typeof validateQrCodePayment>) {
  const hash = (yield* select(selectExtensionInfo))?.exitHash;
  if (hash && String(hash) === qrCodeContent) {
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

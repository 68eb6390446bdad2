import { call, put } from 'typed-redux-saga';

import { ToastrService } from '@/components/popups/ToastrService';
import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import {
  pushToAlcoholicQrCodeValidation,
  pushToBagSelection,
  pushToOrderTypeSelection,
} from '@/core/navigation/scanAndGoStack';
import { select } from '@/core/state';
import type { ScanAndGoProduct } from '@/models/ScanAndGoProduct';

import {
  type checkAlcoholicBeverages,
  type SentBasket,
  setAlcoholicBeverageFlag,
  setHasAlcoholicBeverage,
  type validateAlcoholicQrCode,
  validateAlcoholicQrCodeFailed,
  validateAlcoholicQrCodeSuccess,
} from '../actions';
import { selectIsValidatingAlcohol } from '../selectors';
import { currentCart } from './cartRequests';

const hasAlcohol = (cart: SentBasket | null | undefined) =>
  (cart?.productList ?? []).some((line) => (line as Partial<ScanAndGoProduct>).alcoholic);

/** Warns once in each visit. */
function* noteAlcohol(cart: SentBasket | null | undefined) {
  const isAlcoholic = hasAlcohol(cart);
  const { hasShownAlcoholicBeverageAlert: isWarned } = yield* select(({ scanCart }) => scanCart);
  yield* put(setHasAlcoholicBeverage(isAlcoholic));
  if (!isAlcoholic) return false;
  yield* put(setAlcoholicBeverageFlag(true));
  const isValidating = yield* select(selectIsValidatingAlcohol);
  if (isValidating && !isWarned) {
    ZOVGlobalAlert.show({
      v4: true,
      title: 'common:attention-2',
      text: 'alcoholic:beverage:alert:message',
      onConfirmText: 'common:got-it',
    });
  }
  return isValidating;
}

export function* checkAlcohol({ payload }: ReturnType<typeof checkAlcoholicBeverages>) {
  yield* noteAlcohol(payload.cart);
}

/** The code that an employee shows. */
export function* checkAlcoholCode({ payload }: ReturnType<typeof validateAlcoholicQrCode>) {
  const hash = yield* select(({ scanStore }) => scanStore.extensionInfo?.alcoholicBeverageHash);
  if (hash && payload.id === hash) {
    yield* put(validateAlcoholicQrCodeSuccess());
    yield* call(pushToBagSelection);
    return;
  }
  yield* put(validateAlcoholicQrCodeFailed());
  ZOVGlobalAlert.show({
    v4: true,
    title: 'scan-and-go:alcoholic-qrcode-validation:invalid-qr:alert:title',
    text: 'scan-and-go:alcoholic-qrcode-validation:invalid-qr:alert:text',
    onConfirmText: 'scan-and-go:alcoholic-qrcode-validation:invalid-data:alert:confirm',
  });
}

/** From the cart to the first thing that the payment asks. */
export function* goOnToCheckout() {
  try {
    const needsValidation = yield* noteAlcohol(yield* currentCart());
    const { Café: coffee = [] } = yield* select(({ scanCart }) => scanCart.orderedCurrentCart);
    if (coffee.length > 0) yield* call(pushToOrderTypeSelection);
    else yield* call(needsValidation ? pushToAlcoholicQrCodeValidation : pushToBagSelection);
  } catch (error) {
    ToastrService.show('scan-and-go:default-failed:text');
    throw error;
  }
}

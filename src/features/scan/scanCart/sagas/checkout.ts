/*
 * Decides what stands between the cart and payment: approval of alcohol, the order type for
 * coffee, and the choice of bags. The alcohol check runs whenever a cart is stored and again on
 * the way to checkout, where its result picks the next screen. A valid employee code then leads on
 * to the bags.
 */
import { call, put, take } from 'typed-redux-saga';

import { ZOVGlobalAlert } from '@/components/popups/ZOVGlobalAlert';
import { ToastrService } from '@/core/app/ToastrService';
import { ZOVScanGoMenuMessages } from '@/core/enums/ZOVScanGoMenuMessages';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import type { ScanAndGoProduct } from '@/core/models/ScanAndGoProduct';
import {
  pushToAlcoholicQrCodeValidation,
  pushToBagSelection,
  pushToOrderTypeSelection,
} from '@/core/navigation/scanAndGoStack';
import { select } from '@/core/state';
import { FINISHED_FETCH_MENU_COFFEE, getMenuCoffee } from '@/features/scan/scanMenuCoffee/actions';
import { selectExtensionInfo, selectScanStore } from '@/features/scan/scanStore/selectors';

import {
  type checkAlcoholicBeverages,
  type SentBasket,
  setAlcoholicBeverageFlag,
  setHasAlcoholicBeverage,
  type validateAlcoholicQrCode,
  validateAlcoholicQrCodeFailed,
  validateAlcoholicQrCodeSuccess,
} from '../actions';
import { selectHasCoffee, selectIsValidatingAlcohol, selectScanCartState } from '../selectors';
import { currentCart } from './cartRequests';

/**
 * A missing cart or product list counts as free of alcohol.
 */
const hasAlcohol = (cart: SentBasket | null | undefined) =>
  (cart?.productList ?? []).some((line) => (line as Partial<ScanAndGoProduct>).alcoholic);

/** Warns the customer about alcoholic beverages once per visit. Returns whether an employee must approve them. */
function* updateAlcoholWarning(cart: SentBasket | null | undefined) {
  const isAlcoholic = hasAlcohol(cart);
  // Read before the actions below change the state, so that this run's own flag can't suppress its
  // alert.
  const { hasShownAlcoholicBeverageAlert: isWarned } = yield* select(selectScanCartState);
  // Dispatched before the early return, so that false is also stored once the last alcoholic
  // product has left the cart.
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
  yield* updateAlcoholWarning(payload.cart);
}

/** Checks the code that an employee shows. */
export function* checkAlcoholCode({ payload }: ReturnType<typeof validateAlcoholicQrCode>) {
  // Without a hash from the store no code is accepted. Both sides are compared as text, so the
  // number 123 matches '123'.
  const hash = (yield* select(selectExtensionInfo))?.alcoholicBeverageHash;
  if (hash && String(payload.id) === String(hash)) {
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

/**
 * Reloads a coffee menu that failed to load. Without it the coffee counter's products can't be told from others, and
 * would be paid but never made.
 */
function* ensureCoffeeMenu() {
  // Reloads under two conditions: the mode isn't SCAN_GO, and there is no virtual menu while the
  // error text is NOT_IMPLEMENTED. In other cases checkout goes on at once, without a request.
  const { currentMode, hasVirtualMenu, errorText } = yield* select(selectScanStore);
  const hasFailed = !hasVirtualMenu && errorText === ZOVScanGoMenuMessages.NOT_IMPLEMENTED;
  if (currentMode === ZOVScanGoModes.SCAN_GO || !hasFailed) return;
  yield* put(getMenuCoffee());
  yield* take(FINISHED_FETCH_MENU_COFFEE);
}

/** Opens the first question before payment. */
export function* proceedToCheckout() {
  try {
    // Must come before selectHasCoffee is read, which otherwise might miss the coffee in the cart
    // and skip the order type.
    yield* ensureCoffeeMenu();
    const needsValidation = yield* updateAlcoholWarning(yield* currentCart());
    // Coffee takes precedence: a cart with both coffee and alcohol opens the order type first,
    // whatever needsValidation says.
    if (yield* select(selectHasCoffee)) yield* call(pushToOrderTypeSelection);
    else yield* call(needsValidation ? pushToAlcoholicQrCodeValidation : pushToBagSelection);
  } catch (error) {
    ToastrService.show('scan-and-go:default-failed:text');
    // Thrown again after the toast, so that the caller also learns that checkout didn't open.
    throw error;
  }
}

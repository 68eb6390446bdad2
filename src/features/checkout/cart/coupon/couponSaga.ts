/*
 * Applies and removes discount coupons and puts the cart from each response into the state. Both
 * flows ask the service that fits the current shop, update cart and showcase, and then end the
 * loading state, which a failure must end as well. Each sync also tries the coupon from the app
 * settings, through the same action that a customer's press uses.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';

import type { TextKey } from '@/core/getText';
import { refusalOf } from '@/core/http/refusal';
import { guarded } from '@/core/saga';
import { type RootState, select } from '@/core/state';

import { replaceCart, SYNC } from '../actions';
import { CartService } from '../CartService';
import { OldDepartmentCartService } from '../OldDepartmentCartService';
import { groupFrom } from '../sagas/groupFrom';
import { withFailureToast } from '../sagas/withFailureToast';
import { selectBasketGroup } from '../selectors';
import { inShop } from '../shop';
import { updateShowCase } from '../showCase/actions';
import {
  APPLY_DISCOUNT_COUPON,
  applyDiscountCoupon,
  applyDiscountCouponComplete,
  REMOVE_DISCOUNT_COUPON,
  type removeDiscountCoupon,
  removeDiscountCouponComplete,
} from './actions';

const service = new CartService();
const departmentService = new OldDepartmentCartService();

const texts: Readonly<Record<string, TextKey | undefined>> = {
  'coupon.already.in.use': 'coupon:error:in-use',
  'coupon.not.found': 'coupon:error:unavailable',
};
/**
 * Picks the error text by the refusal's code: `coupon.not.found` gives `coupon:error:unavailable`,
 * while an unlisted or absent code gives `otherwise`.
 */
const textOf = (error: unknown, otherwise: TextKey) => texts[refusalOf(error).error ?? ''] ?? otherwise;

type Apply = ReturnType<typeof applyDiscountCoupon>;
type Remove = ReturnType<typeof removeDiscountCoupon>;

/**
 * Both updates come from the same converted response, so cart and showcase belong to the same
 * state of the basket.
 */
function* applyCart(answer: object | null | undefined) {
  const group = groupFrom(answer);
  yield* put(replaceCart(group));
  yield* put(updateShowCase(group.showcase));
}

function* applyCoupon({ payload: { basketId, couponName, onSuccess } }: Apply) {
  // Building the two calls sends nothing yet; `inShop` receives both and runs the one for the
  // current shop.
  const answer = yield* inShop(
    call([service, service.applyDiscountCoupon], basketId, couponName),
    call([departmentService, departmentService.applyDiscountCoupon], basketId, couponName),
  );
  yield* applyCart(answer);
  // Called once the new cart has been put, so the caller's callback already finds the coupon's
  // effect in the state.
  onSuccess?.();
  yield* put(applyDiscountCouponComplete());
}

function* showApplyFailed(error: unknown, { payload }: Apply) {
  payload.onFail?.(textOf(error, 'coupon:error:general-add'));
  // Ends the loading state after a failure too. Otherwise `isLoading` would stay true and
  // `applyAppCoupon` would skip each later sync.
  yield* put(applyDiscountCouponComplete());
}

function* removeCoupon({ payload: { basketId, couponName } }: Remove) {
  const answer = yield* inShop(
    call([service, service.removeDiscountCoupon], basketId, couponName),
    call([departmentService, departmentService.removeDiscountCoupon], basketId, couponName),
  );
  yield* applyCart(answer);
  yield* put(removeDiscountCouponComplete());
}

function* showRemoveFailed(error: unknown, { payload }: Remove) {
  payload.onFail?.(textOf(error, 'coupon:error:general-remove'));
  yield* put(removeDiscountCouponComplete());
}

declare module '@/core/appSettings/types' {
  interface AppSettings {
    readonly cupom_desconto_app?: string;
  }
}

const selectAppCoupon = ({ appSettings }: RootState) => appSettings.settings?.cupom_desconto_app;

/** Applies the coupon that every customer of the app gets. */
function* applyAppCoupon() {
  const couponName = yield* select(selectAppCoupon);
  // Takes the first basket that has a `storeId`; baskets without one are passed over.
  const basket = (yield* select(selectBasketGroup))?.baskets.find(({ storeId }) => storeId);
  const isBusy = yield* select(({ coupon }) => coupon.isLoading);
  // An empty basket gets no coupon, and a running coupon request is not joined by a second one.
  if (isBusy || !couponName || !basket?.productList?.length) return;
  // Without this check each sync would request a coupon that the basket already has.
  if (basket.coupons?.some(({ cuponName }) => cuponName === couponName)) return;
  // Goes through the store so that the reducer sets `isLoading`. Without `onFail`, a refusal shows
  // no coupon text.
  yield* put(applyDiscountCoupon({ basketId: basket.id, couponName }));
}

export function* couponSaga() {
  // One at a time: a second press of the same button would be refused.
  yield* takeLeading(APPLY_DISCOUNT_COUPON, withFailureToast(applyCoupon, showApplyFailed));
  yield* takeLeading(REMOVE_DISCOUNT_COUPON, withFailureToast(removeCoupon, showRemoveFailed));
  // A newer sync cancels an unfinished check, so the decision rests on the latest cart.
  yield* takeLatest(SYNC, guarded(applyAppCoupon));
}

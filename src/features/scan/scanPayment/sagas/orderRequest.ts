/*
 * Gathers the store, the cart and the chosen payment method into one object, without sending it.
 */
import { requireValue } from '@/core/http/requireValue';
import type { TypedCard } from '@/core/navigation/scanAndGoStack';
import type { RootState } from '@/core/state';

import { paymentMethods } from '../paymentMethods';

/** Builds the order's request. The billing address is that of the store, since nothing is delivered. */
export function buildOrder(state: RootState, typed: TypedCard['attributes'] | undefined) {
  const { storeId, addressId, day, barrelRegionId, freightId } = state.scanStore.storeInfo;
  // A missing cart or method throws. The pay saga calls this before it marks the order as sent, so
  // such an error counts as nothing ordered.
  const { basketGroupId, totalPricePromotion } = requireValue(state.scanCart.actual, 'cart');
  const way = paymentMethods[requireValue(state.scanPayment.paymentOptionCode, 'payment')];
  // In the payment entry the method's own fields come first, so they can't override sequence or
  // value.
  return {
    storeId,
    basketId: basketGroupId,
    billingAddressId: addressId,
    invoiceAddressId: addressId,
    dayChosen: day,
    barrelRegionChosenId: barrelRegionId,
    freightValueId: freightId,
    isConfort: false,
    paymentFormList: [{ ...way.form(state, typed), sequence: 1, value: totalPricePromotion }],
  };
}

/*
 * Turns the checkout state into the request that places the order, without sending or changing
 * anything. The selected payments are joined to their options and amounts, ranked, and written out
 * as payment forms only after their sum matches the cart's total. Departments and the other shops
 * share the basic order but differ at the end: the former add a delivery slot, the latter a list
 * of installments per basket. A missing cart, a payment without its option or a differing total
 * throws instead.
 */
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { checkIsDepartment } from '@/core/shop/checkIsDepartment';
import { selectCurrentRunning } from '@/core/shop/selectors';
import type { RootState } from '@/core/state';
import { selectAddress } from '@/features/checkout/address/selectors';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { selectSchedule } from '@/features/checkout/schedule/selectors';

import type { InstallmentOption } from '../amounts/installments';
import { centsOf, paidAmounts } from '../amounts/paidAmounts';
import type { OrderRequest } from '../LegacyPaymentService';
import type { PaymentOption } from '../methods/PaymentOption';
import type { SelectedPayment } from '../methods/SelectedPayment';
import { selectPaymentMethod } from '../selectors';

const { CREDIT_CARD, FOOD_CARD, NUR_VOUCHER, SAFE_CARD } = ZOVPaymentMethodTypeEnum;

/**
 * `cardType` wins over `type`, so a SAFE_CARD payment whose `cardType` is CREDIT_CARD ranks 0,
 * like a newly entered credit card.
 */
const kindOf = ({ cardType, type }: SelectedPayment) => cardType ?? type;
/** The back-end expects credit cards first, then food cards. */
const rankOf = (payment: SelectedPayment) =>
  kindOf(payment) === CREDIT_CARD ? 0 : kindOf(payment) === FOOD_CARD ? 1 : 2;

/** Returns a card's fields under the back-end's names. A saved card needs only its security code. */
function attributesOf({ type, attributes = {} }: SelectedPayment, { attributesTranslation }: PaymentOption) {
  const codes = type === SAFE_CARD ? { cvc: attributesTranslation.cvc } : attributesTranslation;
  // With `{ cvc: 'c1' }` as codes and '123' entered, this gives `[{ code: 'c1', value: '123' }]`.
  // A field that wasn't entered stays in the list with an undefined value.
  return Object.entries(codes).map(([field, code]) => ({ code, value: attributes[field as keyof typeof codes] }));
}

/** Thrown if the payments don't add up to the cart's total: the customer was shown another amount. */
export class AmountChanged extends Error {
  constructor() {
    super('the payments are not what the cart costs');
  }
}

/** Builds the request that orders the cart. */
export function buildOrderRequest(state: RootState): OrderRequest {
  const group = selectBasketGroup(state);
  if (!group) throw new Error('no cart to order');
  const addressId = selectAddress(state)?.id;
  const { options, selected } = selectPaymentMethod(state);
  const installments = state.payment.installment.selected;
  const isDepartment = checkIsDepartment(selectCurrentRunning(state));

  const amounts = paidAmounts(selected);
  // Amounts are joined by key before sorting, as the sorted list no longer has the keys. The sort
  // is stable: payments of equal rank keep their order.
  const payments = Object.entries(selected)
    .map(([key, payment]) => {
      const option = options[payment.data?.paymentOptionCode ?? ''];
      if (!option) throw new Error('the chosen payment is not offered');
      return { payment, option, value: amounts[key] };
    })
    .toSorted((one, other) => rankOf(one.payment) - rankOf(other.payment));
  const paid = Object.values(amounts).reduce((sum, amount) => sum + amount, 0);
  // Compared in cents because sums of fractions are inexact: 0.1 + 0.2 isn't 0.3. The saga answers
  // this error by updating the total.
  if (centsOf(paid) !== centsOf(group.totalPricePromotion)) throw new AmountChanged();

  const paymentFormList = payments.map(({ payment, option, value }, i) => {
    const { tokenId, saveCard } = payment.data ?? {};
    // `sequence` follows the ranking: a food card selected before a credit card still gets 2.
    // Departments look up installments by the group's id, the other shops by each basket's id.
    return {
      id: option.id,
      sequence: i + 1,
      value,
      saveCard,
      ...(isDepartment && option.creditCard && { installmentOptionId: installments.get(group.id) }),
      ...(tokenId === NUR_VOUCHER
        ? { attributes: [{ code: 'nurVoucher', value: true }] }
        : { tokenId, attributes: attributesOf(payment, option) }),
    };
  });
  const order = {
    storeId: group.storeId,
    basketId: group.id,
    billingAddressId: addressId,
    invoiceAddressId: addressId,
    isConfort: false,
    paymentFormList,
  };
  if (isDepartment) {
    const { day, hour } = selectSchedule(state);
    // Only the wine store has campaigns.
    const checkoutCampaigns =
      selectCurrentRunning(state) === ZOVEcomTypeEnum.ADEGA ? state.stamps.checkoutCampaigns : [];
    return {
      ...order,
      dayChosen: day,
      freightValueId: hour.id,
      barrelRegionChosenId: hour.barrelRegionId,
      ...(checkoutCampaigns.length > 0 && { checkoutCampaigns }),
    };
  }
  // The state may still hold installments of a card that was selected before.
  const hasCreditCard = payments.some(({ option }) => option.creditCard);
  // With baskets 1 and 2 and a choice only for 1, the list has one entry, for basket 1.
  const installmentOptions = group.baskets.flatMap(({ id }): { basketId: number; id: InstallmentOption['id'] }[] => {
    const chosen = hasCreditCard ? installments.get(id) : undefined;
    return chosen === undefined ? [] : [{ basketId: id, id: chosen }];
  });
  return { ...order, installmentOptions };
}

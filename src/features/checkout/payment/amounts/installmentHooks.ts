/*
 * Reads the installments of the payment state for the screens and turns them into text. Choices
 * and options are both looked up by basket id, and the summary joins the two to describe what was
 * selected. The delivery names come from the cart instead.
 */
import { getText } from '@/core/getText';
import { usePaymentVersions } from '@/core/shop/usePaymentVersions';
import { type RootState, useAppSelector } from '@/core/state';
import { selectBasketsWithProducts } from '@/features/checkout/cart/selectors';
import { Money } from '@/utils/Money';

import type { BasketInstallments, InstallmentOption } from './installments';

type BasketId = BasketInstallments['basketId'];

/** Whether new amounts or installments are being loaded. */
export const selectIsSplitFetching = ({ payment }: RootState) =>
  payment.isProcessingOffer || payment.isSummarizingPaymentMethodsValues || payment.isFetchingInstallmentOptions;
export const useIsSplitFetching = () => useAppSelector(selectIsSplitFetching);

/**
 * Gives undefined if nothing was chosen for the basket and null if the single payment was.
 */
export const useInstallment = ({ basketId }: { readonly basketId: BasketId | undefined }) => ({
  selectedByBasketId: useAppSelector(({ payment }) =>
    basketId === undefined ? undefined : payment.installment.selected.get(basketId),
  ),
});

/** "3x de R$ 20,00 s/juros" */
export const installmentText = ({ interestRate, quantity, firstInstallment }: InstallmentOption) =>
  getText(
    interestRate === 0 ? 'payment:installment-options:interest-free' : 'payment:installment-options:with-interest',
    {
      quantity: String(quantity),
      firstInstallment: Money.reais(firstInstallment),
    },
  );

interface Keys {
  readonly basketGroupId?: BasketId | undefined;
  readonly basketId?: BasketId | undefined;
}

/** Returns the text of the selected installments, for the cart or for one of its baskets. */
export function useInstallmentSummary({ basketGroupId, basketId }: Keys) {
  // The legacy version has one choice for the whole cart, stored under the group's id; otherwise
  // each basket has its own.
  const key = usePaymentVersions().isLegacy ? basketGroupId : basketId;
  const { selectedByBasketId } = useInstallment({ basketId: key });
  const { installments } = useAppSelector(({ payment }) => payment.installment);
  // Stays undefined if nothing is selected: the single payment's id is null, which does not equal
  // undefined.
  const option = installments
    .find((one) => one.basketId === key)
    ?.installmentOptions.find(({ id }) => id === selectedByBasketId);
  return { installmentData: option && installmentText(option) };
}

/** Splits each basket's description, such as "Entrega 1 - Ruvena", into delivery and seller. */
export function useSplitDescription() {
  const baskets = useAppSelector(selectBasketsWithProducts);
  return {
    basketsWithDescriptions: baskets.map((basket) => {
      // Without the separator, the whole text becomes the delivery and the seller is undefined.
      const [deliveryOrder, deliverySeller] = (basket.description ?? '').split(' - ');
      // Copies into a new object, as the basket belongs to the store.
      return Object.assign({}, basket, { deliveryOrder, deliverySeller });
    }),
  };
}

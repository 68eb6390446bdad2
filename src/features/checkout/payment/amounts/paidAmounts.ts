import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';

import type { SelectedPayments } from '../methods/SelectedPayment';

export const centsOf = (amount: number | null | undefined) => Math.round((amount ?? 0) * 100);

/**
 * Amounts that the selected payments cover, in reais and whole cents. Two cards may share an odd total down to half a
 * cent: the credit card then pays what the other one leaves, as its installments do.
 */
export function paidAmounts(selected: SelectedPayments): Readonly<Record<string, number>> {
  const entries = Object.entries(selected);
  // Rounds the sum only once, so that the parts add up to it.
  const total = centsOf(entries.reduce((sum, [, { data }]) => sum + (data?.value ?? 0), 0));
  const cents = Object.fromEntries(entries.map(([key, { data }]) => [key, centsOf(data?.value)]));
  const rest = total - Object.values(cents).reduce((sum, amount) => sum + amount, 0);
  const last = entries.find(([, { cardType }]) => cardType === ZOVPaymentMethodTypeEnum.CREDIT_CARD) ?? entries.at(-1);
  if (last) cents[last[0]]! += rest;
  return Object.fromEntries(Object.entries(cents).map(([key, amount]) => [key, amount / 100]));
}

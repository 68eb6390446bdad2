/*
 * Turns the selected payments into the text parameters of a purchase report: installments, card
 * flags, payment types and the issuer of a bill. The payment codes are read once and each list is
 * made from them, in the order of the selection. Installments are a single number for the whole
 * purchase, taken from the most important basket, and count only if one of the payments is a
 * credit card.
 */
import { ZOVCreationTypeEnum } from '@/core/enums/ZOVCreationTypeEnum';
import { ZOVEbitCardFlagEnum } from '@/core/enums/ZOVEbitCardFlagEnum';
import { ZOVEbitPaymentTypeEnum } from '@/core/enums/ZOVEbitPaymentTypeEnum';
import { ZOVPaymentCardEnum } from '@/core/enums/ZOVPaymentCardEnum';
import { ZOVPaymentCodeEnum } from '@/core/enums/ZOVPaymentCodeEnum';
import type { RootState } from '@/core/state';
import { selectOpenCart } from '@/features/checkout/cart/selectors';
import type { PaymentOptions } from '@/features/checkout/payment/methods/PaymentOption';
import { selectPaymentMethod, selectPaymentState } from '@/features/checkout/payment/selectors';

import { SEPARATOR } from './separator';

const { AMEX, VISA, DINERS, MASTERCARD } = ZOVPaymentCardEnum;
const { Boleto, PIX, valeCompras } = ZOVPaymentCodeEnum;
const { CHECKOUT, DEPARTMENT_CHECKOUT, CHECKOUT_NAL, CHECKOUT_CD_NAL, MARKETPLACE } = ZOVCreationTypeEnum;

/** Empty for payments that aren't cards. */
const flags: Readonly<Record<string, string | undefined>> = {
  [AMEX.code]: ZOVEbitCardFlagEnum.Amex,
  [VISA.code]: ZOVEbitCardFlagEnum.Visa,
  [DINERS.code]: ZOVEbitCardFlagEnum.Diners,
  [MASTERCARD.code]: ZOVEbitCardFlagEnum.Mastercard,
  [PIX]: '',
  [Boleto]: '',
  [valeCompras]: '',
};

/**
 * Pix and the bill are recognized by their code alone, before the options are consulted. `nurCard`
 * is tested before `creditCard`, so an option with both counts as the former. A code without an
 * option ends up as OTHERS.
 */
function typeOf(code: string, options: PaymentOptions) {
  if (code === PIX) return ZOVEbitPaymentTypeEnum.PIX;
  if (code === Boleto) return ZOVEbitPaymentTypeEnum.INVOICE;
  const option = options[code];
  if (option?.nurCard) return ZOVEbitPaymentTypeEnum.NUR_CARD;
  return option?.creditCard ? ZOVEbitPaymentTypeEnum.CREDIT_CARD : ZOVEbitPaymentTypeEnum.OTHERS;
}

/** Types of the baskets whose installments are reported, most important first. */
const ranks = [[CHECKOUT, DEPARTMENT_CHECKOUT], [CHECKOUT_NAL, CHECKOUT_CD_NAL], [MARKETPLACE]] as const;

function countInstallments(state: RootState) {
  const { installment } = selectPaymentState(state);
  // No choice was made, so the purchase counts as paid at once.
  if (installment.selected.size === 0) return 1;
  const baskets = selectOpenCart(state).baskets;
  // Looks for a basket rank by rank, so the order of the baskets matters only within a rank. For a
  // MARKETPLACE basket followed by a CHECKOUT basket it finds the second.
  const main = ranks
    .map((types: readonly unknown[]) => baskets.find(({ creationType }) => types.includes(creationType)))
    .find(Boolean);
  if (!main) return 1;
  // Both the choice and the offer may be filed under the basket's own id or under that of its
  // group.
  const ids = [main.id, main.basketGroupId];
  const chosen =
    installment.selected.get(main.id) ?? (main.basketGroupId && installment.selected.get(main.basketGroupId));
  const offer = installment.installments.find(({ basketId }) => ids.includes(basketId));
  // The choice is the id of an option, not a number of installments. With `selected` holding 1 →
  // 3, basket 1 has chosen option 3, and the `quantity` of that option is returned. If the offer
  // or the option is gone, the result is 1.
  return offer?.installmentOptions.find(({ id }) => id === chosen)?.quantity ?? 1;
}

/** Describes the payments. In each list an item is preceded by one separator for each payment before it. */
export function describePayment(state: RootState) {
  const { options, selected } = selectPaymentMethod(state);
  const payments = Object.values(selected).map(({ data }) => data?.paymentOptionCode ?? '');
  const list = (valueOf: (code: string) => string) =>
    payments.map((code, i) => valueOf(code) && `${i > 0 ? SEPARATOR : ''}${valueOf(code)}`).join('');
  return {
    // The installments of a card stay in the state after the customer selects another payment.
    parcels: String(payments.some((code) => options[code]?.creditCard) ? countInstallments(state) : 1),
    cardFlag: list((code) => flags[code] ?? ZOVEbitCardFlagEnum.Outros),
    paymentType: list((code) => typeOf(code, options)),
    invoiceEmissor: list((code) => (code === Boleto ? ZOVEbitPaymentTypeEnum.INVOICE_EMISSOR : '')),
  };
}

/*
 * Translates the back-end's payment forms into the options that the checkout works with and judges
 * which of them can pay together. Groups are flattened and the forms stored by code, so of two
 * forms with the same code the later one wins. The combination check looks at the lists of the
 * options already selected, not at the list of the new one, and with nothing selected it passes.
 */
import { ZOVCardFieldsEnum } from '@/core/enums/ZOVCardFieldsEnum';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { joinTables } from '@/utils/joinTables';

import type { PaymentForm } from '../LegacyPaymentService';
import type { PaymentOption, PaymentOptions } from './PaymentOption';

/**
 * Several back-end names lead to one card field, for example cpf and cnpj both to DOCUMENT. Names
 * that are missing here are left out of the option.
 */
const fields: Readonly<Record<string, ZOVCardFieldsEnum | undefined>> = {
  holderName: ZOVCardFieldsEnum.NAME,
  corporateName: ZOVCardFieldsEnum.NAME,
  holder: ZOVCardFieldsEnum.NAME,
  cpf: ZOVCardFieldsEnum.DOCUMENT,
  cnpj: ZOVCardFieldsEnum.DOCUMENT,
  number: ZOVCardFieldsEnum.NUMBER,
  expirationDate: ZOVCardFieldsEnum.EXPIRY,
  securityCode: ZOVCardFieldsEnum.CVC,
};

/** Length of a formatted card number with this many digits. */
export const toCardNumberFieldLength = (digits: number) => digits + Math.floor(digits / 4) - 1;

/**
 * Fills in what a form omits. A form without cardNumberSize counts as 16 digits, which gives a
 * field length of 16 + 4 - 1 = 19. A form marked as both food and credit card gets the food card
 * type.
 */
function optionOf(form: PaymentForm): PaymentOption {
  const { creditCard = false, foodCard = false, nurCard = false, saveOnSafe = false } = form;
  // Attributes come as plain strings or as objects with a code. The pairs are turned round, so
  // ['holder', 'cpf'] becomes { NAME: 'holder', DOCUMENT: 'cpf' } by field, and the back-end's own
  // name can be looked up again. If two names share a field, the last one stays.
  const codes = (form.attributeList ?? []).flatMap((attribute) => {
    const code = typeof attribute === 'string' ? attribute : attribute.code;
    const field = fields[code];
    return field ? [[field, code] as const] : [];
  });
  return {
    id: form.id,
    name: form.name,
    code: form.code,
    saveOnSafe,
    attributesTranslation: Object.fromEntries(codes),
    nurCard,
    creditCard,
    foodCard,
    forceValue: form.forceValue,
    securityCodeSize: form.securityCodeSize,
    cardType: foodCard ? ZOVPaymentMethodTypeEnum.FOOD_CARD : creditCard ? ZOVPaymentMethodTypeEnum.CREDIT_CARD : null,
    associatedPaymentMethodOptionIDs: form.associatedPaymentFormIds ?? [],
    cardNumberSize: toCardNumberFieldLength(form.cardNumberSize ?? 16),
  };
}

/** Returns the offered payment forms by code. */
export const parsePaymentFormGroups = (
  groups: readonly { readonly paymentFormList?: readonly PaymentForm[] | null }[],
): PaymentOptions =>
  joinTables(
    Object.fromEntries(
      groups.flatMap(({ paymentFormList }) => paymentFormList ?? []).map((form) => [form.code, optionOf(form)]),
    ),
  );

/** Whether an option can pay together with those already selected. */
export const canBeCombined = (option: PaymentOption, others: readonly (PaymentOption | undefined)[]) =>
  others.every((other) => !other || other.associatedPaymentMethodOptionIDs.includes(option.id));

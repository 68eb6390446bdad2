import type { ZOVCreditCardValidationStatusEnum } from '@/core/enums/ZOVCreditCardValidationStatusEnum';

/** The fields of the card form, in their order. */
export const cardFields = ['number', 'expiry', 'cvc', 'name'] as const;
export type CardField = (typeof cardFields)[number];
export type CardValues = { readonly [Field in CardField]?: string };

/** Values and validation of the card form. */
export interface CardForm {
  readonly values: CardValues;
  readonly status: { readonly [Field in CardField]?: ZOVCreditCardValidationStatusEnum };
  readonly valid: boolean;
}

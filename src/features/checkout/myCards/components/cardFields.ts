import type { ZOVCreditCardValidationStatusEnum } from '@/core/enums/ZOVCreditCardValidationStatusEnum';

/** The fields of a card that can be typed, in their order. */
export const cardFields = ['number', 'expiry', 'cvc', 'name'] as const;
export type CardField = (typeof cardFields)[number];
export type CardValues = { readonly [Field in CardField]?: string };

/** What a form knows of the card that is typed into it. */
export interface CardForm {
  readonly values: CardValues;
  readonly status: { readonly [Field in CardField]?: ZOVCreditCardValidationStatusEnum };
  readonly valid: boolean;
}

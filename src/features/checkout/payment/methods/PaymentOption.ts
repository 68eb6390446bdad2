import type { ZOVCardFieldsEnum } from '@/core/enums/ZOVCardFieldsEnum';
import type { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';

export type CardType = typeof ZOVPaymentMethodTypeEnum.CREDIT_CARD | typeof ZOVPaymentMethodTypeEnum.FOOD_CARD;

/** A form of payment that the back-end offers for the basket. */
export interface PaymentOption {
  readonly id: number | string;
  readonly name: string;
  readonly code: string;
  /** The safe keeps a new card of this kind. */
  readonly saveOnSafe: boolean;
  /** The back-end's names of the fields that it asks for. */
  readonly attributesTranslation: { readonly [Field in ZOVCardFieldsEnum]?: string };
  readonly nurCard: boolean;
  readonly creditCard: boolean;
  readonly foodCard: boolean;
  /** In reais: the one amount that can be paid with it. */
  readonly forceValue?: number | null | undefined;
  readonly securityCodeSize?: number | undefined;
  readonly cardType: CardType | null;
  /** The forms that may pay together with it. */
  readonly associatedPaymentMethodOptionIDs: readonly (number | string)[];
  /** The length of a number as shown, with blanks. */
  readonly cardNumberSize: number;
}

export type PaymentOptions = Readonly<Record<string, PaymentOption | undefined>>;

import type { ZOVCardFieldsEnum } from '@/core/enums/ZOVCardFieldsEnum';
import type { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';

export type CardType = typeof ZOVPaymentMethodTypeEnum.CREDIT_CARD | typeof ZOVPaymentMethodTypeEnum.FOOD_CARD;

/** A payment form that the back-end offers for the cart. */
export interface PaymentOption {
  readonly id: number | string;
  readonly name: string;
  readonly code: string;
  /** New cards of this kind can be saved. */
  readonly saveOnSafe: boolean;
  /** The back-end's names for the required fields. */
  readonly attributesTranslation: { readonly [Field in ZOVCardFieldsEnum]?: string };
  readonly nurCard: boolean;
  readonly creditCard: boolean;
  readonly foodCard: boolean;
  /** In reais: the only amount that it can pay. */
  readonly forceValue?: number | null | undefined;
  readonly securityCodeSize?: number | undefined;
  readonly cardType: CardType | null;
  /** Ids of the options that can pay together with this one. */
  readonly associatedPaymentMethodOptionIDs: readonly (number | string)[];
  /** Length of the formatted card number, with spaces. */
  readonly cardNumberSize: number;
}

export type PaymentOptions = Readonly<Record<string, PaymentOption | undefined>>;

import type { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import type { CardAttributes, CardInformation } from '@/models/SavedCard';

import type { CardType } from './PaymentOption';

interface PaymentData {
  readonly paymentOptionCode?: string | undefined;
  /** A name or a text key. */
  readonly name?: string | undefined;
  /** In reais. */
  readonly value?: number | undefined;
  /** The customer or the voucher fixed the amount: it is not redistributed. */
  readonly forceValue?: boolean | undefined;
  /** The most that the back-end takes of it in a split. */
  readonly maxValue?: number | undefined;
  /** The safe's name for a saved card, or "nur-voucher". */
  readonly tokenId?: string | undefined;
  /** The new card goes into the safe. */
  readonly saveCard?: boolean | undefined;
  readonly installmentOptionId?: number | string | null | undefined;
}

/** A way to pay that the customer chose. */
export interface SelectedPayment {
  readonly type?: ZOVPaymentMethodTypeEnum | undefined;
  /** Of cards only. */
  readonly cardType?: CardType | undefined;
  readonly information?: Pick<CardInformation, 'Logo'> | undefined;
  readonly attributes?: CardAttributes | undefined;
  readonly data?: PaymentData | undefined;
}

/** By `ZOVPaymentMethodTypeEnum`, in the order of choosing. */
export type SelectedPayments = Readonly<Record<string, SelectedPayment>>;

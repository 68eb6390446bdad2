import type { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import type { CardAttributes, CardInformation } from '@/core/models/SavedCard';

import type { CardType } from './PaymentOption';

interface PaymentData {
  readonly paymentOptionCode?: string | undefined;
  /** A name or a text key. */
  readonly name?: string | undefined;
  /** In reais. */
  readonly value?: number | undefined;
  /** The customer or the voucher fixed the amount: it is not redistributed. */
  readonly forceValue?: boolean | undefined;
  /** In reais: the back-end's maximum for it in a split payment. */
  readonly maxValue?: number | undefined;
  /** Token of a saved card, or "nur-voucher" for the provisional card. */
  readonly tokenId?: string | undefined;
  /** Saves the new card with the order. */
  readonly saveCard?: boolean | undefined;
  readonly installmentOptionId?: number | string | null | undefined;
  /** For the provisional card only: expiry as an ISO date, limit in reais, number of purchases left. */
  readonly expirationDate?: string | undefined;
  readonly limit?: number | undefined;
  readonly transactionLimit?: number | undefined;
}

/** A payment that the customer selected. */
export interface SelectedPayment {
  readonly type?: ZOVPaymentMethodTypeEnum | undefined;
  /** Only for cards. */
  readonly cardType?: CardType | undefined;
  readonly information?: Pick<CardInformation, 'Logo'> | undefined;
  readonly attributes?: CardAttributes | undefined;
  readonly data?: PaymentData | undefined;
}

/** By `ZOVPaymentMethodTypeEnum`, in the order of selection. */
export type SelectedPayments = Readonly<Record<string, SelectedPayment>>;

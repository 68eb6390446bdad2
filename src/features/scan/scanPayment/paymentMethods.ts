import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import type { TypedCard } from '@/core/navigation/scanAndGoStack';
import type { RootState } from '@/core/state';

const { CREDIT_CARD, PIX } = ZOVPaymentMethodTypeEnum;

type TypedAttributes = TypedCard['attributes'] | undefined;

/** Payment methods of the stores. */
export type ScanPaymentMethod = typeof CREDIT_CARD | typeof PIX;

interface PaymentMethod {
  /**
   * Whether the data to pay with is gone, since it isn't persisted: the customer must then select a payment method
   * again.
   */
  readonly isDataMissing: (state: RootState, typed: TypedAttributes) => boolean;
  /** Returns the payment's part of the order. Fields without a value are omitted. */
  readonly form: (state: RootState, typed: TypedAttributes) => object;
  /** The order is placed before the customer pays it in the bank's app. */
  readonly isPaidLater?: true;
}

export const paymentMethods: Readonly<Record<ScanPaymentMethod, PaymentMethod>> = {
  [CREDIT_CARD]: {
    isDataMissing: ({ scanMyCards }, typed) => !typed && !scanMyCards.card,
    form({ scanPayment, scanMyCards: { card, securityCode } }, typed) {
      if (typed) return { saveCard: false, attributes: typed, id: scanPayment.cardTypeId };
      return {
        attributes: [{ code: 'securityCode', value: securityCode }],
        tokenId: requireValue(card, 'card').tokenId,
      };
    },
  },
  [PIX]: {
    isDataMissing: ({ scanPayment }) => scanPayment.paymentOptionId === null,
    form: ({ scanPayment }) => ({ attributes: [], id: scanPayment.paymentOptionId }),
    isPaidLater: true,
  },
};

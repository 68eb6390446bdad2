import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { requireValue } from '@/core/http/requireValue';
import type { TypedCard } from '@/core/navigation/scanAndGoStack';
import type { RootState } from '@/core/state';

const { CREDIT_CARD, PIX } = ZOVPaymentMethodTypeEnum;

type TypedAttributes = TypedCard['attributes'] | undefined;

/** How customers pay in the stores. */
export type ScanWay = typeof CREDIT_CARD | typeof PIX;

interface Way {
  /** What to pay with isn't kept on the device: an app that was closed meanwhile has to ask again. */
  readonly isForgotten: (state: RootState, typed: TypedAttributes) => boolean;
  /** What the order says of the payment. Fields without a value are left out. */
  readonly form: (state: RootState, typed: TypedAttributes) => object;
  /** The placed order is paid afterwards, in the app of the customer's bank. */
  readonly isPaidLater?: true;
}

export const ways: Readonly<Record<ScanWay, Way>> = {
  [CREDIT_CARD]: {
    isForgotten: ({ scanMyCards }, typed) => !typed && !scanMyCards.card,
    form({ scanPayment, scanMyCards: { card, securityCode } }, typed) {
      if (typed) return { saveCard: false, attributes: typed, id: scanPayment.cardTypeId };
      return {
        attributes: [{ code: 'securityCode', value: securityCode }],
        tokenId: requireValue(card, 'card').tokenId,
      };
    },
  },
  [PIX]: {
    isForgotten: ({ scanPayment }) => scanPayment.paymentOptionId === null,
    form: ({ scanPayment }) => ({ attributes: [], id: scanPayment.paymentOptionId }),
    isPaidLater: true,
  },
};

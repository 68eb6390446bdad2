import { useCallback, useState } from 'react';

import { getPaymentKeyPublic, isStandalone } from '../config/environments';
import { paymentClient } from '../services/clients';
import { createProvider } from './createProvider';

type CardToken = Readonly<Record<string, unknown>>;

/** Exchanges a card for a token at the payment gateway: no other back-end sees the card's number. */
export const [PaymentProvider, usePayment] = createProvider(() => {
  // Undefined before the first attempt, null after a failure.
  const [cardToken, setCardToken] = useState<CardToken | null>();

  const generateCardToken = useCallback(
    async (
      number: string,
      holderName: string,
      expiryMonth: string,
      expiryYear: string,
      securityCode: string,
      label: string,
    ) => {
      const card = {
        number,
        holder_name: holderName,
        exp_month: expiryMonth,
        exp_year: expiryYear,
        cvv: securityCode,
        label,
      };
      try {
        const path = `tokens?appId=${getPaymentKeyPublic(isStandalone)}`;
        setCardToken((await paymentClient.post<CardToken>(path, { type: 'card', card })).data);
      } catch {
        setCardToken(null);
      }
    },
    [],
  );
  return { cardToken, generateCardToken };
});

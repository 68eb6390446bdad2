/*
 * Lists how an order was paid, one entry for each payment, inside a single titled block. Each
 * detail of a payment is optional and skipped when empty.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import type { OrderModel } from '@/core/models/OrderModel';
import { getLastCardNumbers } from '@/core/models/products';
import { Money } from '@/utils/Money';

import { InfoContainer } from './InfoContainer';
import { infoStyles } from './infoStyles';

/** Payment methods, with the share of each if there are several. */
export function OrderPaymentInfo({ order: { paymentFormList } }: { readonly order: OrderModel }) {
  const payments = paymentFormList ?? [];
  // Without payments the heading is left out too, instead of standing above an empty block.
  if (payments.length === 0) return null;
  // Amounts appear only if there are several payments. With 3 of them, each shows its total and a
  // divider comes before the second and third; a single one shows neither. Of the card number,
  // only what `getLastCardNumbers` returns is put into the text.
  return (
    <InfoContainer icon="credit-card" title="order-tracking:payment-data:title" mainColor="$graphiteV2Colors">
      {payments.map(({ name, holderName, number, total }, at) => (
        // The same card may appear twice.
        // oxlint-disable-next-line react/no-array-index-key
        <View key={at}>
          {at > 0 && <View style={infoStyles.divider} />}
          {!!name && <ZOVText v4 semiBold textKey={name} style={infoStyles.text} />}
          {!!holderName && <ZOVText v4 textKey={holderName} style={infoStyles.text} />}
          {!!number && (
            <ZOVText
              v4
              textKey="order-tracking:payment-data:final-card"
              textParams={{ lastNumbersCard: getLastCardNumbers(number) }}
              style={infoStyles.text}
            />
          )}
          {payments.length > 1 && <ZOVText v4 textKey={Money.reais(total)} style={infoStyles.text} />}
        </View>
      ))}
    </InfoContainer>
  );
}

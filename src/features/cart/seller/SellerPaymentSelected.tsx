/*
 * Lists the chosen payment methods for one seller's basket, each with its name, the last card
 * digits and the amount. `select` reduces the basket to its id and total, which the wrapper passes
 * in as props; the payments themselves come from the store and are shared by all baskets. Shopping
 * vouchers are left out of the list.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { useInstallmentSummary } from '@/features/payment/paymentHooks';
import { selectPaymentMethod } from '@/features/payment/selectors';
import type { Basket } from '@/models/Basket';
import { Money } from '@/utils/Money';
import { getLastCardNumbers } from '@/utils/products';

import { withSellerContext } from '../contexts';
import { sellerStyles as common } from './sellerStyles';

/**
 * A missing basket gives a total of 0, which also caps every amount below at 0.
 */
const select = (basket: Basket | undefined) => ({ id: basket?.id, total: basket?.totalPricePromotion ?? 0 });

/** What pays for the basket. */
export const SellerPaymentSelected = withSellerContext<ReturnType<typeof select>>(function PaymentSelected({
  id,
  total,
}) {
  const { selected } = useAppSelector(selectPaymentMethod);
  const { installmentData } = useInstallmentSummary({ basketId: id });
  // The keys of `selected` are payment types, so the voucher is recognised by its key and not by
  // its content.
  const payments = Object.entries(selected).filter(([key]) => key !== ZOVPaymentMethodTypeEnum.VALE_COMPRAS);
  return (
    <View>
      <ZOVText v4 semiBold textKey="payment:payment-methods" style={common.title} />
      {payments.map(([key, { cardType, attributes, data }]) => {
        // One payment covers all baskets: none of them costs more than itself.
        const value = Money.reais(Math.min(data?.value ?? 0, total));
        // With a payment of 150 and a basket of 90 this reads 90; with a payment of 60 it reads
        // 60. It is the text for whatever isn't a credit card, and for a credit card without
        // installment data.
        const single = getText('payment:summary-screen:default-payment-price-selection', { value });
        // A payment without a card number gives an empty string here, and the line with the digits
        // is then left out.
        const lastDigits = getLastCardNumbers(attributes?.number ?? '');
        return (
          <View key={key}>
            <ZOVTextBlock
              v4
              commonTextStyle={common.text}
              texts={[
                { textKey: data?.name },
                !!lastDigits && { textKey: 'payment:card:last-digits-alternative:spaced', textParams: { lastDigits } },
              ]}
            />
            <ZOVText
              v4
              semiBold
              textKey={(cardType === ZOVPaymentMethodTypeEnum.CREDIT_CARD && installmentData) || single}
              style={common.text}
            />
          </View>
        );
      })}
    </View>
  );
}, select);

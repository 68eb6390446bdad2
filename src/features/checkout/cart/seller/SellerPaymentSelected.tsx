/*
 * Lists the payments chosen for one basket, with the amount that each contributes. The basket is
 * first reduced to its id and total, and the payments themselves come from the store. A credit
 * card shows its installment summary, or a single price if there is none. The other payments show
 * what remains of the total, which the hook derives from the installment options or the voucher.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { getText } from '@/core/getText';
import type { Basket } from '@/core/models/Basket';
import { getLastCardNumbers } from '@/core/models/products';
import { useAppSelector } from '@/core/state';
import { useInstallmentSummary } from '@/features/checkout/payment/amounts/installmentHooks';
import { selectPaymentMethod, selectPaymentState } from '@/features/checkout/payment/selectors';
import { Money } from '@/utils/Money';

import { withSellerContext } from '../contexts';
import { sellerStyles as common } from './sellerStyles';

const { CREDIT_CARD, VALE_COMPRAS } = ZOVPaymentMethodTypeEnum;

/**
 * Without a basket the total falls back to 0, so the subtraction and the caps below still work on
 * numbers.
 */
const select = (basket: Basket | undefined) => ({ id: basket?.id, total: basket?.totalPricePromotion ?? 0 });

/**
 * Returns the part of the basket that another payment than the credit card covers: the total without the card's share,
 * or else without the voucher.
 */
function useRemainingAmount(id: Basket['id'] | undefined, total: number) {
  const { selected, settings } = useAppSelector(selectPaymentMethod);
  const { installment, voucherInfo } = useAppSelector(selectPaymentState);
  const hasCreditCard = Object.values(selected).some(({ cardType }) => cardType === CREDIT_CARD);
  // The card's share is the total of its option with a single installment. It stays undefined
  // while no such option exists for this basket.
  const ofCard = installment.installments
    .find(({ basketId }) => basketId === id)
    ?.installmentOptions.find(({ quantity }) => quantity === 1)?.totalValue;
  // The voucher counts for one basket only. The id in the payment state goes first, and an empty
  // one falls back to the settings.
  const isForVoucher = id === (voucherInfo.expensiveBasketId || settings.expensiveBasketId);
  const ofVoucher = isForVoucher ? selected[VALE_COMPRAS]?.data?.value : 0;
  const taken = hasCreditCard ? ofCard : (ofVoucher ?? 0);
  // Undefined tells the caller that the card's share is unknown, so it uses the payment's own
  // value. A total of 100 with a card share of 70 leaves 30; a voucher of 120 leaves 0, not -20.
  return taken === undefined ? undefined : Math.max(0, total - taken);
}

/** Payments that cover the basket. */
export const SellerPaymentSelected = withSellerContext<ReturnType<typeof select>>(function PaymentSelected({
  id,
  total,
}) {
  const { selected } = useAppSelector(selectPaymentMethod);
  const { installmentData } = useInstallmentSummary({ basketId: id });
  const rest = useRemainingAmount(id, total);
  // The voucher gets no line of its own here.
  const payments = Object.entries(selected).filter(([key]) => key !== VALE_COMPRAS);
  return (
    <View>
      <ZOVText v4 semiBold textKey="payment:payment-methods" style={common.title} />
      {payments.map(([key, { cardType, attributes, data }]) => {
        const isCreditCard = cardType === CREDIT_CARD;
        // A payment may cover several baskets: shows at most this one's total.
        const value = (isCreditCard ? undefined : rest) ?? Math.min(data?.value ?? 0, total);
        // This is finished text, although it is later passed as a text key.
        const single = getText('payment:summary-screen:default-payment-price-selection', { value: Money.reais(value) });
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
            <ZOVText v4 semiBold textKey={(isCreditCard && installmentData) || single} style={common.text} />
          </View>
        );
      })}
    </View>
  );
}, select);

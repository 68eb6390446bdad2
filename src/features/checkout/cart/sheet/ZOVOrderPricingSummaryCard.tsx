/*
 * Sums up the order in a card: one row per basket, the voucher if one is used, what is left to pay
 * and, on request, the payments. The card takes total, voucher and amount to pay from one hook,
 * while the two lists read the store and their own hooks. The payment version decides twice: how a
 * basket is labelled and whether the payments may be listed at all.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { AmountRow } from '@/components/layout/AmountRow';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { Reais } from '@/components/text/Reais';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVPaymentMethodTypeEnum } from '@/core/enums/ZOVPaymentMethodTypeEnum';
import { getLastCardNumbers } from '@/core/models/products';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { usePaymentVersions } from '@/core/shop/usePaymentVersions';
import { useAppSelector } from '@/core/state';
import { useInstallmentSummary, useSplitDescription } from '@/features/checkout/payment/amounts/installmentHooks';
import { paidAmounts } from '@/features/checkout/payment/amounts/paidAmounts';
import { useAmountToPay } from '@/features/checkout/payment/methods/useAmountToPay';
import { selectPaymentMethod } from '@/features/checkout/payment/selectors';
import { createStyles, styleText } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { selectBasketGroup } from '../selectors';

interface Props {
  readonly wrapperStyle?: StyleProp<ViewStyle>;
  readonly isReadOnly?: boolean;
  /** Also lists the payments; for department stores only. */
  readonly showPaymentMethods?: boolean;
}

const useColor = () => styleText(getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined));

/**
 * Returns an array without a wrapper, so that the rows become direct children of the card and its
 * gap of 12 separates them.
 */
function BasketList() {
  const color = useColor();
  const { isLegacy } = usePaymentVersions();
  const { basketsWithDescriptions } = useSplitDescription();
  // Marks one basket by its weight: with 8 here, the amount of basket 8 is bold and those of 7 and
  // 9 are semi-bold.
  const voucherBasketId = useAppSelector(selectPaymentMethod).settings.expensiveBasketId;
  return basketsWithDescriptions.map((basket) => {
    // In the legacy version the label is the seller's name, or the brand for a basket without a
    // seller id. Otherwise it is the delivery's order text, followed by the seller's line if there
    // is one.
    const { id, sellerId, sellerName, totalPricePromotion, deliveryOrder, deliverySeller } = basket;
    return (
      <AmountRow
        key={id}
        label={
          isLegacy ? (
            <ZOVText v4 textKey={sellerId ? sellerName : 'common:brand'} style={styles.text} />
          ) : (
            <>
              <ZOVText v4 bold textKey={deliveryOrder} style={[styles.text, { color }]} />
              {deliverySeller && <ZOVText v4 semiBold textKey={deliverySeller} style={styles.text} />}
            </>
          )
        }
        amount={
          <ZOVText
            v4
            semiBold={id !== voucherBasketId}
            bold={id === voucherBasketId}
            textKey={Money.reais(totalPricePromotion)}
            style={styles.amount}
          />
        }
        style={styles.row}
      />
    );
  });
}

function PaymentList() {
  const { selected } = useAppSelector(selectPaymentMethod);
  // Selects the id alone, so other changes of the basket group don't redraw the list through this
  // selector.
  const basketGroupId = useAppSelector((state) => selectBasketGroup(state)?.id);
  const { installmentData } = useInstallmentSummary({ basketGroupId });
  // Computed from the full selection, before the next line drops the voucher; the rows look up
  // their amounts by the same keys.
  const amounts = paidAmounts(selected);
  // The voucher is left out since the card has a row of its own for it above the total.
  const payments = Object.entries(selected).filter(([key]) => key !== ZOVPaymentMethodTypeEnum.VALE_COMPRAS);
  // The last digits need a card number, and the installments need both a credit card and a text
  // from the hook; a payment with neither shows just its name.
  return (
    <View style={styles.payments}>
      <ZOVText v4 semiBold accessibilityRole="header" textKey="payment:payment-methods" style={styles.total} />
      {payments.map(([key, { cardType, attributes, data }]) => (
        <AmountRow
          key={key}
          label={
            <>
              <ZOVText v4 semiBold textKey={data?.name} style={styles.text} />
              {attributes?.number && (
                <ZOVText
                  v4
                  textKey="payment:card:last-digits-alternative"
                  textParams={{ lastDigits: getLastCardNumbers(attributes.number) }}
                  style={styles.text}
                />
              )}
              {cardType === ZOVPaymentMethodTypeEnum.CREDIT_CARD && installmentData && (
                <ZOVText v4 textKey={installmentData} style={styles.text} />
              )}
            </>
          }
          amount={<ZOVText v4 semiBold textKey={Money.reais(amounts[key])} style={styles.amount} />}
          style={styles.row}
        />
      ))}
    </View>
  );
}

/** Price summary of the whole order: baskets, voucher and total. */
export function ZOVOrderPricingSummaryCard({ wrapperStyle, showPaymentMethods = false }: Props) {
  const color = useColor();
  const { isLegacy } = usePaymentVersions();
  const { total, voucher, toPay } = useAmountToPay();
  // Subtotal and voucher appear together, and only for a voucher above 0. With a voucher of 0 the
  // total row stands alone, and it shows `toPay` in either case, not `total`.
  return (
    <ZOVCard base style={[styles.card, wrapperStyle]}>
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="cart:order-pricing-summary-card:total-summary"
        style={styles.title}
      />
      <BasketList />
      <View style={styles.line} />
      {voucher > 0 && (
        <>
          <AmountRow
            label={<ZOVText v4 semiBold textKey="Subtotal" style={styles.total} />}
            amount={<ZOVText v4 semiBold textKey={Money.reais(total)} style={styles.total} />}
          />
          <AmountRow
            label={<ZOVText v4 semiBold textKey="Vale Compras" style={[styles.text, { color }]} />}
            amount={<ZOVText v4 semiBold textKey={Money.reais(voucher)} style={[styles.amount, { color }]} />}
          />
          <View style={styles.line} />
        </>
      )}
      <AmountRow
        label={<ZOVText v4 semiBold textKey="common:total" style={styles.total} />}
        amount={<Reais value={toPay} size={18} />}
        style={styles.row}
      />
      {showPaymentMethods && isLegacy && <PaymentList />}
    </ZOVCard>
  );
}

/**
 * Rows align at the top because a label can take several lines, and digits of equal width keep the
 * amounts in columns.
 */
const styles = createStyles({
  card: { padding: 16, gap: 12 },
  title: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  row: { alignItems: 'flex-start' },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  amount: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  line: { height: 1, backgroundColor: '$aluminumV2Colors' },
  total: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  payments: { gap: 8, padding: 12, borderRadius: 8, backgroundColor: '$silverV2Colors' },
});

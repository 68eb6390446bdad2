/*
 * Sums up a purchase in a card, in a finished version and one for loading. Both hand their rows to
 * the same draw function, so the layout doesn't jump when the details arrive. They differ in how
 * they treat missing values: while loading, these become skeletons.
 */
import type { ReactNode } from 'react';

import { AmountRow } from '@/components/layout/AmountRow';
import { withContentLoader } from '@/components/loading/withContentLoader';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import { Rule, SummaryCard } from './SummaryCard';

interface Props {
  /** Amounts are in reais. */
  readonly totalPrice: number | null | undefined;
  /**
   * The amount of the total row, while totalPrice fills the row above the discount.
   */
  readonly totalPricePromotion: number | null | undefined;
  readonly storeName: string | null | undefined;
  readonly orderDate: string;
  readonly orderTime: string;
  readonly itemQuantity: number;
  readonly discount: number | null | undefined;
}

interface RowProps {
  readonly label: TextKey;
  /** undefined shows a skeleton. */
  readonly value: string | undefined;
  readonly isTotal?: boolean;
}

/**
 * Only undefined brings up the skeleton; an empty string counts as a value and leaves the amount
 * blank.
 */
const Row = ({ label, value, isTotal = false }: RowProps) => (
  <AmountRow
    label={<ZOVText v4 bold={isTotal} textKey={label} style={[styles.text, isTotal && styles.total]} />}
    amount={
      value === undefined ? (
        <ZOVContentLoader style={isTotal ? styles.totalBar : styles.bar} />
      ) : (
        <ZOVText v4 semiBold={isTotal} textKey={value} style={[styles.text, styles.value, isTotal && styles.total]} />
      )
    }
    style={styles.row}
  />
);

/**
 * Pads to three digits: 7 becomes "007" and 12 becomes "012", while 1234 stays as it is. Zero
 * isn't padded and shows as "0".
 */
const countOf = (quantity: number) => (quantity < 1 ? String(quantity) : String(quantity).padStart(3, '0'));

/**
 * Takes the finished rows instead of the amounts, so that each version decides for itself what
 * counts as missing. The header line uses the props directly and therefore shows store, date and
 * time even while loading.
 */
function draw(
  { storeName, orderDate, orderTime }: Props,
  items: string | undefined,
  rows: ReactNode,
  total: ReactNode,
) {
  return (
    <SummaryCard title="scan-and-go:order-resume:title">
      <ZOVText
        v4
        semiBold
        textKey="scan-and-go:order-resume:store-info"
        textParams={{ storeName, orderDate, orderTime }}
        style={[styles.text, styles.value]}
      />
      <Row label="common:items" value={items} />
      {rows}
      <Rule />
      {total}
    </SummaryCard>
  );
}

function OrderResume(props: Props) {
  const { totalPrice, totalPricePromotion, discount, itemQuantity } = props;
  return draw(
    props,
    countOf(itemQuantity),
    <>
      <Row label="common:value" value={Money.reais(totalPrice)} />
      <Row label="common:discount-label" value={Money.reaisNegative(discount)} />
    </>,
    <Row isTotal label="common:total" value={Money.reais(totalPricePromotion)} />,
  );
}

/** Shows the values that are already known from the list of purchases. */
function ZOVOrderResumeContentLoader(props: Props) {
  // An empty text from Money becomes undefined here, and so a skeleton. The total tests the number
  // itself, so a total of 0 also stays a skeleton until loading ends. The item count is passed as
  // undefined in any case.
  const { totalPrice, totalPricePromotion, discount } = props;
  return draw(
    props,
    undefined,
    <>
      <Row label="common:value" value={Money.reais(totalPrice) || undefined} />
      <Row label="common:discount-label" value={Money.reaisNegative(discount) || undefined} />
    </>,
    <Row isTotal label="common:total" value={totalPricePromotion ? Money.reais(totalPricePromotion) : undefined} />,
  );
}

/** Date, store and total of a purchase. */
export const ZOVOrderResume = withContentLoader(OrderResume, ZOVOrderResumeContentLoader);

/**
 * The bars are lower than the line heights of 20 and 24 that they stand in for. Tabular figures
 * give the digits equal widths, so amounts line up.
 */
const styles = createStyles({
  row: { marginTop: 8 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  value: { color: '$graphiteV2Colors', fontVariant: ['tabular-nums'] },
  total: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  bar: { width: 88, height: 14 },
  totalBar: { width: 130, height: 16 },
});

/*
 * Shows the subtotal, savings, freight and total of a delivery one below the other in a card. The
 * numbers come from the parent, are turned into text by Money.reais and go to the rows in a fixed
 * order. Nothing is added up here, so the parent must pass amounts that already agree with each
 * other.
 */
import { AmountRow } from '@/components/layout/AmountRow';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

interface Props {
  readonly subTotal: number;
  readonly saved: number;
  readonly freight: number;
  readonly total: number;
}

/** Costs of one delivery, in reais. */
export function ZOVOrderSummary({ subTotal, saved, freight, total }: Props) {
  const rows = [
    ['ordersummary:card:subtotal', Money.reais(subTotal)],
    ['ordersummary:card:saved', `-${Money.reais(saved)}`],
    ['ordersummary:card:freight', Money.reais(freight)],
    ['ordersummary:cardproduct:total', Money.reais(total)],
  ] as const;
  return (
    <ZOVCard base style={styles.card}>
      {rows.map(([title, value], at) => {
        // The total is recognised by its place: with four rows it is index 3, so it must stay last
        // to be bold.
        const isTotal = at === rows.length - 1;
        return (
          <AmountRow
            key={title}
            label={<ZOVText v4 bold={isTotal} textKey={title} style={styles.text} />}
            amount={<ZOVText v4 bold={isTotal} textKey={value} style={[styles.text, styles.value]} />}
          />
        );
      })}
    </ZOVCard>
  );
}

const styles = createStyles({
  card: { padding: 16, gap: 8 },
  text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  value: { fontVariant: ['tabular-nums'] },
});

/*
 * Lists the purchases of one bill in a card. The parent requests them and passes the bill's id,
 * under which this code finds the result in the store. That entry tells the state: undefined shows
 * the loader, null the retry row, and a page its purchases or a text for none. A retry goes back
 * to the parent through `onRetry`.
 */
import { View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';
import { Money } from '@/utils/Money';

import { RetryRow } from '../card/RetryRow';
import type { NurTransaction } from '../OpenBanking';

/**
 * Longer names are cut to their first 18 characters, without an ellipsis.
 */
const LONGEST_NAME = 18;

/**
 * One purchase or refund. With large text the amount moves below the date and name, since side by
 * side they would be squeezed.
 */
const Transaction = ({ date, name, brl_amount }: NurTransaction) => {
  // A negative amount is a refund. The minus is written in front of the formatted absolute value,
  // so -25.5 becomes '-' followed by the text for 25.5, and the currency sign can't end up before
  // the minus. An amount of 0 counts as a purchase.
  const isRefund = brl_amount < 0;
  const hasLargeText = useHasLargeText();
  return (
    <View style={hasLargeText ? styles.stack : styles.row}>
      <View style={styles.words}>
        <ZOVText v4 uppercase textKey={dayjs(date).format(ZOVDateFormatEnum.DATE_DD_MMM)} style={styles.date} />
        <ZOVText v4 uppercase textKey={name?.slice(0, LONGEST_NAME)} style={styles.name} />
      </View>
      <ZOVText
        v4
        semiBold
        textKey={`${isRefund ? '-' : ''}${Money.reais(Math.abs(brl_amount))}`}
        style={[styles.amount, isRefund && styles.refund]}
      />
    </View>
  );
};

/**
 * `statement` is the bill's id, the key of its entry in the store's transactions.
 */
interface Props {
  readonly statement: string;
  readonly onRetry: () => void;
}

/** Purchases with the card in one month. */
export function Transactions({ statement, onRetry }: Props) {
  // Undefined and null mean different things here, so they are compared strictly below. Treating
  // them alike would show the loader for a failed request or the retry row during a first load.
  const page = useAppSelector(({ openBankingStatement }) => openBankingStatement.transactions[statement]);
  // Lets the list below render nothing while there is no page. The empty text also asks for
  // `page`, so that it doesn't appear beside the loader or the retry row.
  const transactions = page?.data ?? [];
  return (
    <ZOVCard base style={styles.card}>
      <ZOVText v4 semiBold accessibilityRole="header" textKey="invoice:transactions" style={styles.title} />
      {page === undefined && <ZOVLoader style={styles.loader} />}
      {page === null && <RetryRow text="my-card:error" onRetry={onRetry} />}
      {page && transactions.length === 0 && (
        <ZOVText v4 textKey="invoice:transactions:empty" style={[styles.row, styles.name]} />
      )}
      {transactions.map((transaction, at) => (
        // oxlint-disable-next-line react/no-array-index-key -- two purchases may be the same
        <View key={at} style={at > 0 && styles.line}>
          <Transaction {...transaction} />
        </View>
      ))}
    </ZOVCard>
  );
}

/**
 * `words` may shrink while `amount` may not, so a tight row squeezes the name and keeps the sum
 * whole. The refund colour depends on the brand the app is built for.
 */
const styles = createStyles({
  card: { padding: 16, paddingBottom: 8 },
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  loader: { height: 120 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 60 },
  stack: { paddingVertical: 8 },
  words: { flexShrink: 1 },
  line: { borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  date: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  name: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  amount: { flexShrink: 0, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$graphiteV2Colors' },
  refund: { color: brandSelect({ ru: '$primaryDarkColorV2Colors', ke: '$secondaryColorV2Colors' } as const) },
});

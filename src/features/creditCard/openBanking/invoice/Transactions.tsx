import { useWindowDimensions, View } from 'react-native';

import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { brandSelect } from '@/core/brand';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { useAppSelector } from '@/core/state';
import { sheet } from '@/theme/sheet';
import { dayjs } from '@/utils/dayjs';
import { Money } from '@/utils/Money';

import { RetryRow } from '../card/RetryRow';
import type { NurTransaction } from '../OpenBanking';

const LONGEST_NAME = 18;
/** Room for the longest word of a name; with large text the amount then moves below the name. */
const WORD_WIDTH = 120;

const Transaction = ({ date, name, brl_amount }: NurTransaction) => {
  const { fontScale } = useWindowDimensions();
  const isRefund = brl_amount < 0;
  return (
    <View style={styles.row}>
      <View style={[styles.words, { minWidth: WORD_WIDTH * fontScale }]}>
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

interface Props {
  readonly statement: string;
  readonly onRetry: () => void;
}

/** Purchases with the card in one month. */
export function Transactions({ statement, onRetry }: Props) {
  const page = useAppSelector(({ openBankingStatement }) => openBankingStatement.transactions[statement]);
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

const styles = sheet({
  card: { padding: 16, paddingBottom: 8 },
  title: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  loader: { height: 120 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, minHeight: 60 },
  words: { flex: 1 },
  line: { borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  date: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  name: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  amount: {
    marginLeft: 'auto',
    fontSize: 14,
    lineHeight: 20,
    fontVariant: ['tabular-nums'],
    color: '$graphiteV2Colors',
  },
  refund: { color: brandSelect({ ru: '$primaryDarkColorV2Colors', ke: '$secondaryColorV2Colors' } as const) },
});

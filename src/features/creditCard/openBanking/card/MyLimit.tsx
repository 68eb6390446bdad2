/*
 * Draws a box with the usage of the credit limit, the due date of the bill and, on request, a link
 * to the invoice, all based on the openBankingMyCard state. MyLimit decides which blocks appear,
 * dueDateOf turns the day into a date, and Usage calculates the bar and the amounts.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVDateFormatEnum } from '@/core/enums/ZOVDateFormatEnum';
import { pushToInvoice } from '@/core/navigation/nurOpenBankingStack';
import { useAppSelector } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';
import { Money } from '@/utils/Money';

import type { NurOpenBankingCard } from '../OpenBanking';

interface Props {
  readonly hasLinkToInvoice?: boolean;
  /** Shown at the end, also without a limit. */
  readonly children?: ReactNode;
}

/** Returns the due day in this month, which may have fewer days. */
export function dueDateOf(dueDay: number | string | undefined, today = dayjs()) {
  // Undefined and text that isn't a number become NaN, which fails the comparison below just as 0
  // and negative days do. The result is then an empty string, and MyLimit leaves out the due date.
  const day = Number(dueDay);
  // Day 31 becomes 30 in April; without the limit, dayjs would run over to 1 May. The month is the
  // current one even if the day has already passed.
  return day > 0 ? today.date(Math.min(day, today.daysInMonth())).format(ZOVDateFormatEnum.DATE_DM) : '';
}

/** Used and available limit of the card if it has one, and the due date of the bill. */
export function MyLimit({ hasLinkToInvoice = false, children }: Props) {
  const { card, isLoading } = useAppSelector(({ openBankingMyCard }) => openBankingMyCard);
  // Without a card the whole box is missing, including the children.
  if (isLoading || !card.accountId) return null;
  const dueDate = dueDateOf(card.dueDay);
  // A limit of 0 counts as none, which also keeps Usage from dividing by zero.
  const hasLimit = !!card.totalLimit;
  // A block gets a dividing line only if another one precedes it: the due date after the usage,
  // the link after either of them. A link that comes first has none.
  return (
    <ZOVCard base style={styles.card}>
      {hasLimit && <Usage {...card} />}
      {!!dueDate && (
        <ZOVText
          v4
          semiBold
          textKey="invoice:due-day"
          textParams={{ date: dueDate }}
          style={[styles.due, hasLimit && styles.line]}
        />
      )}
      {hasLinkToInvoice && (
        <ZOVTouchable
          accessibilityRole="link"
          accessibilityLabel="invoice:page-name"
          onPress={pushToInvoice}
          style={[styles.link, (hasLimit || !!dueDate) && styles.line]}
        >
          <ZOVText v4 semiBold accessible={false} textKey="invoice:page-name" style={styles.linkText} />
          <ZOVIcon name="chevron-right" size={20} style={styles.arrow} />
        </ZOVTouchable>
      )}
      {children}
    </ZOVCard>
  );
}

function Usage({ totalLimit = 0, amountSpent = 0, availableLimit = 0 }: Partial<NurOpenBankingCard>) {
  // With large text the two columns may wrap, so the second one is then aligned to the left, like
  // the first one above it.
  const isRight = !useHasLargeText();
  // 250 spent of 1000 gives 25. A negative amount gives 0, and 1200 of 1000 stops at 100, so the
  // bar never leaves its track.
  const share = Math.min(100, (Math.max(0, amountSpent) / totalLimit) * 100);
  // The bar is hidden from screen readers because the amounts below contain the same information.
  // The spent amount is printed as received, even if negative, whereas a negative available limit
  // is shown as 0.
  return (
    <>
      <View aria-hidden style={styles.track}>
        <View style={[styles.bar, { width: `${share}%` }]} />
      </View>
      <View style={styles.row}>
        <View>
          <ZOVText v4 textKey="my-card:amount-spent-limit" style={styles.label} />
          <ZOVText v4 semiBold textKey={Money.reais(amountSpent)} style={[styles.amount, styles.used]} />
        </View>
        <View>
          <ZOVText v4 right={isRight} textKey="my-card:available-limit" style={styles.label} />
          <ZOVText
            v4
            semiBold
            right={isRight}
            textKey={Money.reais(Math.max(0, availableLimit))}
            style={styles.amount}
          />
        </View>
      </View>
    </>
  );
}

const styles = createStyles({
  card: { padding: 16, paddingBottom: 8 },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: '$aluminumV2Colors' },
  bar: { height: 8, borderRadius: 4, backgroundColor: '$primaryColorV2Colors' },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 12, marginVertical: 12 },
  label: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  amount: { fontSize: 16, lineHeight: 24, fontVariant: ['tabular-nums'], color: '$graphiteV2Colors' },
  used: { color: '$primaryColorV2Colors' },
  line: { borderTopWidth: 1, borderColor: '$aluminumV2Colors' },
  due: { paddingVertical: 14, fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 48 },
  linkText: { fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  arrow: { color: '$primaryColorV2Colors' },
});

/*
 * Lists up to two dates of a prize, each as a bordered row with a label and a day. The activation
 * day comes first if it is known. The second row shows a single outcome, chosen in the order
 * cancelled, used, expiring: a prize with both redeemedAt and validUntil shows when it was used,
 * not when it would expire.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { getAccessibleDate } from '@/core/accessibility/accessibleText';
import { getText, type TextKey } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { dayjs } from '@/utils/dayjs';

import type { PrizeDetail } from '../../wallet/WalletService';

interface Props extends Pick<PrizeDetail, 'activatedAt' | 'validUntil' | 'redeemedAt' | 'cancelledAt'> {
  activatedLabel?: TextKey;
}

/** Day of the redeem, and the day when the prize was cancelled or used or will expire. */
export const PrizeDate = ({
  activatedAt,
  validUntil,
  redeemedAt,
  cancelledAt,
  activatedLabel = 'prize-detail:activated',
}: Props) => (
  <View style={styles.lines}>
    {activatedAt && <Line label={activatedLabel} date={activatedAt} />}
    {cancelledAt ? (
      <Line label="prize-detail:cancelled" date={cancelledAt} />
    ) : redeemedAt ? (
      <Line label="prize-detail:used" date={redeemedAt} />
    ) : (
      validUntil && <Line label="prize-detail:expires" date={validUntil} />
    )}
  </View>
);

/**
 * Screen readers get the row as one element, whose label joins the text and the spoken date. The
 * two texts inside are therefore not accessible by themselves, or they would be read twice.
 */
function Line({ label, date }: { label: TextKey; date: string }) {
  // Day before month, so the fifth of March starts with 05/03. The accessible date is made from
  // this text too.
  const written = dayjs(date).format('DD/MM/YYYY');
  return (
    <View accessible role="img" aria-label={`${getText(label)} ${getAccessibleDate(written)}`} style={styles.line}>
      <ZOVText v4 accessible={false} textKey={label} style={styles.label} />
      <ZOVText v4 semiBold accessible={false} textKey={written} style={styles.date} />
    </View>
  );
}

const styles = createStyles({
  lines: { gap: 10 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: '$aluminumV2Colors',
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  date: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$graphiteV2Colors' },
});

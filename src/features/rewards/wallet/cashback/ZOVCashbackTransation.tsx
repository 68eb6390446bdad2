/*
 * Renders one cashback movement as a row with an icon, a title with its description, and an amount
 * with its date. The row decides nothing about statuses itself: it hands the movement to getConfig
 * and draws the look that comes back. With large text the icon is dropped and the row may wrap,
 * which leaves the words more room.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';

import type { CashbackTransaction } from '../cashback';
import { getConfig } from './transactionConfig';

interface ZOVCashbackTransationProps extends Omit<CashbackTransaction, 'id' | 'reversal'> {
  /**
   * Accepts an explicit undefined because the list passes on an optional field as it is. The
   * default in getConfig turns it into false.
   */
  isReversal?: boolean | undefined;
}

/** 12 % opacity, as two hex digits. */
const TINT = '1F';

/**
 * The icon's colour is resolved first, since the disc behind it appends TINT to the same value:
 * hex 1F is 31, and 31 / 255 is about 0.12. This needs a colour written as six hex digits. A
 * struck-through title gets a spoken label that says it was cancelled, as the line itself is
 * merely visual.
 */
export function ZOVCashbackTransation({ description, ...movement }: ZOVCashbackTransationProps) {
  const { icon, iconColor, title, customTitle, valueTransaction, dateFormated } = getConfig(movement);
  const color = styleText(iconColor);
  const hasLargeText = useHasLargeText();
  return (
    <View style={[styles.row, hasLargeText && styles.wrapped]}>
      {!hasLargeText && (
        <View style={[styles.disc, { backgroundColor: `${color}${TINT}` }]}>
          <ZOVIcon name={icon} size={24} color={color} />
        </View>
      )}
      <View style={[styles.texts, hasLargeText && styles.wide]}>
        <ZOVText
          v4
          semiBold
          textKey={title}
          accessibilityLabel={
            customTitle ? getText('wallet:cashback:transaction-title:cancelled', { title: getText(title) }) : undefined
          }
          style={[styles.title, customTitle && styles.cancelled]}
        />
        <ZOVText v4 textKey={description} style={styles.quiet} />
      </View>
      <View style={styles.value}>
        <ZOVText v4 semiBold right numberOfLines={1} textKey={valueTransaction} style={[styles.title, styles.amount]} />
        <ZOVText v4 right numberOfLines={1} textKey={dateFormated} style={styles.quiet} />
      </View>
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  disc: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  // On narrow screens the amount stands below.
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  wide: { flexBasis: '60%' },
  value: { marginLeft: 'auto' },
  title: { fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
  cancelled: { textDecorationLine: 'line-through' },
  amount: { fontVariant: ['tabular-nums'] },
  quiet: { fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
});

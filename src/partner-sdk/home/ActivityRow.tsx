/*
 * Draws one entry of a member's points history: icon, title and signed amount on the first line,
 * two texts and the date below. The activity decides three things independently: its type sets the
 * sign and colour of the amount, its status strikes the title through, and its partner subtype
 * chooses the two texts. With large text the line limits are lifted and the first line may wrap.
 */
import { StyleSheet, View } from 'react-native';

import { useHasLargeText } from '@/platform/screen/useHasLargeText';

import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { fortmatedDate } from '../utils/dates';
import { formatToThousand } from '../utils/formatToThousand';
import type { Activity } from './TransactionProvider';
import { getTypeOfTransaction } from './typeOfTransaction';

/**
 * Compared strictly with the partner subtype, so a missing or unknown subtype takes the general
 * layout in `describe`.
 */
const AT_THE_TILL = 'TXN_PDV';
/**
 * Affects only the title, which is struck through and announced with ", cancelada". The amount
 * keeps its sign and colour.
 */
const CANCELLED = 'ORA_TXN_STAT_CNCL';

/** Returns the two lines of details below the title. */
function describe({ TxnPartnerSubType_c, SubTypeMeaning, Description, PartyName }: Activity) {
  // Filtering before joining avoids a stray dash: "Loja" and "Compra" give "Loja - Compra", "Loja"
  // alone gives "Loja", and neither gives an empty string. In the other case an empty PartyName
  // also falls back to "Orby", because `||` is used instead of `??`.
  return TxnPartnerSubType_c === AT_THE_TILL
    ? [SubTypeMeaning, [PartyName, Description].filter(Boolean).join(' - ')]
    : [Description, PartyName || 'Orby'];
}

export function ActivityRow({ activity }: { readonly activity: Activity }) {
  const { IconUrl, StatusCode, DisplayTransactionType, DisplayTransactionValue, TransactionDate } = activity;
  // Every type other than 'add' is drawn as a deduction, with "-" and the error colour.
  const isEarned = getTypeOfTransaction(activity) === 'add';
  const isCancelled = StatusCode === CANCELLED;
  const [what, whose] = describe(activity);
  const hasLargeText = useHasLargeText();
  // `undefined` removes the limit, so enlarged text wraps instead of being cut off.
  const numberOfLines = hasLargeText ? undefined : 1;
  return (
    <View accessible style={styles.row}>
      <View style={[styles.line, hasLargeText && styles.wrapped]}>
        <View style={styles.frame}>
          <ImageCustom imagePartner source={{ uri: IconUrl }} resizeMode="contain" style={styles.icon} />
        </View>
        <Text
          numberOfLines={numberOfLines}
          aria-label={isCancelled ? `${DisplayTransactionType ?? ''}, cancelada` : undefined}
          style={[styles.title, hasLargeText && styles.wide, isCancelled && styles.cancelled]}
        >
          {DisplayTransactionType}
        </Text>
        <Text bold colorName={isEarned ? 'successDark' : 'errorDark'} style={styles.amount}>
          {`${isEarned ? '+' : '-'}${formatToThousand(DisplayTransactionValue)}`}
        </Text>
      </View>
      <View style={styles.details}>
        <Text type="body2">{what}</Text>
        <Text type="body2" colorName="grey5" numberOfLines={numberOfLines}>
          {whose}
        </Text>
        <Text type="body2" colorName="grey5">
          {fortmatedDate(TransactionDate)}
        </Text>
      </View>
    </View>
  );
}

/**
 * Width of the icon's frame plus the gap of the line, 32 + 12 = 44, so that the details start
 * exactly below the title. Change the three together.
 */
const INDENT = 44;

/**
 * The frame's border takes 1 on each side, which leaves 30 for the icon of 26. `wide` comes after
 * `title` in the style list, so its basis of 55% replaces the one implied by `flex: 1`; a long
 * amount then no longer fits beside the title and wraps, and its automatic left margin keeps it at
 * the right edge.
 */
const styles = StyleSheet.create({
  row: { padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  frame: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: OrbyThemeDefault.colorsOrby.greys.grey2,
    borderRadius: 4,
  },
  icon: { width: 26, height: 26, backgroundColor: 'transparent' },
  title: { flex: 1 },
  // On narrow screens the amount stands below.
  wrapped: { flexWrap: 'wrap', rowGap: 0 },
  wide: { flexBasis: '55%' },
  amount: { marginLeft: 'auto' },
  cancelled: { textDecorationLine: 'line-through' },
  details: { marginTop: 4, marginLeft: INDENT },
});

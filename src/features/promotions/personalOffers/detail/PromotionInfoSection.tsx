/*
 * Lists the purchase limit, the amount already bought, the end date and the code of an offer as
 * caption and value pairs. The group is one accessible element, so its spoken label is put
 * together separately from the visible facts. The same two conditions, offer and hasInfo, steer
 * both, and they must stay in step or a screen reader would announce something other than what is
 * shown.
 */
import { View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { getAccessibleDate } from '@/core/accessibility/accessibleText';
import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

export interface PromotionInfoSectionProps {
  readonly productUnit: string | undefined;
  readonly itemLimit: number | undefined;
  readonly itemUsedLimit: number | undefined;
  /** "DD/MM/YYYY", or empty. */
  readonly date: string;
  /** Whether it is the store's own offer, which has no limit per customer. */
  readonly offer: boolean;
  /**
   * This flag, multiplePlu and guidedPurchaseStore don't change which facts appear. If at least
   * one is true, the group gets extra vertical margin.
   */
  readonly promotionActive: boolean;
  readonly multiplePlu: boolean;
  readonly promotionCode: string;
  readonly guidedPurchaseStore: boolean;
}

/**
 * Adds an "s" unless the count is exactly 1, so 0, 2 and undefined all give the plural.
 */
const unitsOf = (count?: number) => `${getText('common:unit')}${count === 1 ? '' : 's'}`;

/** Limit, end date and code of an offer. */
export function PromotionInfoSection({
  itemLimit,
  itemUsedLimit,
  date,
  offer,
  promotionActive,
  multiplePlu,
  promotionCode,
  guidedPurchaseStore,
}: PromotionInfoSectionProps) {
  // Built for store offers too, but left out of the label there.
  const spokenLimit = getText('fidelity:guided-purchase:accessibility:detail:offer-info:limit', {
    limit: itemLimit,
    limitUnit: unitsOf(itemLimit),
    usedLimit: itemUsedLimit,
    usedLimitUnit: unitsOf(itemUsedLimit),
  });
  const spokenInfo = getText('fidelity:guided-purchase:accessibility:detail:offer-info', {
    date: getAccessibleDate(date),
    promotionCode,
  });
  // Either value is enough. With a date and an empty code the row still appears, holding the date
  // alone.
  const hasInfo = !!date || !!promotionCode;
  // filter(Boolean) drops the parts that don't apply, so no stray "false" or space is spoken. A
  // store offer with a code yields just spokenInfo; one with neither date nor code yields an empty
  // label.
  const label = [!offer && spokenLimit, hasInfo && spokenInfo].filter(Boolean).join(' ');
  return (
    <>
      <View style={styles.line} />
      <View
        accessible
        accessibilityLabel={label}
        role="group"
        style={(promotionActive || multiplePlu || guidedPurchaseStore) && styles.roomy}
      >
        {!offer && (
          <View style={styles.row}>
            <Fact caption="my-discount:offer-detail:limit:with-colon" value={itemLimit} />
            <Fact caption="my-discount:offer-detail:bought:with-colon" value={itemUsedLimit} />
          </View>
        )}
        {hasInfo && (
          <View style={styles.row}>
            {!!date && <Fact caption="my-discount:offer-detail:expire-date:with-colon" value={date} />}
            {!!promotionCode && (
              <Fact caption="fidelity:guided-purchase:promotion-detail:promotion-code:label" value={promotionCode} />
            )}
          </View>
        )}
      </View>
    </>
  );
}

/**
 * Two facts share a line: at a width of 320 each starts at 45%, or 144, and 144 + 16 + 144 = 304
 * fits, then both grow to fill the rest. Large text raises the basis to 100%, which pushes each
 * fact onto its own line.
 */
const Fact = ({ caption, value }: { caption: string; value: string | number | undefined }) => (
  <View style={[styles.fact, useHasLargeText() && styles.whole]}>
    <ZOVText v4 textKey={caption} style={styles.caption} />
    <ZOVText v4 semiBold textKey={value} style={styles.value} />
  </View>
);

const styles = createStyles(
  {
    line: { height: 1, marginTop: 16, marginBottom: 12, backgroundColor: '$myDiscountLineSeparator' },
    roomy: { marginVertical: 4 },
    row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16 },
    fact: {
      flexGrow: 1,
      flexBasis: '45%',
      minHeight: 28,
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
    },
    whole: { flexBasis: '100%' },
    caption: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: '$mutedFontColor' },
    // Large text wraps the value below its caption.
    value: { flexShrink: 0, maxWidth: '100%', fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
  },
  // "ke" shows one fact per line.
  { fact: { flexBasis: '100%' } },
);

/*
 * Draws the top of a prize page, both for the loaded prize and, through `PrizeOpening`, for the
 * preview while it loads. `partnerName` has three cases: a name gives a tag, an empty string a
 * grey placeholder and undefined nothing. The promotional badge appears only between the two dates
 * of the record.
 */
import { StyleSheet, View } from 'react-native';

import { MessageBar } from '../design-system/MessageBar';
import { Tag } from '../design-system/Tag';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { PrizeRecord } from '../providers/prizeRecord';
import { isBetweenDates } from '../utils/dates';
import { PrizePictures } from './PrizePictures';

interface PrizeHeaderProps {
  /**
   * May be a partial record from a list: a missing name, picture list or alert is tolerated, and
   * without pictures their block isn't drawn.
   */
  readonly prize: PrizeRecord;
  /** Undefined if the prize has no choice of partners, and empty until it has loaded. */
  readonly partnerName: string | undefined;
}

/** Title, partner, pictures and alert of a prize. */
export const PrizeHeader = ({ prize, partnerName }: PrizeHeaderProps) => (
  <>
    {isBetweenDates(prize.orby_initialDatePromotional, prize.orby_effectiveDatePromotional) && <Stamp prize={prize} />}
    <View style={styles.title}>
      <Text bold type="h3" role="heading">
        {prize.displayName}
      </Text>
      {partnerName ? <Tag small text={partnerName} style={styles.tag} /> : null}
      {partnerName === '' && <View style={styles.tagBone} />}
    </View>
    <PrizePictures name={prize.displayName ?? ''} paths={prize.fullImageURLs ?? []} />
    {prize.customerAlert ? <MessageBar status="warning" text={prize.customerAlert} /> : null}
  </>
);

/** Badge of a promotion. */
const Stamp = ({ prize }: Pick<PrizeHeaderProps, 'prize'>) => (
  <View style={[styles.stamp, { backgroundColor: prize.orby_hexadecimalBackgroundColorPromotionalStamp }]}>
    <Text
      bold
      type="cap1"
      align="center"
      numberOfLines={1}
      style={{ color: prize.orby_hexadecimalTextColorPromotionalStamp }}
    >
      {prize.orby_promotionalStampText?.toUpperCase()}
    </Text>
  </View>
);

/**
 * `flex-start` keeps the tag and its placeholder at the left edge instead of stretching them. The
 * placeholder has a fixed size because its name isn't known yet. `minHeight` lets the badge grow
 * with larger text.
 */
const styles = StyleSheet.create({
  stamp: { minHeight: 28, justifyContent: 'center', paddingHorizontal: 16 },
  title: { gap: 10, alignItems: 'flex-start', paddingTop: 16, paddingHorizontal: 16 },
  tag: { width: 'auto' },
  tagBone: { width: 84, height: 24, borderRadius: 12, backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey2 },
});

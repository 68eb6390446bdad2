/*
 * Shows the month's title and period beside optional extras for the page of my prizes. The texts
 * are built once and placed either in a link or straight in the column, depending on `onPress`.
 * The partners' link stays outside that touchable, so the two presses don't mix.
 */
import { View } from 'react-native';

import { images } from '#images';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { pushToOrbyPartners } from '@/core/navigation/myPrizesStack';
import { createStyles } from '@/theme/createStyles';
import { getCurrentMonth } from '@/utils/dates';
import { dayjs } from '@/utils/dayjs';

interface Props {
  /** Adds the link to the partners. */
  myPrizesHome: boolean;
  /**
   * Without it the heading is plain text.
   */
  onPress?: (() => void) | undefined;
}

/** Heading with the month and the period of its mission. */
export function Title({ myPrizesHome, onPress }: Props) {
  const now = dayjs();
  // Keeps the case it is given, unlike `getSubtitleInfo`, which lowers it.
  const month = getCurrentMonth(now);
  const lastDay = now.daysInMonth();
  const title = getText('prize-challenge-card:title', { month });
  // Full wording for screen readers. The visible line uses the same key with the month cut to its
  // first three letters, which would be read out badly.
  const period = getText('my-prizes:prize-challenge-card:subtitle', { lastDay, month });
  const texts = (
    <>
      <ZOVText v4 semiBold accessibilityRole="header" textKey={title} style={styles.title} />
      <ZOVText
        v4
        textKey="my-prizes:prize-challenge-card:subtitle"
        textParams={{ lastDay, month: month.slice(0, 3) }}
        accessibilityLabel={period}
        style={styles.period}
      />
    </>
  );
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {onPress ? (
          <ZOVTouchable
            activeOpacity={1}
            onPress={onPress}
            accessibilityRole="link"
            accessibilityLabel={`${title}. ${period}`}
          >
            {texts}
          </ZOVTouchable>
        ) : (
          texts
        )}
        {myPrizesHome && (
          <ZOVLink
            v4
            semiBold
            text="prize-challenge-card:title-link"
            onPress={() => pushToOrbyPartners()}
            style={styles.link}
          />
        )}
      </View>
      {myPrizesHome && <ZOVImage source={images.ORBY_COINS} resizeMode="contain" style={styles.coins} />}
    </View>
  );
}

/**
 * `texts` takes the width that the 90 wide picture leaves, or the full row when there is no
 * picture.
 */
const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  texts: { flex: 1 },
  title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  period: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  link: { paddingVertical: 6, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
  coins: { width: 90, height: 90 },
});

/*
 * Chooses between two layouts of the same mission and draws the newer one itself. The older layout
 * receives everything, including the error; in the newer one an error replaces the whole card.
 * Otherwise the helpers of `mission` turn the amounts into a percentage and a list of text pieces,
 * and that one list feeds both the visible sentence and the spoken label. The exported component
 * pairs the card with a skeleton of the same shape.
 */
import { View } from 'react-native';

import { Bone } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { withContentLoader } from '@/components/loading/withContentLoader';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { PrizeCard } from '../cards/PrizeCard';
import type { OrbyCreditsRule } from '../preview';
import { Maintenance } from './Maintenance';
import {
  getLabelTexts,
  getSubtitleInfo,
  type MonthMission,
  type MyPrizesInfo,
  progressPercentage,
  spoken,
} from './mission';
import { PrizeChallengeCardOld } from './old/PrizeChallengeCardOld';
import { ZOVEarnOrby } from './ZOVEarnOrby';

/**
 * The older card imports this type from here while this module imports that card. The other side
 * uses `import type`, which leaves no import cycle at run time.
 */
export interface ZOVPrizeChallengeCardProps extends MonthMission {
  /** True on the page of my prizes, false on the loyalty home. */
  readonly myPrizesHome?: boolean;
  readonly error?: boolean;
  /**
   * Dropped when `disabled` is set, so the card then gets no press handler.
   */
  readonly onPress?: (() => void) | undefined;
  readonly disabled?: boolean;
  readonly orbyCreditsRule: OrbyCreditsRule;
  readonly isNewLayout: boolean;
  readonly myPrizesInfo: MyPrizesInfo;
}

/** The month's mission with its goal, progress and points. */
function PrizeChallengeCard({ isNewLayout, error = false, onPress, disabled, ...mission }: ZOVPrizeChallengeCardProps) {
  // Called before the early returns, because React needs the same hooks in the same order on every
  // render.
  const hasLargeText = useHasLargeText();
  // `mission` is the rest of the props, so it also carries `myPrizesHome`, `orbyCreditsRule` and
  // `myPrizesInfo` to the older card.
  if (!isNewLayout) return <PrizeChallengeCardOld {...mission} error={error} onPress={onPress} disabled={disabled} />;
  if (error) return <Maintenance />;
  const { month, lastDay, accessibilityLabelSubtitle } = getSubtitleInfo();
  const texts = getLabelTexts(mission);
  // Translated here because the label needs the finished text; the heading below then gets that
  // same string as its `textKey`.
  const title = getText('my-prizes:prize-challenge-card:title', { month });
  return (
    <PrizeCard
      onPress={disabled ? undefined : onPress}
      label={`${title}. ${accessibilityLabelSubtitle}. ${spoken(texts)}`}
      style={[styles.card, hasLargeText && styles.stacked]}
    >
      <ZOVEarnOrby
        isNewLayout
        quantity={mission.orbyCredits ?? 0}
        progress={progressPercentage(mission)}
        achieved={mission.achieved}
      />
      <View style={styles.texts}>
        <ZOVText v4 semiBold textKey={title} style={styles.title} />
        <ZOVText
          v4
          textKey="my-prizes:prize-challenge-card:subtitle"
          textParams={{ lastDay, month }}
          style={styles.period}
        />
        <ZOVTextBlock v4 texts={texts} commonTextStyle={styles.text} />
      </View>
    </PrizeCard>
  );
}

/**
 * Reuses the card's row and text column so that the content takes the place of the bones with
 * little movement. It does not stack for large text.
 */
const ZOVPrizeChallengeCardContentLoader = () => (
  <ZOVCard base style={[styles.card, styles.waiting]}>
    <Bone style={styles.waitingRing} />
    <View style={[styles.texts, styles.waitingTexts]}>
      <Bone style={styles.waitingTitle} />
      <Bone style={styles.waitingPeriod} />
      <Bone style={styles.waitingText} />
    </View>
  </ZOVCard>
);

/**
 * Must come after the skeleton, since a `const` can't be read before its line has run. `styles`
 * may follow below, because the components read it only when they render.
 */
export const ZOVPrizeChallengeCard = withContentLoader(PrizeChallengeCard, ZOVPrizeChallengeCardContentLoader);

const styles = createStyles({
  card: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  stacked: { flexDirection: 'column', alignItems: 'stretch' },
  texts: { flex: 1 },
  title: { fontSize: 14, lineHeight: 18, color: '$graphiteV2Colors' },
  period: { marginTop: 4, marginBottom: 8, fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  waiting: { padding: 16 },
  waitingRing: { width: 92, height: 92, borderRadius: 46 },
  waitingTexts: { gap: 8 },
  waitingTitle: { height: 63, borderRadius: 4 },
  waitingPeriod: { width: '70%', height: 14, borderRadius: 4 },
  waitingText: { height: 42, borderRadius: 4 },
});

/*
 * Shows the missions from the store as a sliding row of cards, each drawn by ZOVPrizeMoreOrbyCard.
 * The caller passes only the loading flag; the list and the failure flag come from selectors, and
 * nothing is fetched here. The result is a skeleton, nothing, or the title with the slider.
 */
import { View } from 'react-native';

import { Bone } from '@/components/layout/Skeleton';
import { ZOVHorizontalSlider } from '@/components/lists/ZOVHorizontalSlider';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { selectHasPreviewFailed } from '../prize/selectors';
import { MISSION_CARD, ZOVPrizeMoreOrbyCard } from './card/ZOVPrizeMoreOrbyCard';
import { selectMissions } from './selectors';

/**
 * Stands between the slides and is part of `slideWidth`, so one step of the slider is a card with
 * its gap: 162 + 12 = 174.
 */
const GAP = 12;
/**
 * The slider is widened by this on both sides and its content padded by the same amount, so cards
 * can run to the edge while the first one still starts in line with the title.
 */
const MARGIN = 16;

/** Missions with selected products, in a slider as wide as the screen. Hidden when there are none. */
export function ZOVPrizeMoreOrby({ loading = false }: { loading?: boolean }) {
  // Both selectors run before the early returns, since hooks must be called in the same order on
  // each render.
  const missions = useAppSelector(selectMissions);
  const hasFailed = useAppSelector(selectHasPreviewFailed);
  // Comes first, so the skeleton also covers missions or a failure that are still in the store.
  if (loading) return <PrizeMoreOrbyContentLoader />;
  if (hasFailed || missions.length === 0) return null;
  return (
    <View>
      <ZOVText v4 semiBold accessibilityRole="header" textKey="my-prizes:earn-more-orby" style={styles.title} />
      <ZOVHorizontalSlider
        slides={missions}
        slideWidth={MISSION_CARD.width + GAP}
        renderSlide={({ item }) => <ZOVPrizeMoreOrbyCard mission={item} />}
        keyExtractor={({ id }) => id}
        style={styles.slider}
        contentContainerStyle={styles.slides}
        dotsProps={{ dotStyle: styles.dot, activeDotStyle: styles.activeDot }}
      />
    </View>
  );
}

/**
 * Takes the size and gap of the real cards, so little moves when the missions arrive. Three cards
 * need 3 * 162 + 2 * 12 = 510; what doesn't fit is cut off.
 */
const PrizeMoreOrbyContentLoader = () => (
  <View>
    <Bone style={styles.waitingTitle} />
    <View style={styles.waiting}>
      {[0, 1, 2].map((at) => (
        <Bone key={at} style={styles.waitingCard} />
      ))}
    </View>
  </View>
);

const styles = createStyles({
  title: { marginTop: 12, marginBottom: 8, fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
  slider: { marginHorizontal: -MARGIN },
  // Room for the cards' shadows.
  slides: { gap: GAP, paddingVertical: 4, paddingHorizontal: MARGIN },
  dot: {
    width: 4,
    height: 4,
    marginHorizontal: 3,
    marginTop: 8,
    borderRadius: 2,
    backgroundColor: '$lightGrayV2Colors',
  },
  activeDot: { width: 4, backgroundColor: '$gunPowderV2Colors' },
  waitingTitle: { width: 100, height: 20, marginTop: 12, marginBottom: 12, borderRadius: 4 },
  waiting: { flexDirection: 'row', gap: GAP, overflow: 'hidden', marginRight: -MARGIN },
  waitingCard: { ...MISSION_CARD, borderRadius: '$defaultBorderRadiusV2Borders' },
});

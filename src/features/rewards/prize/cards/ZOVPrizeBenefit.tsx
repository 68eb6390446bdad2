/*
 * Tells how many points a purchase earns for a given amount of money, in a card that can be a
 * link. The sentence is kept as a list of parts, which is both drawn with bold pieces and joined
 * into the spoken label, so the two can't drift apart. A skeleton with the same row layout is
 * wrapped with it for the time of loading.
 */
import { View } from 'react-native';

import { images } from '#images';
import { Bone } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { withContentLoader } from '@/components/loading/withContentLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import { Money } from '@/utils/Money';

import type { OrbyCreditsRule } from '../preview';
import { PrizeCard } from './PrizeCard';

interface ZOVPrizeBenefitProps {
  onPress?: (() => void) | undefined;
  /**
   * Only the rate at the top of the rule is needed; the default and promotional rules are not read
   * here.
   */
  orbyCreditsRule: Pick<OrbyCreditsRule, 'moneyAmount' | 'orby'>;
  error: boolean;
  /**
   * False hides the card altogether.
   */
  isNewLayout: boolean;
}

/** Points earned by every purchase. Hidden while the rule is unknown. */
function PrizeBenefit({ onPress, orbyCreditsRule: { moneyAmount, orby }, error, isNewLayout }: ZOVPrizeBenefitProps) {
  // A rate of 0 points counts as unknown too, so the card never promises 0 points.
  if (error || !isNewLayout || !orby) return null;
  // The parts are joined with nothing in between, so the amount brings its own space on either
  // side. It is already formatted and takes the place of a text key.
  const texts = [
    { textKey: 'my-prizes:prize-benefit:text:part-one' },
    { textKey: ` ${Money.reaisWithoutCents(moneyAmount)} `, bold: true },
    { textKey: 'my-prizes:prize-benefit:text:part-two' },
    { textKey: 'my-prizes:prize-benefit:text:part-three', textParams: { orby }, bold: true },
  ];
  const title = 'my-prizes:prize-benefit:title';
  // The parts are translated one by one before joining, since the joined sentence is not a text
  // key itself. Their order here is the order in which they are drawn.
  const label = `${getText(title)} ${texts.map(({ textKey, textParams }) => getText(textKey, textParams)).join('')}`;
  return (
    <PrizeCard onPress={onPress} label={label} style={styles.card}>
      <View style={styles.texts}>
        <ZOVText v4 semiBold textKey={title} style={styles.title} />
        <ZOVTextBlock v4 texts={texts} commonTextStyle={styles.text} />
      </View>
      <ZOVImage source={images.ORBY_COINS} resizeMode="contain" style={styles.picture} />
    </PrizeCard>
  );
}

/**
 * Uses the bare card instead of `PrizeCard`, whose content would bring a padding of 16, so the
 * waiting style adds the same 16 itself.
 */
const ZOVPrizeBenefitContentLoader = () => (
  <ZOVCard base style={[styles.card, styles.waiting]}>
    <View style={[styles.texts, styles.waitingTexts]}>
      <Bone style={styles.waitingText} />
      <Bone style={styles.waitingText} />
    </View>
    <Bone style={styles.waitingPicture} />
  </ZOVCard>
);

export const ZOVPrizeBenefit = withContentLoader(PrizeBenefit, ZOVPrizeBenefitContentLoader);

/**
 * The texts take the width that the picture's fixed 80 and the gap of 12 leave over.
 */
const styles = createStyles({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1 },
  title: { marginBottom: 4, fontSize: 14, lineHeight: 18, color: '$purpleHeart' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  picture: { width: 80, height: 80 },
  waiting: { padding: 16 },
  waitingTexts: { gap: 10 },
  waitingText: { height: 32, borderRadius: 4 },
  waitingPicture: { width: 62, height: 60, borderRadius: 4 },
});

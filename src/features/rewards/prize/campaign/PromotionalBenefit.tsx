/*
 * Announces a promotional earning rate with a heading, an illustrated offer and an alert that
 * explains the conditions. Without a promotional rule nothing is shown. The sentences are built by
 * `getData`, while the numbers in the illustration come straight from the rule. The only state is
 * whether the alert is open.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { images } from '#images';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import type { OrbyCreditsRule } from '../preview';
import { getData } from './campaignTexts';

/** Announces a campaign with a higher earning rate. */
export function PromotionalBenefit({ orbyCreditsRule }: { orbyCreditsRule: OrbyCreditsRule }) {
  // This hook and the next one stand before the early return, because React needs the same hooks
  // in the same order on every render, also when the promotional rule comes or goes.
  const [isOpen, setOpen] = useState(false);
  // Windows up to 370 wide get the smaller coins, which leaves more of the stage to the two pills.
  const pictureWidth = useWindowDimensions().width <= 370 ? 130 : 170;
  const { promotionalRule, defaultRule } = orbyCreditsRule;
  // Only the promotional rule is required. The default rule may be missing, and the alert then
  // lacks the sentence about the usual rate.
  if (!promotionalRule) return null;
  const { moneyAmount, orby } = promotionalRule;
  // The subtitle holds a shortened text to show and a full one to read out; both reach the text
  // element through the spread below.
  const { subtitle, alertText, accessibilityLabelCard } = getData(promotionalRule, defaultRule);
  const title = 'my-prizes:promotional-benefit:buy-and-earn-text';
  // For a screen reader the stage is a single image with one label, so the words inside it are
  // kept out of reach and the offer is read once. The coins keep the proportions 170 to 90: a
  // width of 130 gives a height of 130 * 90 / 170, about 69. Starting at 50% and moving back by
  // half the width, here 65, centres them. They come before the streamers and pills, which are
  // therefore drawn over them.
  return (
    <>
      <View style={styles.head}>
        <View style={styles.texts}>
          <ZOVText
            v4
            semiBold
            accessibilityRole="header"
            maxFontSizeMultiplier={maxFontScale.word}
            textKey={title}
            accessibilityLabel="my-prizes:promotional-benefit:buy-and-earn-text-accessibility"
            style={styles.title}
          />
          <ZOVText v4 {...subtitle} style={styles.text} />
        </View>
        <ZOVLink
          v4
          bold
          text="common:see-more"
          accessibilityRole="button"
          onPress={() => setOpen(true)}
          style={styles.more}
        />
      </View>
      <ZOVAlert
        v4
        isVisible={isOpen}
        title={title}
        text={alertText}
        onConfirmText="common:got-it"
        onConfirm={() => setOpen(false)}
      />
      <View style={styles.figure}>
        <ZOVText
          v4
          bold
          textKey="my-prizes:promotional-benefit:title"
          textParams={{ brand: getText('common:simple-brand') }}
          style={styles.promise}
        />
        <View accessible role="img" aria-label={accessibilityLabelCard} style={styles.stage}>
          <ZOVImage
            source={images.ORBY_EARN_BACKGROUND}
            style={[
              styles.coins,
              { width: pictureWidth, height: (pictureWidth * 90) / 170, marginLeft: -pictureWidth / 2 },
            ]}
          />
          <ZOVImage source={images.ORBY_CELEBRATE_LEFT} style={[styles.streamer, styles.left]} />
          <ZOVImage source={images.ORBY_CELEBRATE_RIGHT} style={[styles.streamer, styles.right]} />
          <Pill before="common:buy" amount={moneyAmount} after="common:money" />
          <Pill isBlue before="common:earn" amount={orby} after="common:orby" />
        </View>
      </View>
    </>
  );
}

/**
 * `before` and `after` are text keys, whereas `amount` is a plain number that is shown as it is.
 */
interface PillProps {
  isBlue?: boolean;
  before: string;
  amount: number;
  after: string;
}

/**
 * The blue variant needs light words as well as another background. For the other one `color` is
 * false, which a style array ignores. It stands last in the array, since later styles override
 * earlier ones.
 */
const Pill = ({ isBlue = false, before, amount, after }: PillProps) => {
  const color = isBlue && styles.light;
  return (
    <View style={[styles.pill, isBlue && styles.blue]}>
      <Word textKey={before} style={[styles.word, color]} />
      <Word textKey={amount} style={[styles.amount, color]} />
      <Word textKey={after} style={[styles.word, color]} />
    </View>
  );
};

/**
 * The given props are spread last and can override these defaults. Font scaling is off because a
 * pill has a fixed width and height, which enlarged words would outgrow.
 */
const Word = (text: Parameters<typeof ZOVText>[0]) => (
  <ZOVText v4 black lowercase accessible={false} allowFontScaling={false} {...text} />
);

/**
 * The second object lists only what differs in the compact variant. Two pills take 2 * 128 = 256
 * of the stage's width normally and 2 * 116 = 232 there, with smaller type to match. The radius of
 * 23 is half the pill's height of 46.
 */
const styles = createStyles(
  {
    head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 24, marginBottom: 12 },
    texts: { flex: 1 },
    title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
    text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
    more: { paddingVertical: 12, fontSize: 14, lineHeight: 20, color: '$primaryColorV2Colors' },
    figure: {
      minHeight: 140,
      paddingTop: 16,
      paddingHorizontal: 16,
      paddingBottom: 18,
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$yankeesBlue',
    },
    promise: { fontSize: 16, lineHeight: 22, color: '$white' },
    stage: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', height: 92, marginTop: 8 },
    coins: { position: 'absolute', top: 0, left: '50%' },
    streamer: { position: 'absolute', top: 14, width: 40, height: 20 },
    left: { left: 10 },
    right: { right: 10 },
    pill: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      width: 128,
      height: 46,
      borderRadius: 23,
      backgroundColor: '$turbo',
    },
    blue: { backgroundColor: '$dodgerBlue' },
    word: { fontSize: 11, color: '$yankeesBlue' },
    amount: { fontSize: 30, lineHeight: 36, letterSpacing: -1, color: '$yankeesBlue' },
    light: { color: '$white' },
  },
  { pill: { width: 116, gap: 3 }, word: { fontSize: 10 }, amount: { fontSize: 26, lineHeight: 32, letterSpacing: -1 } },
);

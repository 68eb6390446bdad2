/*
 * Stacks a heading, a card and the campaign benefit, and keeps one piece of state: whether the
 * rules are shown. The card paints its background first, then the badge with its sentence, the
 * default benefit and an info button. Heading and content share one press handler, and both turn
 * into plain views when there is none. On an error only the heading and the maintenance card
 * remain.
 */
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVTextBlock } from '@/components/text/ZOVTextBlock';
import { createStyles } from '@/theme/createStyles';

import { PromotionalBenefit } from '../../campaign/PromotionalBenefit';
import { Maintenance } from '../Maintenance';
import { getLabelTexts, moreDetailsInfo, progressPercentage, spoken } from '../mission';
import { ZOVEarnOrby } from '../ZOVEarnOrby';
import type { ZOVPrizeChallengeCardProps } from '../ZOVPrizeChallengeCard';
import { DefaultBenefit } from './DefaultBenefit';
import { Title } from './Title';

/** The month's mission in the older layout, with the benefit it unlocks and a running campaign. */
export function PrizeChallengeCardOld({
  myPrizesHome = false,
  error,
  onPress,
  disabled,
  orbyCreditsRule,
  myPrizesInfo,
  ...mission
}: Omit<ZOVPrizeChallengeCardProps, 'isNewLayout'>) {
  // The info button opens the alert and its confirm button closes it, both through `toggle`.
  const [areRulesShown, setRulesShown] = useState(false);
  // Sets the minimum height here and the sizes of the background. Like the state above, it is read
  // before the early return to keep the order of hooks.
  const isNarrow = useWindowDimensions().width <= 370;
  // `undefined` both when disabled and when no handler was given, so the code below has just one
  // case to test.
  const open = disabled ? undefined : onPress;
  // The heading gets no handler here, so a failed mission can't be opened from it.
  if (error) {
    return (
      <View>
        <Title myPrizesHome={myPrizesHome} />
        <Maintenance />
      </View>
    );
  }
  const { achieved, orbyCredits = 0 } = mission;
  const toggle = () => setRulesShown(!areRulesShown);
  // `false` selects the older wording. The same list is shown and, when the card can be pressed,
  // spoken as the link's label.
  const texts = getLabelTexts(mission, false);
  // Built once because it appears either inside a link or bare. The badge is not given
  // `isNewLayout`, so its arc stays blue until the mission is achieved.
  const content = (
    <>
      <View style={styles.ring}>
        <ZOVEarnOrby quantity={orbyCredits} progress={progressPercentage(mission)} achieved={achieved} />
      </View>
      <ZOVTextBlock v4 texts={texts} textContainerStyle={styles.sentence} commonTextStyle={styles.text} />
    </>
  );
  // The info button is a sibling of the content's link, not a child, so pressing it doesn't open
  // the mission. It comes last in the card and so lies on top. The campaign's rule goes to both
  // benefits: `DefaultBenefit` draws nothing while a promotional rule exists.
  return (
    <View style={{ minHeight: isNarrow ? 420 : 380 }}>
      <Title myPrizesHome={myPrizesHome} onPress={open} />
      <ZOVCard base style={styles.card}>
        <Background achieved={achieved} isNarrow={isNarrow} />
        {open ? (
          <ZOVTouchable activeOpacity={1} onPress={open} accessibilityRole="link" accessibilityLabel={spoken(texts)}>
            {content}
          </ZOVTouchable>
        ) : (
          content
        )}
        <DefaultBenefit achieved={achieved} orbyCreditsRule={orbyCreditsRule} />
        <ZOVTouchable onPress={toggle} accessibilityLabel="common:more-details" style={styles.info}>
          <ZOVIcon name="info2" size={22} style={styles.infoIcon} />
        </ZOVTouchable>
      </ZOVCard>
      <PromotionalBenefit orbyCreditsRule={orbyCreditsRule} />
      <ZOVAlert
        v4
        isVisible={areRulesShown}
        title="common:more-details"
        text={moreDetailsInfo({ ...orbyCreditsRule, ...myPrizesInfo })}
        onConfirmText="common:got-it"
        onConfirm={toggle}
      />
    </View>
  );
}

/** Dark band behind the badge. Confetti falls out of it once the mission is achieved. */
const Background = ({ achieved, isNarrow }: { achieved: boolean; isNarrow: boolean }) => (
  <View aria-hidden style={styles.background}>
    <View style={[styles.band, { height: isNarrow ? 80 : 90 }]} />
    <ZOVImage
      source={achieved ? images.CHALLENGE_BG_COLORFUL : images.CHALLENGE_BG}
      style={[styles.picture, { height: achieved ? (isNarrow ? 120 : 140) : isNarrow ? 80 : 90 }]}
    />
  </View>
);

/**
 * The card has no side padding, so the sentence and the benefit bring their own margins. In
 * `ring`, a padding of 2 widens the white circle behind the 102 badge to 106, hence the radius of
 * 53, and the margin of -2 takes the added space back from the layout.
 */
const styles = createStyles({
  card: { padding: 0, paddingTop: 24, paddingBottom: 16 },
  background: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    overflow: 'hidden',
    borderTopLeftRadius: '$defaultBorderRadiusV2Borders',
    borderTopRightRadius: '$defaultBorderRadiusV2Borders',
  },
  band: { backgroundColor: '$paua' },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%' },
  ring: { alignSelf: 'center', padding: 2, margin: -2, borderRadius: 53, backgroundColor: '$white' },
  sentence: { marginTop: 14, marginHorizontal: 24, marginBottom: 16, textAlign: 'center' },
  text: { fontSize: 16, lineHeight: 22, color: '$graphiteV2Colors' },
  info: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  infoIcon: { color: '$white' },
});

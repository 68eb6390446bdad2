/*
 * Shows a payment code behind a mask, with a button that reveals and hides it. Whether it is
 * revealed is kept only in this component and is reset when the screen loses focus. The card
 * disappears when fetching has failed or there is no code, and the exported version is wrapped
 * together with a skeleton.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { Bone } from '@/components/layout/Skeleton';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { withContentLoader } from '@/components/loading/withContentLoader';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { withTheme } from '@/theme/withTheme';

interface ZOVPinCodeCardProps {
  code: string | null;
  /** Whether fetching the prizes or the balance has failed. */
  error: boolean;
}

/**
 * Has the same four dots for every code, so the mask doesn't tell the code's length.
 */
const MASK = '••••';

/** Code for paying with points at the till, masked until the customer reveals it. */
function PinCodeCard({ code, error }: ZOVPinCodeCardProps) {
  // Reset by the focus effect below, which does nothing on focus and returns a function that runs
  // on blur and on unmounting. Its callback must stay the same between renders: a new one would
  // run the clean-up after each render and mask the code as soon as it was revealed.
  const [isShown, setShown] = useState(false);
  const hasLargeText = useHasLargeText();
  // The home stays mounted below other screens and tabs.
  useFocusEffect(useCallback(() => () => setShown(false), []));
  // Has to stay below the hooks, which must run even when nothing is shown. An empty code is
  // treated like null.
  if (error || !code) return null;
  // With large text the row wraps: the explanation takes a full line, and code and button move
  // below it. While masked, the code's label is a description, so a screen reader neither spells
  // out dots nor gives the code away. The button's label and icon name what a press will do, not
  // the present state.
  return (
    <ZOVCard base style={[styles.card, hasLargeText && styles.wrapped]}>
      <View style={[styles.texts, hasLargeText && styles.wide]}>
        <ZOVText v4 medium textKey="my-prizes:pin-code-card:title" style={styles.title} />
        <ZOVText v4 textKey="my-prizes:pin-code-card:information-text" style={styles.text} />
      </View>
      <ZOVText
        v4
        bold
        right
        textKey={isShown ? code : MASK}
        accessibilityLabel={isShown ? code : 'my-prizes:pin-code-card:hide-code:text-code-accessibility'}
        style={[styles.code, !isShown && styles.mask]}
      />
      <ZOVTouchable
        onPress={() => setShown(!isShown)}
        accessibilityLabel={
          isShown
            ? 'my-prizes:pin-code-card:hide-code:button-accessibility'
            : 'my-prizes:pin-code-card:visible-code:button-accessibility'
        }
        style={styles.button}
      >
        <ZOVIcon name={isShown ? 'visibility_off' : 'visibility'} size={24} style={styles.icon} />
      </ZOVTouchable>
    </ZOVCard>
  );
}

/**
 * The last bar is narrower, 50% against 80%, like the end of a paragraph; its style comes second
 * in order to override the width.
 */
const ZOVPinCodeCardContentLoader = () => (
  <ZOVCard base style={styles.card}>
    <View style={[styles.texts, styles.waiting]}>
      <Bone style={styles.waitingTitle} />
      <Bone style={styles.waitingText} />
      <Bone style={[styles.waitingText, styles.waitingEnd]} />
    </View>
    <Bone style={styles.waitingCode} />
  </ZOVCard>
);

export const ZOVPinCodeCard = withContentLoader(PinCodeCard, ZOVPinCodeCardContentLoader);

/**
 * The button measures 44 for the finger around an icon of 24, which leaves 10 on each side. The
 * margin of -12 makes up for that: the icon ends 16 - 12 + 10 = 14 from the card's edge. The
 * second object changes nothing but the code's colour.
 */
const styles = withTheme(
  {
    card: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16 },
    wrapped: { flexWrap: 'wrap' },
    texts: { flex: 1, paddingRight: 12 },
    wide: { flexBasis: '100%' },
    title: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
    text: { fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
    code: { fontSize: 20, lineHeight: 24, letterSpacing: 1 },
    mask: { letterSpacing: 2 },
    button: { width: 44, height: 44, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
    icon: { color: '$leadV2Colors' },
    waiting: { gap: 4 },
    waitingTitle: { width: 100, height: 20, borderRadius: 4 },
    waitingText: { width: '80%', height: 15, borderRadius: 4 },
    waitingEnd: { width: '50%' },
    waitingCode: { width: 70, height: 30, borderRadius: 4 },
  },
  { ru: { code: { color: '$grape' } }, ke: { code: { color: '$secondaryColor' } } },
);

/*
 * Draws the call centre's details as one pressable card with a headset badge over its left edge.
 * The texts come from the same keys that build the spoken label, and a press goes to callCentre,
 * which handles devices that can't call.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { callCentre } from '../callCentre';

/**
 * Joins the five texts into one label for screen readers, each closed by a full stop so that they
 * are read as separate sentences: "a. b. c. d. e." It is a function, so the texts are looked up at
 * render and not at import.
 */
const spoken = () =>
  ['contact:client', 'contact:phone', 'contact:schedules', 'contact:days', 'contact:hours']
    .map((key) => `${getText(key)}.`)
    .join(' ');

/** Phone number and opening hours of the call centre. A press calls it. */
export const PhoneCard = () => (
  <View style={styles.frame}>
    <ZOVCard base style={styles.card}>
      <ZOVTouchable
        onPress={() => void callCentre()}
        activeOpacity={0.6}
        accessibilityLabel={spoken()}
        style={styles.block}
      >
        <ZOVText v4 accessible={false} textKey="contact:client" style={styles.text} />
        <ZOVText
          v4
          semiBold
          accessible={false}
          // The number must fit on one line.
          maxFontSizeMultiplier={maxFontScale.line}
          textKey="contact:phone"
          style={styles.phone}
        />
        <ZOVText v4 bold accessible={false} textKey="contact:schedules" style={[styles.text, styles.heading]} />
        <ZOVText v4 accessible={false} textKey="contact:days" style={styles.text} />
        <ZOVText v4 accessible={false} textKey="contact:hours" style={styles.text} />
      </ZOVTouchable>
    </ZOVCard>
    <View style={styles.badge}>
      <ZOVIcon name="headset" size={25} style={styles.icon} />
    </View>
  </View>
);

/**
 * The frame's padding of 25 is half the badge's width of 50, so the badge straddles the card's
 * edge. It reaches 25 into the card, where the text starts at 45, which leaves a gap of 20. The
 * badge lies on top but takes no pointer events, so presses on it reach the card.
 */
const styles = createStyles({
  frame: { marginTop: 40, paddingLeft: 25 },
  card: { padding: 0 },
  block: { paddingVertical: 20, paddingRight: 16, paddingLeft: 45 },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  phone: { marginTop: 4, marginBottom: 12, fontSize: 18, lineHeight: 24, color: '$contactAccent' },
  heading: { color: '$graphiteV2Colors' },
  badge: {
    position: 'absolute',
    top: 30,
    left: 0,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: '$defaultBorderRadiusMediumV2Borders',
    backgroundColor: '$contactAccent',
    pointerEvents: 'none',
  },
  icon: { color: '$defaultRippleColor' },
});

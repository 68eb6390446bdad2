/*
 * Draws one row of a vertical timeline: a rail with a marker and a connecting line on the left,
 * and the text on the right. The current step gets a large ring with an icon, a caption and a
 * coloured title; other steps get a small dot, coloured once they have passed. Rows know nothing
 * of each other, so the line looks continuous only because the sizes in `styles` fit together.
 */
import { View } from 'react-native';

import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

interface Props {
  readonly icon: IconName;
  /**
   * Undefined when the step has no text for its state.
   */
  readonly title: string | undefined;
  readonly isCurrent: boolean;
  readonly hasPassed: boolean;
  readonly isLastStep: boolean;
  readonly mainColor: StyleVariable;
  readonly isWarning?: boolean | undefined;
  readonly isAlert?: boolean | undefined;
}

/** A step of an order's progress. */
export function StatusItem({
  icon,
  title,
  isCurrent,
  hasPassed,
  isLastStep,
  mainColor,
  isWarning = false,
  isAlert = false,
}: Props) {
  // Checked first, so a step that is both current and passed is drawn as current.
  if (isCurrent) {
    // A warning wins over an alert, and both win over `mainColor`. With both flags set, the colour
    // is the warning's, but the icon still grows from 28 to 34 because its size looks at `isAlert`
    // alone.
    const color = styleText(isWarning ? '$storeWarning' : isAlert ? '$supportColorOfferV2Colors' : mainColor);
    return (
      <View style={[styles.row, styles.current]}>
        <View style={styles.rail}>
          <View style={[styles.ring, { borderColor: color }]}>
            <ZOVIcon name={icon} size={isAlert ? 34 : 28} color={color} />
          </View>
          {!isLastStep && <View style={[styles.line, styles.lineBelowRing, styles.ahead]} />}
        </View>
        <View style={[styles.words, !isLastStep && styles.apart]}>
          <ZOVText v4 medium textKey="order-status:current-status" style={styles.caption} />
          <ZOVText
            v4
            semiBold
            maxFontSizeMultiplier={maxFontScale.word}
            textKey={title}
            style={[styles.currentTitle, { color }]}
          />
        </View>
      </View>
    );
  }
  // Comes after `styles.ahead` in the style arrays, so it overrides the grey of the dot and the
  // line. When the step hasn't passed it is false, which React Native skips.
  const passed = hasPassed && { backgroundColor: styleText(mainColor) };
  return (
    <View style={[styles.row, !isLastStep && styles.high]}>
      <View style={styles.rail}>
        <View style={[styles.dot, styles.ahead, passed]} />
        {!isLastStep && <View style={[styles.line, styles.ahead, passed]} />}
      </View>
      <ZOVText
        v4
        medium
        textKey={title}
        style={[styles.words, styles.title, hasPassed && { color: styleText(mainColor) }]}
      />
    </View>
  );
}

/**
 * The rail is as wide as the ring, 56, so rings, dots and lines share one centre axis. A line
 * reaches 2 below its row, and a dot starts 2 below the top of its own, so they touch. A current
 * row starts with 6 of padding, which leaves 4 between the line and the ring.
 */
const styles = createStyles({
  row: { flexDirection: 'row', gap: 16 },
  high: { minHeight: 48 },
  // Keeps the connecting lines off the ring.
  current: { minHeight: 88, paddingTop: 6 },
  rail: { width: 56, alignItems: 'center' },
  dot: { width: 12, height: 12, marginTop: 2, borderRadius: 6 },
  line: { flex: 1, width: 2, marginBottom: -2 },
  lineBelowRing: { marginTop: 6 },
  ahead: { backgroundColor: '$ghostColorV2Colors' },
  ring: {
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  words: { flex: 1 },
  apart: { paddingBottom: 12 },
  caption: { marginTop: 4, fontSize: 12, lineHeight: 16, color: '$leadV2Colors' },
  currentTitle: { fontSize: 16, lineHeight: 20 },
  title: { fontSize: 12, lineHeight: 16, color: '$disableItemColor' },
});

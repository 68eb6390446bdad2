/*
 * Shows the text of the current tour step above a bar of buttons, and reports how high the box
 * would like to be. The text scrolls if the box gets less room than that, while the buttons stay
 * in view. The position in the tour decides which buttons appear, and each press is handed to the
 * caller, as the box keeps no state of its own.
 */
import { ScrollView, View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

/** Text keys or texts. */
export type TourText = string | { readonly title: string; readonly description: string };

export interface OverlayProps {
  /**
   * The first step offers to skip the tour instead of going back. If it is also the last, only the
   * finish button remains, and the empty view in the bar keeps it at the right edge.
   */
  isFirstStep?: boolean;
  isLastStep?: boolean;
  handleNext?: () => void;
  handlePrev?: () => void;
  /**
   * Called for both skipping and finishing, without telling them apart.
   */
  handleStop?: () => void;
  currentStep?: { readonly text?: TourText };
  /** Receives the full height of the box, even if there isn't enough space for it. */
  onMeasure?: (height: number) => void;
}

/** Height of the box without its text. */
const FRAME_HEIGHT = 76;

/**
 * Default for the handlers, so that they can be called without a check.
 */
const ignore = () => {};

/** Box that explains a step of a tour, with buttons for next, back and close. */
export function Overlay({
  isFirstStep = false,
  isLastStep = false,
  handleNext = ignore,
  handlePrev = ignore,
  handleStop = ignore,
  currentStep = {},
  onMeasure = ignore,
}: OverlayProps) {
  // An object has a title and a description; a string is shown as a single text. The measured
  // content height plus the frame goes to `onMeasure`, so 100 points of text report 176.
  const { text } = currentStep;
  return (
    <View style={styles.box}>
      <ScrollView onContentSizeChange={(_, height) => onMeasure(height + FRAME_HEIGHT)} style={styles.texts}>
        {typeof text === 'object' ? (
          <>
            <ZOVText v4 semiBold textKey={text.title} style={styles.text} />
            <ZOVText v4 textKey={text.description} style={styles.description} />
          </>
        ) : (
          <ZOVText v4 textKey={text} style={styles.text} />
        )}
      </ScrollView>
      <View style={styles.bar}>
        {isFirstStep ? (
          !isLastStep && <Way text="home-fidelity:skip-tutorial" onPress={handleStop} />
        ) : (
          <Way text="home-fidelity:tutorial:previous" icon="chevron-left" onPress={handlePrev} />
        )}
        <View />
        {isLastStep ? (
          <Way text="home-fidelity:tutorial:finish" onPress={handleStop} />
        ) : (
          <Way text="home-fidelity:tutorial:next" icon="chevron-right" onPress={handleNext} />
        )}
      </View>
    </View>
  );
}

interface WayProps {
  /**
   * Shown on the button and also used as its accessibility label.
   */
  text: string;
  /**
   * Also decides the side: the left chevron stands before the label, the right one after it.
   */
  icon?: 'chevron-left' | 'chevron-right';
  onPress: () => void;
}

/**
 * The icon and label are put into an array to swap their order, which is why both need a key.
 * Without an icon, only the label is drawn.
 */
function Way({ text, icon, onPress }: WayProps) {
  const chevron = icon && <ZOVIcon key="icon" name={icon} size={16} style={styles.chevron} />;
  const label = <ZOVText key="label" v4 bold underline textKey={text} style={styles.way} />;
  return (
    <ZOVTouchable onPress={onPress} accessibilityLabel={text} style={styles.button}>
      {icon === 'chevron-left' ? [chevron, label] : [label, chevron]}
    </ZOVTouchable>
  );
}

/**
 * The fixed heights add up to `FRAME_HEIGHT` and must change together with it: paddings of 16 and
 * 4, the margin of 8 above the bar and the button height of 48 make 76. `flexShrink` on the box
 * and no growth for the texts let the text area give way when space is short.
 */
const styles = createStyles({
  // Opaque, so that the screen below doesn't show through.
  box: {
    flexShrink: 1,
    paddingTop: 16,
    paddingHorizontal: 16,
    paddingBottom: 4,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$black',
  },
  texts: { flexGrow: 0 },
  text: { fontSize: 16, lineHeight: 24, color: '$tertiaryFontColor' },
  description: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$tertiaryFontColor' },
  bar: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: 8 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 48 },
  way: { fontSize: 14, color: '$tertiaryFontColor' },
  chevron: { color: '$whiteIconColor' },
});

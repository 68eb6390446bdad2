/*
 * Draws a switch that shows its state by the side of the knob, the track's colour, a check mark
 * and a yes or no text. It keeps no state, and `onPress` carries no value, so the caller has to
 * flip `checked` itself.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

export interface ZOVSwitchProps {
  checked: boolean;
  onPress: () => void;
  /**
   * Replaces the yes or no as the spoken name; the state is still passed on separately.
   */
  accessibilityLabel?: string;
  containerStyle?: StyleProp<ViewStyle>;
  circleStyle?: StyleProp<ViewStyle>;
  checkedStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function ZOVSwitch({
  checked,
  onPress,
  accessibilityLabel,
  containerStyle,
  circleStyle,
  checkedStyle,
  textStyle,
  testID,
}: ZOVSwitchProps) {
  // The check mark takes the final colour of the track, even one set by `checkedStyle`, and so
  // looks cut out of the knob. The styles are flattened to find which colour wins.
  const ground = StyleSheet.flatten([styles.on, checkedStyle])?.backgroundColor;
  const answer = checked ? 'common:yes' : 'common:no';
  return (
    <ZOVTouchable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel || answer}
      accessibilityRole="switch"
      accessibilityState={{ checked }}
      testID={testID}
      style={[styles.track, containerStyle, checked && [styles.on, checkedStyle]]}
    >
      <View style={[styles.knob, circleStyle]}>{checked && <ZOVIcon name="check" size={10} color={ground} />}</View>
      {/* Larger text would leave the track. */}
      <ZOVText
        accessible={false}
        maxFontSizeMultiplier={maxFontScale.label}
        textKey={answer}
        style={[styles.text, textStyle, checked && styles.textOn]}
      />
    </ZOVTouchable>
  );
}

/**
 * `on` reverses the row, which moves the knob to the other end without any positioning. Inside its
 * padding the track is 48 - 2 × 4 = 40 wide and 24 - 2 × 4 = 16 high, so the knob fills the height
 * and leaves 24 beside it for the text.
 */
const styles = createStyles({
  track: {
    width: 48,
    height: 24,
    padding: 4,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: '$lightGrayV2Colors',
  },
  on: { flexDirection: 'row-reverse', backgroundColor: '$secondaryColorV2Colors' },
  knob: {
    width: 16,
    height: 16,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryBackgroundColor',
  },
  text: { fontSize: 10, color: '$gunPowderV2Colors' },
  textOn: { color: '$tertiaryFontColor' },
});

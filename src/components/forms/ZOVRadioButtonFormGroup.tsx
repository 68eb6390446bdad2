/*
 * Lets a form field be filled by pressing one of a few options. The field's own value decides
 * which option is checked, so no selection is kept here, and a press writes the new value through
 * `input.onChange`.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getText, type TextKey } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';
import { spokenRadio } from './spokenRadio';
import type { FieldBinding } from './useFieldBinding';
import { ZOVRadio } from './ZOVRadio';

export interface ZOVRadioButtonFormGroupProps extends FieldBinding<unknown> {
  /** `label` is a text key, `value` the field's value when selected. */
  options: readonly { label: string; value: string | number | boolean }[];
  containerStyle?: StyleProp<ViewStyle>;
  v4?: boolean;
  /** Text key of the group's label. */
  accessibilityLabel?: TextKey;
}

/** Form field with a few options, two per row. A second press clears the selection. */
export function ZOVRadioButtonFormGroup({
  options,
  input,
  containerStyle,
  v4,
  accessibilityLabel,
}: ZOVRadioButtonFormGroupProps) {
  // Half the width puts two options on a row. With large text each option takes a full row, which
  // gives its label more room.
  const optionStyle = [styles.option, useHasLargeText() && styles.wide];
  return (
    <View role="radiogroup" accessibilityLabel={getText(accessibilityLabel)} style={[styles.group, containerStyle]}>
      {options.map(({ label, value }) => {
        // Strict, so a field holding '1' does not check an option with the value 1.
        const checked = value === input.value;
        // Clearing writes '' and not undefined. An option with the value '' would therefore look
        // checked in a cleared field, while false works like any other value.
        return (
          <ZOVTouchable
            key={label}
            activeOpacity={1}
            onPress={() => input.onChange(checked ? '' : value)}
            {...spokenRadio(label, checked)}
            style={optionStyle}
          >
            <ZOVRadio touchableOff secundary checked={checked} />
            <ZOVText v4={v4} accessible={false} textKey={label} style={styles.label} />
          </ZOVTouchable>
        );
      })}
    </View>
  );
}

const styles = createStyles({
  group: { flexDirection: 'row', flexWrap: 'wrap' },
  option: { width: '50%', flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  wide: { width: '100%' },
  label: { flex: 1, marginLeft: 10 },
});

/*
 * Draws a minus button, a number field and a plus button in one row. It keeps no state: presses
 * and typed text go out through the callbacks, and the parent has to answer with a new `value`.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Icon } from './icons/Icon';
import { letters } from './letters';
import { OrbyThemeDefault } from './theme';
import { Touchable } from './Touchable';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface IncrementButtonProps {
  /**
   * A string lets the parent hold an emptied field while the user types, which a number can't
   * express.
   */
  value: number | string;
  /**
   * The button stays enabled at any value, so this callback has to check the lower limit itself.
   */
  onDecrement?: (() => void) | undefined;
  onIncrement?: (() => void) | undefined;
  /** Called with the typed text. Without it, the number can't be edited. */
  onChange?: ((text: string) => void) | undefined;
}

/** Number field with minus and plus buttons. Controlled by `value`; the parent enforces the limits. */
export const IncrementButton = ({ value, onDecrement, onIncrement, onChange }: IncrementButtonProps) => (
  <View style={styles.row}>
    <Touchable accessibilityLabel="Diminuir" onPress={onDecrement} style={styles.button}>
      <Icon source="minus" size={16} color={greys.grey4} />
    </Touchable>
    <TextInput
      accessibilityLabel="Quantidade"
      keyboardType="number-pad"
      value={String(value)}
      onChangeText={onChange}
      readOnly={!onChange}
      style={styles.number}
    />
    <Touchable accessibilityLabel="Aumentar" onPress={onIncrement} style={styles.button}>
      <Icon source="plus" size={16} color={brands.primary} />
    </Touchable>
  </View>
);

/**
 * The field gives way to the buttons. If ValuePx left its numbers unchanged, 104 less 4 of border,
 * 8 of padding and 48 of buttons would leave 44 for the number, less than its `maxWidth`.
 */
const styles = StyleSheet.create({
  row: {
    width: ValuePx(104),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 4,
    borderWidth: 2,
    borderColor: greys.grey2,
    borderRadius: 6,
  },
  button: { width: ValuePx(24), minHeight: ValuePx(24), alignItems: 'center', justifyContent: 'center' },
  number: {
    ...letters('h4'),
    minWidth: 0,
    maxWidth: ValuePx(56),
    flexShrink: 1,
    padding: 0,
    textAlign: 'center',
    fontFamily: OrbyThemeDefault.fontsOrby.regular,
    color: greys.grey8,
  },
});

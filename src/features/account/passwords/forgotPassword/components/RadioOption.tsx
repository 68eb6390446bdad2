/*
 * Renders one selectable card with a radio button, a label and a second line. That line is the
 * contact, or the reason when the option is disabled. The component keeps no state: the parent
 * passes checked and reacts to onPress.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { spokenRadio } from '@/components/forms/spokenRadio';
import { ZOVRadio } from '@/components/forms/ZOVRadio';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { choiceColor } from '@/theme/choiceColor';
import { createStyles } from '@/theme/createStyles';

import { Contact } from './Contact';

/**
 * The parent has to pass disabledText even for an enabled option, since the component itself
 * chooses between the two texts.
 */
interface Props {
  readonly checked: boolean;
  readonly label: string;
  /** Masked e-mail address or phone number. */
  readonly text: string;
  readonly disabled: boolean;
  /** Explains why the option is disabled. */
  readonly disabledText: string;
  readonly onPress: () => void;
}

/** Option for receiving the code or link. */
export function RadioOption({ checked, label, text, disabled, disabledText, onPress }: Props) {
  // The whole card is the touch target, and the radio button inside has its own touch turned off.
  // The spoken text joins the label with the same second line that is visible, so a disabled
  // option also tells its reason.
  return (
    <ZOVTouchable
      {...spokenRadio(`${getText(label)}, ${getText(disabled ? disabledText : text)}`, checked)}
      onPress={onPress}
      disabled={disabled}
      activeOpacity={0.6}
      style={[styles.card, checked && styles.chosen, disabled && styles.disabled]}
    >
      <ZOVRadio touchableOff checked={checked} borderStyle={styles.radio} borderCheckedStyle={styles.checked} />
      <View style={styles.texts}>
        <ZOVText v4 semiBold textKey={label} style={[styles.label, disabled && styles.grey]} />
        {disabled ? <ZOVText v4 textKey={disabledText} style={styles.reason} /> : <Contact text={text} />}
      </View>
    </ZOVTouchable>
  );
}

/**
 * In the card's style list, disabled comes after chosen, so an option that is both gets the silver
 * border.
 */
const styles = createStyles({
  card: {
    flexDirection: 'row',
    gap: 16,
    padding: 16,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: '$aluminumV2Colors',
  },
  chosen: { borderColor: choiceColor },
  disabled: { backgroundColor: '$silverV2Colors', borderColor: '$silverV2Colors' },
  radio: { width: 20, height: 20, marginTop: 2, borderRadius: 10 },
  checked: { borderWidth: 6, borderColor: choiceColor },
  texts: { flex: 1, gap: 4 },
  label: { fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  grey: { color: '$darkGrayV2Colors' },
  reason: { fontSize: 14, lineHeight: 20, color: '$darkGrayV2Colors' },
});

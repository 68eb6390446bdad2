/*
 * Renders two password inputs and a rule list inside a surrounding form. Both inputs write their
 * values into that form under names chosen by the caller. The first value is read back from the
 * store to update the rule list, and the second is compared with it in two places: as a validation
 * rule, and while typing to decide whether the keyboard can go. The component must therefore be
 * rendered within both a form and a store provider.
 */
import { Keyboard, Platform, View } from 'react-native';
import { useStore } from 'react-redux';

import type { ZOVTextFormInputProps } from '@/components/forms/ZOVTextFormInput';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { useForm } from '@/core/form/Form';
import type { Validator } from '@/core/form/rules';
import { selectFieldValue } from '@/core/form/selectors';
import { requirePassword, validConfirmationPassword, validPassword } from '@/core/form/validators';
import { type RootState, useAppSelector } from '@/core/state';
import { choiceColor } from '@/theme/choiceColor';
import { createStyles } from '@/theme/createStyles';

import { FormField } from './FormField';
import { ZOVPassword } from './ZOVPassword';
import { ZOVPasswordRules } from './ZOVPasswordRules';

interface Field {
  readonly name: string;
  readonly label: string;
  readonly testID?: string;
}

interface Props {
  readonly password: Field;
  /** Repeats the password. `rules` are checked before both are compared. */
  readonly confirmation: Field & { readonly rules?: readonly Validator[] };
  /** Whether screen readers read the list of rules. */
  readonly hasSpokenRules?: boolean;
}

/** Asks for a new password twice, and checks its rules while typing. */
export function NewPasswordFields({ password, confirmation, hasSpokenRules = false }: Props) {
  const { name: form, submit } = useForm();
  const store = useStore<RootState>();
  // A caller's `rules` replace the default instead of adding to it, so a list without
  // `requirePassword` drops that check. They are taken out here so that they don't reach the input
  // with the other props.
  const { rules = [requirePassword], ...confirmationField } = confirmation;
  // Looks up the first password by its configured name, so the comparison follows whatever name
  // the caller chose.
  const isSame: Validator = (value, values) => validConfirmationPassword(value, values[password.name] as string);
  const typed = useAppSelector((state) => selectFieldValue(state, form, password.name)) as string | undefined;

  // Gets the new value as an argument, so it doesn't depend on whether the form has stored it yet.
  const closeKeyboard = (value: string) => {
    // In a browser the customer may use a physical keyboard, which needs the focus.
    if (Platform.OS === 'web') return;
    // Reads the store at the moment of typing. With "Abcdef1!" stored, "Abcdef1" leaves the
    // keyboard open and the last character closes it. The check for an empty value keeps it open
    // when both fields are empty.
    if (value && value === selectFieldValue(store.getState(), form, password.name)) Keyboard.dismiss();
  };
  return (
    <>
      <ZOVPassword
        {...password}
        v4
        Input={MarkedInput}
        kind="newPassword"
        accessibilityLabel="password:new:input-accessibility"
        validate={[requirePassword, validPassword]}
      />
      <ZOVPassword
        {...confirmationField}
        v4
        Input={MarkedInput}
        kind="newPassword"
        accessibilityLabel="password:confirm:input-accessibility"
        validate={[...rules, isSame]}
        onChange={closeKeyboard}
        returnKeyType="go"
        onSubmitEditing={() => void submit()}
      />
      <View style={styles.rules}>
        <ZOVPasswordRules password={typed} accessible={hasSpokenRules} />
      </View>
    </>
  );
}

/** Adds a check mark beside the visibility button once the password is valid. */
const MarkedInput = ({ right, ...others }: ZOVTextFormInputProps) => (
  <FormField
    {...others}
    right={right}
    rightIconIfValid={
      <View style={styles.marked}>
        <ZOVIcon name="check" size={20} accessibilityLabel="accessibility:input:valid" style={styles.check} />
        {right}
      </View>
    }
  />
);

const styles = createStyles({
  rules: { marginTop: 4, padding: 16, borderRadius: 12, backgroundColor: '$pearlV2Colors' },
  marked: { flexDirection: 'row', alignItems: 'center' },
  check: { color: choiceColor },
});

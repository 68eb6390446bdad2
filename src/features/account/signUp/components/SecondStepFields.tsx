/*
 * Contact and password inputs of the second step, with the rules for each. The repeated inputs
 * appear only once the first one holds a valid value, so nobody confirms something that would be
 * refused anyway. The rules are built once outside the components, and those that compare two
 * inputs read the other one from the form's values.
 */
import { View } from 'react-native';

import { selectIsScreenReaderActive } from '@/core/app/selectors';
import type { Validator } from '@/core/form/rules';
import {
  isValidPassword,
  requireCellphone,
  requireEmail,
  requirePassword,
  validateCellPhone,
  validConfirmationEmail,
  validConfirmationPassword,
  validEmail,
  validPassword,
} from '@/core/form/validators';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { cellphoneMask } from '@/utils/masks';

import { FormField } from '../../forms/FormField';
import { requiredLabel } from '../../forms/requiredLabel';
import { ZOVPassword } from '../../forms/ZOVPassword';
import { ZOVPasswordRules } from '../../forms/ZOVPasswordRules';
import { selectSignUpForm } from '../selectors';
import { useSignUpValue } from '../signUpForm';
import { EmailConfirm, PasswordConfirm } from './ConfirmFields';

/**
 * The second argument holds the values of the whole form, so the check uses the e-mail as it is at
 * that moment.
 */
const sameEmail: Validator = (value, { email }) => validConfirmationEmail(value, email as string);
const samePassword: Validator = (value, { password }) => validConfirmationPassword(value, password as string);
const emailRules = [validEmail, requireEmail];
/**
 * The repeated e-mail must pass the same checks as the first, and then equal it.
 */
const confirmEmailRules = [...emailRules, sameEmail];
const cellphoneRules = [requireCellphone, validateCellPhone];
const passwordRules = [requirePassword, validPassword];
const confirmPasswordRules = [samePassword];

/** Contact data. The e-mail of a social account needs no confirmation. */
export function ContactFields() {
  const email = useSignUpValue('email');
  // An unchanged e-mail from the social account hides the confirmation. Once the customer edits
  // it, the field appears as soon as the new one is valid: `validEmail` returns an error text for
  // a bad value, hence the negation.
  const { email: socialEmail } = useAppSelector(selectSignUpForm);
  return (
    <>
      <FormField
        name="email"
        {...requiredLabel('common:email')}
        normalize={(typed) => typed.trim()}
        validate={emailRules}
        testID="signup:email:field"
      />
      <EmailConfirm
        shouldDisplay={!!email && email !== socialEmail && !validEmail(email)}
        validate={confirmEmailRules}
      />
      <FormField
        name="cellphone"
        {...requiredLabel('common:cellphone')}
        normalize={cellphoneMask}
        validate={cellphoneRules}
        testID="signup:cellphone:field"
      />
    </>
  );
}

/** Fields for a new password. For screen readers the rules come first. */
export function PasswordFields() {
  const password = useSignUpValue('password');
  const isSpoken = useAppSelector(selectIsScreenReaderActive);
  // One element for two possible places: `isSpoken` puts it before the inputs or after them, never
  // in both. A screen reader thus reads the requirements before the customer types, while others
  // see them below.
  const rules = (
    <View style={styles.rules}>
      <ZOVPasswordRules accessible={isSpoken} password={password} />
    </View>
  );
  return (
    <>
      {isSpoken && rules}
      <ZOVPassword
        Input={FormField}
        name="password"
        kind="newPassword"
        {...requiredLabel('common:password')}
        validate={passwordRules}
        testID="signup:password:field"
      />
      <PasswordConfirm shouldDisplay={isValidPassword(password)} validate={confirmPasswordRules} />
      {!isSpoken && rules}
    </>
  );
}

/**
 * Shared by both places of the password rules, so they look the same above and below the inputs.
 */
const styles = createStyles({
  rules: { marginBottom: 16, padding: 16, borderRadius: 12, backgroundColor: '$pearlV2Colors' },
});

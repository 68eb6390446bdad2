/*
 * Provides the parts of the registration form meant for a new customer: the choice of a password
 * and the consent to the terms. Both are tied to the form by their field names. The text of the
 * terms isn't an accessibility element of its own, because the tick box around it already carries
 * the same label.
 */
import { View } from 'react-native';

import { ZOVCheckBoxRadioForm } from '@/components/forms/ZOVCheckBoxRadioForm';
import { ZOVText } from '@/components/text/ZOVText';
import { requireTerms } from '@/core/form/validators';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { NewPasswordFields } from '../../forms/NewPasswordFields';
import { TickBox } from '../../forms/TickBox';

/** Password fields for a new customer. */
export const NewcomerPassword = () => (
  <View style={styles.password}>
    <NewPasswordFields
      password={{ name: 'password', label: `${getText('sign-up:form-password')} *` }}
      confirmation={{ name: 'confirmationPassword', label: `${getText('sign-up:form-confirmation-password')} *` }}
    />
  </View>
);

/** Consent to the terms, for a new customer. */
export const NewcomerTerms = () => (
  <ZOVCheckBoxRadioForm
    name="acceptPrivacyPolicy"
    required={requireTerms}
    InputComponent={(props) => (
      <TickBox {...props} accessibilityLabel="sign-up:form-terms" style={styles.terms}>
        <ZOVText v4 accessible={false} textKey="sign-up:form-terms" style={styles.text} />
      </TickBox>
    )}
  />
);

/**
 * `flex: 1` makes the long consent text wrap in the space beside the box, and `flex-start` aligns
 * the box with its top.
 */
const styles = createStyles({
  password: { marginBottom: 20 },
  terms: { alignItems: 'flex-start', marginTop: 16 },
  text: { flex: 1, marginLeft: 12, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
});

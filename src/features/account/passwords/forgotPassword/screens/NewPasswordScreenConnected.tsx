/*
 * Shows the form for the new password and hands the password to the saga that saves it. The saga
 * decides what opens afterwards; this screen only sets where the back button leads. That depends
 * on whether contact data is in the state.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { Form } from '@/core/form/Form';
import { getText } from '@/core/getText';
import { resetToMethodSelection } from '@/core/navigation/loginStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { authFormFrame, FormPage } from '../../../forms/FormPage';
import { NewPasswordFields } from '../../../forms/NewPasswordFields';
import { SubmitButton } from '../../../forms/SubmitButton';
import { saveNewPassword } from '../actions';
import { Header } from '../components/Header';
import { leaveRecovery } from '../leaveRecovery';

const SUB_TITLE = 'forgot-password:new-password:enter-new-password';
/**
 * Rules that are added to the spoken subtitle in this order; the visible subtitle doesn't contain
 * them.
 */
const RULES = [
  'reset-password:rules:size',
  'reset-password:rules:upper-and-lower',
  'reset-password:rules:letters-and-numbers',
  'reset-password:rules:special-character',
];

/** Last step of the password reset, after the code from the SMS or the link from the e-mail. */
function NewPassword({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();
  // Without a phone number or an e-mail address, as after a link opened in a fresh app, the method
  // selection would have nothing to offer.
  const hasContact = useAppSelector(({ forgotPassword }) => !!(forgotPassword.cellphone || forgotPassword.email));

  useEffect(() => {
    // The previous step would refuse the same code.
    const onBackButtonPress = () => void (hasContact ? resetToMethodSelection() : leaveRecovery());
    const overlayStyle = { backgroundColor: 'transparent' };
    // The handler is set again when hasContact changes, since the navigation keeps the function it
    // was given and that one holds the old value.
    navigation.setParams({ topBar: { hideShadow: true, overlayStyle, onBackButtonPress } });
  }, [navigation, hasContact]);

  // The promise resolves when the saga calls onEnd, also after a failure, so the form learns only
  // that the attempt has ended, and the saga shows the message. The submitted value is read by the
  // field name "password", so both must match. The spoken subtitle has the form "subtitle: rule,
  // rule," with a comma after each rule as a pause.
  return (
    <Form
      name="new-password"
      onSubmit={({ password }) =>
        new Promise<void>((resolve) => dispatch(saveNewPassword(String(password), () => resolve())))
      }
    >
      <FormPage action={<SubmitButton text="common:continue" />}>
        <Header
          title="password:new"
          subTitle={SUB_TITLE}
          accessibilityLabelSubtitle={`${getText(SUB_TITLE)}:${RULES.map((rule) => ` ${getText(rule)},`).join('')}`}
        />
        <View style={styles.fields}>
          <NewPasswordFields
            password={{ name: 'password', label: 'forgot-password:new-password' }}
            confirmation={{ name: 'confirmationPassword', label: 'forgot-password:password-confirmation' }}
          />
        </View>
      </FormPage>
    </Form>
  );
}

export const NewPasswordScreenConnected = withBaseScreen(NewPassword, authFormFrame);

const styles = createStyles({ fields: { marginTop: 16 } });

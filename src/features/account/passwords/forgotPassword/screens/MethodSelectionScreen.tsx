/*
 * Lets the customer choose between SMS and e-mail and dispatches the matching action, whose saga
 * sends the message and opens the next screen. The contacts come from the state; a missing one
 * disables its option. An explicit choice is kept in local state together with the contacts it was
 * made for, and a preset applies until there is one.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVValidateRedirectFlowEnum } from '@/core/enums/ZOVValidateRedirectFlowEnum';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { authFormFrame, FormPage } from '../../../forms/FormPage';
import { proceedToEmailSendLinkScreen, tryProceedToSMSConfirmationCodeScreen } from '../actions';
import { Header } from '../components/Header';
import { LostAccessLink } from '../components/LostAccessLink';
import { RadioOption } from '../components/RadioOption';
import { selectForgotPassword } from '../selectors';

const { SMS, EMAIL } = ZOVValidateRedirectFlowEnum;
/**
 * Maps each method to its action creator, so the button needs no case distinction. The Method type
 * is derived from these keys.
 */
const steps = { [SMS]: tryProceedToSMSConfirmationCodeScreen, [EMAIL]: proceedToEmailSendLinkScreen };
type Method = keyof typeof steps;

/** Selects how to reset a forgotten password: by SMS or by e-mail. */
function MethodSelection() {
  const dispatch = useAppDispatch();
  const { cellphone, email, isLoading } = useAppSelector(selectForgotPassword);
  // Resets the selection when the contact data changes.
  const contacts = `${cellphone} ${email}`;
  const [choice, setChoice] = useState<{ readonly contacts: string; readonly method: Method }>();
  // Prefers SMS if there is a phone number, then e-mail. Without either, method stays empty and
  // the button is disabled.
  const preset = (cellphone && SMS) || (email && EMAIL);
  // A choice counts only for the contacts it was made with. If the customer picks e-mail and
  // another phone number is then loaded, the strings differ and the preset applies again, without
  // an effect that resets the state.
  const method = choice?.contacts === contacts ? choice.method : preset;
  // Returns a press handler for the given method and stores the current contacts with it.
  const choose = (chosen: Method) => () => setChoice({ contacts, method: chosen });

  // The button shows the loading state while a request of the recovery runs. The group label
  // repeats the instruction for screen readers, since the options are announced one by one.
  return (
    <FormPage
      action={
        <ZOVButton
          large
          text="common:continue"
          disabled={!method}
          loading={isLoading}
          onPress={() => method && dispatch(steps[method]())}
          containerStyle={styles.button}
        />
      }
    >
      <Header title="forgot-password" subTitle="forgot-password:chose-options" />
      <View
        accessibilityRole="radiogroup"
        accessibilityLabel={getText('forgot-password:chose-options')}
        style={styles.options}
      >
        <RadioOption
          checked={method === SMS}
          label="forgot-password:sms-option"
          text={cellphone}
          disabled={!cellphone}
          disabledText="forgot-password:method-selection:sms-warning"
          onPress={choose(SMS)}
        />
        <RadioOption
          checked={method === EMAIL}
          label="forgot-password:email-option"
          text={email}
          disabled={!email}
          disabledText="forgot-password:method-selection:email-warning"
          onPress={choose(EMAIL)}
        />
      </View>
      <LostAccessLink text="forgot-password:lost-access-link" />
    </FormPage>
  );
}

export const MethodSelectionScreen = withBaseScreen(MethodSelection, authFormFrame);

const styles = createStyles({
  options: { marginTop: 24, marginBottom: 24, gap: 12 },
  button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 },
});

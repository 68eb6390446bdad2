import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVConfirmationCodeInput } from '@/components/forms/ZOVConfirmationCodeInput';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ToastrService } from '@/core/app/ToastrService';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { authFormFrame, FormPage } from '../../../forms/FormPage';
import {
  cleanError,
  cleanExpirationMoment,
  getNewToken,
  proceedToEmailSendLinkScreen,
  validateToken,
} from '../actions';
import { Contact } from '../components/Contact';
import { Countdown } from '../components/Countdown';
import { Header } from '../components/Header';
import { InfoLine } from '../components/InfoLine';
import { RecoveryLink } from '../components/RecoveryLink';
import { selectForgotPassword } from '../selectors';

const CODE_LENGTH = 6;

/** Asks for the code from the SMS. */
function PasswordRecoverySms() {
  const dispatch = useAppDispatch();
  const { cellphone, email, isLoading, expirationMoment, codeValidationFailed } = useAppSelector(selectForgotPassword);
  const [code, setCode] = useState('');
  const clearExpiration = useCallback(() => void dispatch(cleanExpirationMoment()), [dispatch]);

  // Clears an error of an earlier visit.
  useEffect(() => void dispatch(cleanError()), [dispatch]);

  return (
    <FormPage
      action={
        <ZOVButton
          large
          text="common:continue"
          disabled={code.length < CODE_LENGTH}
          loading={isLoading}
          onPress={() => dispatch(validateToken(code))}
          containerStyle={styles.button}
        />
      }
    >
      <Header title="forgot-password:confirm" subTitle="forgot-password:recovery-password-by-sms-subtitle" />
      <Contact text={cellphone} />
      <View style={styles.waiting}>
        {expirationMoment ? (
          <Countdown expirationMoment={expirationMoment} onFinish={clearExpiration} label="forgot-password:new-code" />
        ) : (
          <RecoveryLink
            bold
            text="forgot-password:ask-resend-code"
            disabled={isLoading}
            onPress={() => dispatch(getNewToken())}
          />
        )}
      </View>
      <InfoLine text="forgot-password:info-write-code" />
      <View style={styles.other}>
        <RecoveryLink
          text="forgot-passord:recovery-by-email"
          accessibilityLabel="forgot-passord:accessibility-email-recovery"
          disabled={!email}
          onPress={() =>
            email ? dispatch(proceedToEmailSendLinkScreen()) : ToastrService.show('forgot-password:no-email')
          }
        />
      </View>
      <ZOVConfirmationCodeInput
        autoFocus
        token={code}
        onChange={setCode}
        isInvalid={codeValidationFailed}
        accessibilityLabel="forgot-passord:accessibility-code-input"
      />
    </FormPage>
  );
}

export const PasswordRecoverySmsScreenConnected = withBaseScreen(PasswordRecoverySms, authFormFrame);

const styles = createStyles({
  waiting: { marginTop: 8, marginBottom: 16 },
  other: { marginTop: 16, marginBottom: 16 },
  button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 },
});

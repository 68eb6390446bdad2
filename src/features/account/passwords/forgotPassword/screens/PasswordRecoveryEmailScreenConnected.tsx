import { useCallback } from 'react';
import { View } from 'react-native';

import { images } from '#images';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ToastrService } from '@/core/app/ToastrService';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { authFormFrame, FormPage } from '../../../forms/FormPage';
import { cleanExpirationMomentEmail, sendRecoveryEmail, tryProceedToSMSConfirmationCodeScreen } from '../actions';
import { Contact } from '../components/Contact';
import { Countdown } from '../components/Countdown';
import { Header } from '../components/Header';
import { InfoLine } from '../components/InfoLine';
import { LostAccessLink } from '../components/LostAccessLink';
import { RecoveryLink } from '../components/RecoveryLink';
import { selectForgotPassword } from '../selectors';

/** Asks the customer to open the link from the e-mail. */
function PasswordRecoveryEmail() {
  const dispatch = useAppDispatch();
  const { cellphone, email, isLoading, expirationMomentEmail } = useAppSelector(selectForgotPassword);
  const clearExpiration = useCallback(() => void dispatch(cleanExpirationMomentEmail()), [dispatch]);

  return (
    <FormPage>
      <Header title="forgot-password:confirm" subTitle="forgot-password:recovery-password-by-email-subtitle" />
      <Contact text={email} />
      <View style={styles.waiting}>
        {expirationMomentEmail ? (
          <Countdown
            expirationMoment={expirationMomentEmail}
            onFinish={clearExpiration}
            label="forgot-password:new-link"
          />
        ) : (
          <RecoveryLink
            bold
            text="forgot-password:ask-resend-link"
            disabled={isLoading}
            onPress={() => dispatch(sendRecoveryEmail())}
          />
        )}
      </View>
      <InfoLine text="forgot-password:click-on-link" />
      <View style={styles.others}>
        <LostAccessLink text="forgot-password:lost-access-link-in-email-screen" />
        <RecoveryLink
          text="forgot-password:recovery-by-sms"
          disabled={!cellphone}
          onPress={() =>
            cellphone
              ? dispatch(tryProceedToSMSConfirmationCodeScreen())
              : ToastrService.show('forgot-password:no-cellphone')
          }
        />
      </View>
      <View style={styles.rest}>
        <ZOVImage source={images.PASSWORD_RECOVERY} resizeMode="contain" style={styles.picture} />
      </View>
    </FormPage>
  );
}

export const PasswordRecoveryEmailScreenConnected = withBaseScreen(PasswordRecoveryEmail, authFormFrame);

const styles = createStyles({
  waiting: { marginTop: 8, marginBottom: 16 },
  others: { marginTop: 16, gap: 12 },
  rest: { flexGrow: 1, paddingTop: 32, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 280, height: 213 },
});

/*
 * Shows the checked CPF as a locked field and asks for the password that belongs to it. The CPF
 * comes from the store once, when the screen opens, and from then on both the sign-in and the
 * password recovery use that copy. Submitting the form bundles CPF, password and route name into
 * Credentials and hands them to ACTION_LOGIN_SERASA through submitTo. The CPF field stands outside
 * the Form, so the form's values contain the password alone.
 */
import { useState } from 'react';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVTextInput } from '@/components/forms/ZOVTextInput';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { Form, useForm } from '@/core/form/Form';
import { submitTo } from '@/core/form/submitTo';
import { requirePassword } from '@/core/form/validators';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { cpfMask } from '@/utils/masks';

import { SubmitButton } from '../forms/SubmitButton';
import { ZOVPassword } from '../forms/ZOVPassword';
import { fetchRecoveryPasswordData } from '../passwords/forgotPassword/actions';
import { ACTION_LOGIN_SERASA, type Credentials } from './actions';
import { selectLoginCpf } from './selectors';
import { SignInPage, signInPageFrame } from './SignInPage';
import { SignInTitle } from './SignInTitle';

/** Asks a known customer for the password. */
function SignInScreen({ navigation, route }: ScreenProps) {
  const dispatch = useAppDispatch();
  // Changes with the store, so it serves just as the starting value of the state below. useState
  // ignores it on later renders.
  const checkedCpf = useAppSelector(selectLoginCpf);
  // Restarting the sign-in clears the CPF in the store while this screen is still open.
  const [cpf] = useState(checkedCpf);

  return (
    <SignInPage navigation={navigation}>
      <SignInTitle
        title="signin:screen-title"
        text="signin:screen-sub-title"
        socialText="signin:social-signin:password"
      />
      <ZOVTextInput
        v4
        float
        label="signin:form-cpf"
        accessibilityLabel="signin:form-cpf"
        value={cpfMask(cpf)}
        editable={false}
        kind="cpf"
        containerStyle={styles.cpf}
        testID="cpf"
      />
      <Form
        name="sign-in"
        initialValues={{ password: '' }}
        onSubmit={({ password }) => {
          // The CPF is added here because it isn't a form value. It goes out as stored, without
          // the mask that the locked field applies for display.
          const data: Credentials = { cpf, password: String(password), routeName: route.name };
          // The result is returned and not discarded, so that Form receives the outcome of the
          // submission.
          return submitTo(dispatch, ACTION_LOGIN_SERASA, data);
        }}
      >
        <PasswordField />
        <ZOVLink
          v4
          semiBold
          text="signin:link-forgot-password"
          onPress={() => dispatch(fetchRecoveryPasswordData(cpf))}
          style={styles.link}
          testID="signin:link-forgot-password"
        />
        <SubmitButton text="signin:submit" testID="signin:submit:button" />
      </Form>
    </SignInPage>
  );
}

export const SignInScreenConnected = withBaseScreen(SignInScreen, signInPageFrame);

/**
 * A component of its own because useForm needs a surrounding Form, which SignInScreen renders but
 * isn't inside.
 */
function PasswordField() {
  // Lets the keyboard's "go" key submit the form. As blurOnSubmit is off, that key doesn't close
  // the keyboard, so a mistyped password can be corrected at once.
  const { submit } = useForm();
  return (
    <ZOVPassword
      v4
      name="password"
      label="signin:form-password"
      validate={requirePassword}
      returnKeyType="go"
      blurOnSubmit={false}
      onSubmitEditing={() => void submit()}
      containerStyle={styles.password}
      testID="password"
    />
  );
}

/**
 * The link has no margin of its own; its distance from the input comes from the minimum height of
 * the password field.
 */
const styles = createStyles({
  cpf: { marginBottom: 20 },
  // Reserves space for an error, so that the link doesn't move under the finger.
  password: { minHeight: 84, marginBottom: 0 },
  link: { fontSize: 14, color: '$primaryColorV2Colors', textDecorationLine: 'underline' },
});

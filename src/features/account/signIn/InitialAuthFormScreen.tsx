/*
 * Collects a CPF and either submits it or carries it over to the sign-up. The field, the register
 * link and the button sit inside one Form that keeps its values in the store under
 * INITIAL_AUTH_FORM. A submission, started by the button or by the keyboard's own key, dispatches
 * fetchAuthInfo with the typed CPF. The register link bypasses the submission: it reads the field
 * straight from the store, empties it if the CPF is invalid and then opens the sign-up.
 */
import { useStore } from 'react-redux';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVFloatedFormInput } from '@/components/forms/ZOVFloatedFormInput';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { changeField } from '@/core/form/actions';
import { Form, useForm } from '@/core/form/Form';
import { selectFieldValue } from '@/core/form/selectors';
import { requireField, validCpf } from '@/core/form/validators';
import { getText } from '@/core/getText';
import { pushToValidationSerasa } from '@/core/navigation/loginStack';
import { type RootState, useAppDispatch } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { createStyles } from '@/theme/createStyles';
import { cpfMask } from '@/utils/masks';

import { SubmitButton } from '../forms/SubmitButton';
import { fetchAuthInfo } from './actions';
import { INITIAL_AUTH_FORM } from './identificationSaga';
import { SignInPage, signInPageFrame } from './SignInPage';
import { SignInTitle } from './SignInTitle';

/** Asks for the CPF, which leads to the sign-in or to the sign-up. */
function InitialAuthForm({ navigation }: ScreenProps) {
  const dispatch = useAppDispatch();

  return (
    <SignInPage navigation={navigation}>
      <SignInTitle
        title="initial-auth-form:title"
        text="initial-auth-form:instructions"
        socialText="signin:social-signin:cpf"
      />
      <Form
        name={INITIAL_AUTH_FORM}
        initialValues={{ cpf: '' }}
        onSubmit={({ cpf }) => void dispatch(fetchAuthInfo(String(cpf)))}
      >
        <CpfField />
        <RegisterLink />
        <SubmitButton text="initial-auth-form:signin" testID="initialAuthFormSigninButton" />
      </Form>
    </SignInPage>
  );
}

export const InitialAuthFormScreen = withBaseScreen(InitialAuthForm, signInPageFrame);

/**
 * Defined outside the component, so that the field gets the same array on each render.
 */
const rules = [requireField, validCpf];

function CpfField() {
  // useForm takes no argument and finds its form through the surrounding Form, so this must stay a
  // component of its own below Form. With submit, the keyboard's key sends the form as the button
  // does.
  const { submit } = useForm();
  return (
    <ZOVFloatedFormInput
      v4
      name="cpf"
      label="initial-auth-form:placeholder"
      normalize={cpfMask}
      validate={rules}
      maxLength={14}
      returnKeyType="next"
      blurOnSubmit={false}
      onSubmitEditing={() => void submit()}
      rightIconIfValid={null}
      testID="initialAuthFormCredentialInput"
    />
  );
}

function RegisterLink() {
  // The store is read at the moment of the press. A selector hook would render the link again for
  // each typed character.
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  // The sign-up takes the CPF from this form, so an invalid one is cleared.
  const register = () => {
    const cpf = selectFieldValue(store.getState(), INITIAL_AUTH_FORM, 'cpf') as string | undefined;
    // A validator returns an error for a bad value, so a truthy result means invalid: a half-typed
    // "123.4" is replaced by an empty string, while a valid CPF stays for the sign-up. This has to
    // happen before the navigation below, because the sign-up reads the same field.
    if (validCpf(cpf)) dispatch(changeField(INITIAL_AUTH_FORM, 'cpf', ''));
    pushToValidationSerasa();
  };
  return (
    <ZOVTouchable
      onPress={register}
      accessibilityLabel={`${getText('initial-auth-form:register-label')}${getText('initial-auth-form:register-action')}`}
      accessibilityRole="link"
      style={styles.register}
      testID="login:register:link"
    >
      <ZOVText v4 textKey="initial-auth-form:register-label" style={styles.label} />
      <ZOVText v4 semiBold underline textKey="initial-auth-form:register-action" style={styles.action} />
    </ZOVTouchable>
  );
}

const styles = createStyles({
  register: { flexDirection: 'row', alignSelf: 'flex-start', paddingVertical: 12 },
  label: {
    fontSize: 14,
    color: '$leadV2Colors',
    fontFamily: brandSelect({ ru: '$primaryFontMediumV2Fonts', ke: '$primaryFontRegularV2Fonts' }),
  },
  action: { fontSize: 14, color: '$primaryColorV2Colors' },
});

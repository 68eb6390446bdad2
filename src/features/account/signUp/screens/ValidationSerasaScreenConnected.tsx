/*
 * Collects the personal data that opens the sign-up and has it checked before the second step. The
 * fields come from a table and write to the form that both steps share. When the screen mounts,
 * values known from the identification or a social login are copied into that form. A submit sends
 * part of the values for validation, and errors return to the fields through submitTo.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { SocialLoginAnalytics } from '@/analytics/events/SocialLoginAnalytics';
import { ZOVButton } from '@/components/buttons/ZOVButton';
import type { ZOVTextFormInputProps } from '@/components/forms/ZOVTextFormInput';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { changeField } from '@/core/form/actions';
import { Form, useForm } from '@/core/form/Form';
import { selectFieldValue } from '@/core/form/selectors';
import { submitTo } from '@/core/form/submitTo';
import { requireField, requireLastName, requireName, validCpf } from '@/core/form/validators';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { cpfMask, dateMask, nameMask } from '@/utils/masks';

import { FormField } from '../../forms/FormField';
import { authFormFrame } from '../../forms/FormPage';
import { requiredLabel } from '../../forms/requiredLabel';
import { INITIAL_AUTH_FORM } from '../../signIn/identificationSaga';
import { ACTION_BASIC_INFO_VALIDATION } from '../actions';
import { birthDateRules } from '../birthDateRules';
import { StepHead } from '../components/StepHead';
import { StepPage } from '../components/StepPage';
import { selectSignUpForm } from '../selectors';
import { SIGN_UP_FORM, useClearSecretsOnLeave, useIsSignUpValid } from '../signUpForm';

const STEP = 'sign-up:first-step-progress';

/**
 * Each field normalizes its input with a mask, and maxLength counts the masked text: 14 for
 * 123.456.789-09, which is 11 digits and 3 separators, and 10 for 09/05/1990. The nickname has no
 * validators, so it may stay empty.
 */
const fields = (): ZOVTextFormInputProps[] => [
  {
    name: 'firstName',
    ...requiredLabel('sign-up:serasa:name', 'sign-up:serasa:name:accessible'),
    validate: [requireField, requireName],
    normalize: nameMask,
  },
  {
    name: 'lastName',
    ...requiredLabel('sign-up:serasa:lastname', 'sign-up:serasa:lastname:accessible'),
    validate: [requireField, requireLastName],
    normalize: nameMask,
  },
  { name: 'nickName', label: 'sign-up:serasa:nickname', normalize: nameMask },
  {
    name: 'cpf',
    ...requiredLabel('sign-up:serasa:cpf'),
    validate: [requireField, validCpf],
    normalize: cpfMask,
    maxLength: 14,
  },
  {
    name: 'birthDate',
    ...requiredLabel('sign-up:serasa:birthday'),
    validate: birthDateRules,
    normalize: dateMask,
    maxLength: 10,
  },
];

/** First step of the sign-up: personal data. */
function ValidationSerasaScreen() {
  const dispatch = useAppDispatch();
  useClearSecretsOnLeave();

  // The check takes three of the five fields. The last name and nickname aren't part of it and
  // stay in the form.
  return (
    <Form
      name={SIGN_UP_FORM}
      isKept
      onSubmit={({ cpf, firstName, birthDate }) =>
        submitTo(dispatch, ACTION_BASIC_INFO_VALIDATION, { cpf, firstName, birthDate })
      }
    >
      <FirstStep />
    </Form>
  );
}

export const ValidationSerasaScreenConnected = withBaseScreen(ValidationSerasaScreen, authFormFrame);

/** Prefills the values of the earlier steps. */
function useKnownData() {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  // Reads the store directly instead of subscribing, so that this runs on mount and later store
  // changes can't overwrite what the customer has typed since.
  useEffect(() => {
    // Missing values are skipped, so they don't erase what the form already holds. The nickname
    // comes from outside the form and has to pass the field's mask first, while the CPF is copied
    // from another form as it stands.
    const { provider, nick } = selectSignUpForm(store.getState());
    const cpf = selectFieldValue(store.getState(), INITIAL_AUTH_FORM, 'cpf');
    if (provider) SocialLoginAnalytics.socialRegisterStart(provider);
    if (nick) dispatch(changeField(SIGN_UP_FORM, 'nickName', nameMask(nick)));
    if (cpf) dispatch(changeField(SIGN_UP_FORM, 'cpf', cpf));
  }, [dispatch, store]);
}

/**
 * Rendered inside the Form, because both useForm and the prefilling belong to the form around
 * them.
 */
function FirstStep() {
  const { submit } = useForm();
  const isValid = useIsSignUpValid();
  const isLoading = useAppSelector(({ signUp }) => signUp.loadingPersonValidate);
  useKnownData();

  // A valid first step counts as half of the sign-up, so progress goes from 0 to 50, where the
  // second step takes over.
  return (
    <StepPage
      step={STEP}
      progress={isValid ? 50 : 0}
      action={
        <ZOVButton
          large
          text="common:continue"
          rightIcon="chevron-right"
          onPress={() => void submit()}
          disabled={!isValid}
          loading={isLoading}
          containerStyle={styles.button}
          testID="signup:continue:button"
        />
      }
    >
      <StepHead step={STEP} title="sign-up:serasa:title" instructions="sign-up:serasa:subtitle" />
      {fields().map((field) => (
        <FormField key={field.name} {...field} />
      ))}
    </StepPage>
  );
}

const styles = createStyles({ button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 } });

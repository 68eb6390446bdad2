/*
 * Collects the last data of the sign-up and submits the whole registration. The outer component
 * owns the form and the invitation switch, and the inner one draws the fields and triggers the
 * submit. On submit, the form's values are combined with the switch and the Firebase token from
 * the store, then dispatched through submitTo, which gives the form a result to wait for.
 */
import { useState } from 'react';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { Form, useForm } from '@/core/form/Form';
import { submitTo } from '@/core/form/submitTo';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { authFormFrame } from '../../forms/FormPage';
import { ACTION_SAVE_USER_SERASA } from '../actions';
import { buildRegistration } from '../buildRegistration';
import { Channels } from '../components/Channels';
import { MemberGetMemberField } from '../components/MemberGetMemberField';
import { ContactFields, PasswordFields } from '../components/SecondStepFields';
import { StepHead } from '../components/StepHead';
import { StepPage } from '../components/StepPage';
import { TermsField } from '../components/TermsField';
import { selectSignUpForm } from '../selectors';
import { SIGN_UP_FORM, useIsSignUpValid } from '../signUpForm';
import { usePrefilledSignUp } from '../usePrefilledSignUp';

const STEP = 'sign-up:second-step-progress';

/** Last step of the sign-up: contact data, password and consent. */
function SignupSecondStepScreen() {
  const dispatch = useAppDispatch();
  const code = useAppSelector(({ signUp }) => signUp.mgmCode);
  const { firebaseToken } = useAppSelector(selectSignUpForm);
  // The switch starts on if the store already has an invitation code, for example from a friend's
  // link. The code counts just for the first render, so a later change of it doesn't move the
  // switch.
  const [isInvited, setInvited] = useState(!!code);

  // The form uses the same name as the first step, so both steps work on one set of values.
  return (
    <Form
      name={SIGN_UP_FORM}
      isKept
      onSubmit={(values) =>
        submitTo(dispatch, ACTION_SAVE_USER_SERASA, buildRegistration(values, { isInvited, firebaseToken }))
      }
    >
      <SecondStep isInvited={isInvited} onInvitedChange={setInvited} />
    </Form>
  );
}

export const SignupSecondStepScreenConnected = withBaseScreen(SignupSecondStepScreen, authFormFrame);

interface Props {
  readonly isInvited: boolean;
  readonly onInvitedChange: (isInvited: boolean) => void;
}

/**
 * A component of its own, because useForm has to run beneath the Form that it submits. The
 * switch's state stays in the parent, where onSubmit reads it.
 */
function SecondStep({ isInvited, onInvitedChange }: Props) {
  const { submit } = useForm();
  const isValid = useIsSignUpValid();
  const isLoading = useAppSelector(({ signUp }) => signUp.saveUserSerasaLoading);
  usePrefilledSignUp();

  // Progress continues from the 50 that a valid first step reaches and becomes 100 once the form
  // is valid, which also enables the button.
  return (
    <StepPage
      step={STEP}
      progress={isValid ? 100 : 50}
      action={
        <ZOVButton
          large
          text="sign-up:second-step:finish-registration-button"
          onPress={() => void submit()}
          disabled={!isValid}
          loading={isLoading}
          containerStyle={styles.button}
          testID="common:submit"
        />
      }
    >
      <StepHead
        step={STEP}
        title={`${getText('sign-up:second-step:screen-title')}${getText('common:fidelity-program')}`}
        instructions="sign-up:second-step:screen-instructions"
      />
      <ContactFields />
      <PasswordFields />
      <MemberGetMemberField switchValue={isInvited} switchOnValueChange={onInvitedChange} />
      <Channels form={SIGN_UP_FORM} />
      <TermsField />
    </StepPage>
  );
}

const styles = createStyles({ button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 } });

/*
 * Shows one form for registering and for editing; whether the store holds a customer decides its
 * sections and initial values. A submit first looks for gaps in the address, keeps them in local
 * state for `SaveErrors`, and calls `save` when there are none. `CustomerForm` sits inside `Form`
 * and starts that submit from its button, while the progress of saving comes from the store.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ToastrService } from '@/core/app/ToastrService';
import { Form, useForm } from '@/core/form/Form';
import { selectIsFormValid } from '@/core/form/selectors';
import type { SignUpParams } from '@/core/navigation/loginStack';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { selectIsSavingUser } from '@/features/account/signUp/selectors';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { cpfMask } from '@/utils/masks';

import { formFrame } from '../../forms/FormPage';
import { resetForm } from '../../signUp/actions';
import { Channels } from '../../signUp/components/Channels';
import { useSignOutOnBack } from '../../signUp/useSignOutOnBack';
import { AddressFields } from '../components/AddressFields';
import { ConnectSocialAccountSection } from '../components/ConnectSocialAccountSection';
import { PersonalFields } from '../components/PersonalFields';
import { NewcomerPassword, NewcomerTerms } from '../components/RegistrationFields';
import { SaveErrors } from '../components/SaveErrors';
import { CUSTOMER_FORM, customerValues, findAddressErrors } from '../customerForm';
import { selectUser } from '../selectors';
import { useSave } from '../useSave';

/** How long the errors of an incomplete address are shown. */
const ERRORS_MS = 5000;

/** The customer's registration form; without a customer, the form for a new one. */
function SignUpScreen({ navigation, route, sendToAnalytics }: ScreenProps<SignUpParams>) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  // Prefills the CPF field of a newcomer; once there is a customer, `customerValues` supplies the
  // initial values instead.
  const knownCpf = useAppSelector(({ signUp }) => signUp.user.cpf);
  const save = useSave();
  const [errors, setErrors] = useState<readonly string[]>([]);
  useSignOutOnBack(navigation, !!route.params?.screen?.pushFromLogin);

  // Holds the answer of the first render, so a customer who appears in the store while the screen
  // is open doesn't change it. The form below follows the current `user` instead.
  const [isNewcomer] = useState(!user);
  useEffect(() => {
    if (isNewcomer) sendToAnalytics();
  }, [sendToAnalytics, isNewcomer]);
  // Does nothing on mounting; the returned function dispatches the reset when the screen unmounts,
  // so the next opening doesn't start from this state.
  useEffect(() => () => void dispatch(resetForm()), [dispatch]);
  useEffect(() => {
    const timer = setTimeout(() => setErrors([]), ERRORS_MS);
    // Cancels the pending timer when the errors change or the screen unmounts. If errors are set
    // at 0 s and a new list follows at 3 s, the second list stays until 8 s instead of vanishing
    // at 5 s.
    return () => clearTimeout(timer);
  }, [errors]);

  return (
    <Form
      // Remounts the form with its initial values when the customer has loaded.
      key={user?.id}
      name={CUSTOMER_FORM}
      initialValues={user ? customerValues(user) : { cpfcnpj: cpfMask(knownCpf) }}
      onSubmit={(values) => {
        const missing = findAddressErrors(values);
        // Also runs with an empty list, which removes the errors of the previous attempt at once
        // instead of leaving them until the timer ends.
        setErrors(missing);
        if (missing.length === 0) save(values);
      }}
    >
      <CustomerForm isNew={!user} errors={errors} isAtEnd={!!route.params?.isDeleteUserFlow} />
    </Form>
  );
}

/**
 * The properties after the spread win over those of `formFrame`. `reportsOpening` is overridden
 * because the component calls `sendToAnalytics` itself, and just for newcomers.
 */
export const SignUpScreenConnected = withBaseScreen(SignUpScreen, {
  ...formFrame,
  reportsOpening: undefined,
  hasFlagSecure: true,
  topBar: { title: { text: 'sign-up:title' }, visible: true, hideOnScroll: false, hideBackButton: false },
});

interface FormProps {
  /**
   * Follows the customer currently in the store: true adds the password and the terms, false adds
   * the social accounts.
   */
  readonly isNew: boolean;
  readonly errors: readonly string[];
  /** Whether to scroll to the notification settings at the end. */
  readonly isAtEnd: boolean;
}

function CustomerForm({ isNew, errors, isAtEnd }: FormProps) {
  const { submit } = useForm();
  // Gives `press` the state at the moment of the press, without rendering this component again
  // whenever the form's validity changes.
  const store = useStore<RootState>();
  const isSaving = useAppSelector(selectIsSavingUser);
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref rather than state: a touch needs no new render, and the size handler reads the latest
  // value. With `isAtEnd`, the page jumps to its end each time the content grows, as when a
  // section appears late, until the first touch sets this to true.
  const isTouched = useRef(false);
  const touch = () => {
    isTouched.current = true;
  };

  // An invalid form gets a toast, but `submit` is called in both cases; the toast doesn't replace
  // it.
  const press = () => {
    if (!selectIsFormValid(store.getState(), CUSTOMER_FORM)) ToastrService.show('sign-up:error-form');
    void submit();
  };
  return (
    <ZOVScrollView
      ref={scroll}
      // Stops scrolling once the customer touches the form.
      onContentSizeChange={() => isAtEnd && !isTouched.current && scroll.current?.scrollToEnd({ animated: false })}
      onTouchStart={touch}
      onPointerDown={touch}
      automaticallyAdjustKeyboardInsets
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.page}
    >
      {!isNew && <ConnectSocialAccountSection />}
      <PersonalFields />
      {isNew && <NewcomerPassword />}
      <AddressFields />
      <ZOVText v4 bold textKey="sign-up:form-validate-rule" style={styles.rule} />
      <Channels form={CUSTOMER_FORM} />
      {isNew && <NewcomerTerms />}
      <SaveErrors errors={errors} />
      <ZOVButton
        large
        text="sign-up:save"
        onPress={press}
        disabled={isSaving}
        loading={isSaving}
        containerStyle={styles.button}
        testID="my-data:button:save"
      />
    </ZOVScrollView>
  );
}

const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingVertical: 24, paddingHorizontal: PAGE_MARGIN },
  rule: { marginBottom: 24, fontSize: 14, color: '$graphiteV2Colors' },
  button: { marginTop: 16, marginBottom: 0, marginHorizontal: 0 },
});

/*
 * Provides the common frame of the proposal's form steps: a title, the step's own fields and a
 * continue button, all within one named form. The button reads the form's name and submit function
 * from the surrounding Form, and its validity from the store. A press submits the form, which
 * passes the values on to the step's `onSubmit`.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { type FormValues, touchFields } from '@/core/form/actions';
import { Form, useForm } from '@/core/form/Form';
import { fieldNames } from '@/core/form/rules';
import { selectFormValues, selectIsFormValid } from '@/core/form/selectors';
import type { TextKey } from '@/core/getText';
import { type RootState, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';

import { StepTitle } from '../StepTitle';
import { texts } from '../textStyles';

interface Props {
  readonly name: string;
  readonly title: TextKey;
  /** Called only with valid values. */
  readonly onSubmit: (values: FormValues) => void;
  /**
   * Shows the button as loading, for example while an address is looked up. It has no influence on
   * `disabled`, which depends on validity alone.
   */
  readonly isBusy?: boolean;
  readonly children: ReactNode;
}

/** Step of the proposal. Its values are kept when the customer leaves it. */
export const StepForm = ({ name, title, onSubmit, isBusy = false, children }: Props) => (
  <Form name={name} isKept onSubmit={onSubmit}>
    <View style={styles.step}>
      <StepTitle bold center textKey={title} style={texts.title} />
      {children}
      <ContinueButton isBusy={isBusy} />
    </View>
  </Form>
);

function ContinueButton({ isBusy }: Required<Pick<Props, 'isBusy'>>) {
  // Works only inside a Form, which supplies both values. That's why the button is a component of
  // its own and not part of StepForm, which renders the Form.
  const { name, submit } = useForm();
  const store = useStore<RootState>();
  // The form may have no entry in the state yet on the first render; the button is then disabled.
  const isValid = useAppSelector((state) => !!state.form[name] && selectIsFormValid(state, name));

  // Marks prefilled fields as touched, so that invalid ones show an error: otherwise nothing explains why the button is
  // disabled.
  useEffect(() => {
    // Reads the values once, without subscribing, so the effect doesn't run again on each
    // keystroke.
    const values = selectFormValues(store.getState(), name);
    // Empty fields are left out: a new form shouldn't open with errors about fields that the
    // customer hasn't reached. If nothing is filled in, no action is dispatched.
    const filled = fieldNames(name).filter((field) => values[field]);
    if (filled.length > 0) store.dispatch(touchFields(name, ...filled));
  }, [store, name]);

  return (
    <ZOVButton
      large
      text="nur-pre-approved:contact:continue"
      disabled={!isValid}
      loading={isBusy}
      onPress={() => void submit()}
      containerStyle={styles.button}
      testID={`${name}:continue`}
    />
  );
}

/** Returns the look of the proposal's fields. */
export const fieldLook = () =>
  ({
    v4: true,
    onBlurColor: styleText('$primaryFontColor'),
    iconColor: styleText('$primaryColorV2Colors'),
  }) as const;

const styles = createStyles({
  step: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: 16, paddingBottom: 32 },
  button: { margin: 0, marginTop: 16 },
});

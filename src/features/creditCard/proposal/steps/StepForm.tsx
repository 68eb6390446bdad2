import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVText } from '@/components/text/ZOVText';
import { type FormValues, touchFields } from '@/core/form/actions';
import { Form, useForm } from '@/core/form/Form';
import { fieldNames } from '@/core/form/rules';
import { selectFormValues, selectIsFormValid } from '@/core/form/selectors';
import { type RootState, useAppSelector } from '@/core/state';
import { sheet, styleText } from '@/theme/sheet';

import { texts } from '../look';

interface Props {
  readonly name: string;
  /** Text key. */
  readonly title: string;
  /** Gets only values that are right. */
  readonly onSubmit: (values: FormValues) => void;
  readonly isBusy?: boolean;
  readonly children: ReactNode;
}

/** A step of the proposal. What was typed stays when the customer goes on, back or away. */
export const StepForm = ({ name, title, onSubmit, isBusy = false, children }: Props) => (
  <Form name={name} isKept onSubmit={onSubmit}>
    <View style={styles.step}>
      <ZOVText v4 bold center accessibilityRole="header" textKey={title} style={texts.title} />
      {children}
      <ContinueButton isBusy={isBusy} />
    </View>
  </Form>
);

function ContinueButton({ isBusy }: Required<Pick<Props, 'isBusy'>>) {
  const { name, submit } = useForm();
  const store = useStore<RootState>();
  const isValid = useAppSelector((state) => !!state.form[name] && selectIsFormValid(state, name));

  // What was filled in from elsewhere and is wrong says so at once: nothing else explains why one can't go on.
  useEffect(() => {
    const values = selectFormValues(store.getState(), name);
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

/** How the fields of the proposal look. */
export const fieldLook = () =>
  ({
    v4: true,
    onBlurColor: styleText('$primaryFontColor'),
    iconColor: styleText('$primaryColorV2Colors'),
  }) as const;

const styles = sheet({
  step: { width: '100%', maxWidth: 600, alignSelf: 'center', paddingHorizontal: 16, paddingBottom: 32 },
  button: { margin: 0, marginTop: 16 },
});

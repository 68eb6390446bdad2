import { ZOVButton, type ZOVButtonProps } from '@/components/buttons/ZOVButton';
import { useForm } from '@/core/form/Form';
import { selectIsFormValid, selectIsSubmitting } from '@/core/form/selectors';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { selectIsLoginLoading } from '../signIn/selectors';

type Props = Pick<ZOVButtonProps, 'text' | 'testID' | 'rightIcon' | 'uppercase'>;

/** Submits the surrounding form. Disabled until all fields are valid. */
export function SubmitButton(look: Props) {
  const { name, submit } = useForm();
  const isLoading = useAppSelector((state) => selectIsLoginLoading(state) || selectIsSubmitting(state, name));
  // The form has no state yet when its fields first render, but their rules are already there.
  const isValid = useAppSelector((state) => !!state.form[name] && selectIsFormValid(state, name));
  return (
    <ZOVButton
      {...look}
      large
      onPress={() => void submit()}
      disabled={!isValid}
      loading={isLoading}
      containerStyle={styles.button}
    />
  );
}

const styles = createStyles({ button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 } });

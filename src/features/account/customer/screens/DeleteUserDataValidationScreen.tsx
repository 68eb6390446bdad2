/*
 * Confirms the deletion of a customer's data by having the password typed again. The outer
 * component owns the form and hands the password, together with the CPF from the store, to
 * `requestDeletion`. `Content` is rendered inside that form, reads its state by name and starts
 * the submit, either from the button or from the keyboard's go key.
 */
import { ZOVButton } from '@/components/buttons/ZOVButton';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { Form, useForm } from '@/core/form/Form';
import { selectFieldValue, selectIsSubmitting } from '@/core/form/selectors';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';

import { FormField } from '../../forms/FormField';
import { formFrame, FormPage } from '../../forms/FormPage';
import { ZOVPassword } from '../../forms/ZOVPassword';
import { InfoText } from '../components/InfoText';
import { requestDeletion } from '../requestDeletion';
import { selectUser } from '../selectors';

/**
 * `Form` and the selectors in `Content` must share this name, or the button would look at the
 * state of another form.
 */
const FORM = 'delete-user-data';

/** Asks for the password before the membership ends. */
function DeleteUserDataValidation() {
  const dispatch = useAppDispatch();
  // Falls back to an empty text while no customer is loaded, so `requestDeletion` gets a string
  // either way.
  const cpf = useAppSelector(selectUser)?.cpf ?? '';

  return (
    <Form
      name={FORM}
      initialValues={{ password: '' }}
      onSubmit={({ password }) => requestDeletion(dispatch, cpf, String(password))}
    >
      <Content />
    </Form>
  );
}

export const DeleteUserDataValidationScreen = withBaseScreen(DeleteUserDataValidation, formFrame);

function Content() {
  const { submit } = useForm();
  // Guards both ways to submit: the button is disabled by it, and the go key has to check it
  // separately because it does not go through the button.
  const isEmpty = useAppSelector((state) => !selectFieldValue(state, FORM, 'password'));
  const isSending = useAppSelector((state) => selectIsSubmitting(state, FORM));
  return (
    <FormPage
      action={
        <ZOVButton
          large
          secondary
          color="$supportColorNegativeV2Colors"
          text="delete-user-data:button-label"
          onPress={() => void submit()}
          disabled={isEmpty}
          loading={isSending}
          containerStyle={styles.button}
          testID="delete-user-data:confirm"
        />
      }
    >
      <InfoText text="delete-user-data:confirmation-password-text" />
      <ZOVPassword
        Input={FormField}
        name="password"
        label="common:password"
        returnKeyType="go"
        onSubmitEditing={() => isEmpty || void submit()}
        testID="delete-user-data:password"
      />
    </FormPage>
  );
}

const styles = createStyles({ button: { marginTop: 24, marginBottom: 0, marginHorizontal: 0 } });

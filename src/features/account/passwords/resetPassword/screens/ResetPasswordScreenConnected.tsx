import { useEffect, useState } from 'react';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import type { FormValues } from '@/core/form/actions';
import { Form } from '@/core/form/Form';
import { submitTo } from '@/core/form/submitTo';
import { requireField, requirePassword, validPassword } from '@/core/form/validators';
import { useAppDispatch, useAppSelector } from '@/core/state';

import { FormField } from '../../../forms/FormField';
import { formFrame, FormPage } from '../../../forms/FormPage';
import { NewPasswordFields } from '../../../forms/NewPasswordFields';
import { SubmitButton } from '../../../forms/SubmitButton';
import { ZOVPassword } from '../../../forms/ZOVPassword';
import { clearUpdatePasswordContent, type PasswordChange, RESET_PASSWORD, UPDATE_PASSWORD } from '../actions';
import { selectIsPasswordOutdated } from '../selectors';

const changeOf = ({ current = '', new: password, confirm }: FormValues) =>
  ({ oldPassword: current, password, confirmationPassword: confirm }) as PasswordChange;

/** Changes the password, at the customer's request or because a sign-in requires it. */
function ResetPasswordScreen() {
  const dispatch = useAppDispatch();
  const isOutdated = useAppSelector(selectIsPasswordOutdated);
  const [isAlertOpen, setAlertOpen] = useState(isOutdated);

  useEffect(() => () => void dispatch(clearUpdatePasswordContent()), [dispatch]);

  return (
    <Form
      name="reset-password"
      onSubmit={(values) => submitTo(dispatch, isOutdated ? UPDATE_PASSWORD : RESET_PASSWORD, changeOf(values))}
    >
      <FormPage
        testID="change-password:scroll"
        action={<SubmitButton text="password:resetPassword" testID="change-password:button:redefine-password" />}
      >
        {!isOutdated && (
          <ZOVPassword
            Input={FormField}
            name="current"
            label="password:current"
            kind="password"
            validate={requireField}
            testID="change-password:input:current-password"
          />
        )}
        <NewPasswordFields
          password={{ name: 'new', label: 'password:new', testID: 'change-password:input:new-password' }}
          confirmation={{
            name: 'confirm',
            label: 'password:confirm',
            rules: [requirePassword, validPassword],
            testID: 'change-password:input:confirm-password',
          }}
          hasSpokenRules
        />
      </FormPage>
      <ZOVAlert
        v4
        isVisible={isAlertOpen}
        title="reset-password:update-alert:title"
        text="reset-password:update-alert:text"
        onConfirmText="reset-password:update-alert:button"
        onConfirm={() => setAlertOpen(false)}
      />
    </Form>
  );
}

export const ResetPasswordScreenConnected = withBaseScreen(ResetPasswordScreen, formFrame);

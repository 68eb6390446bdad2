/*
 * Shows the form that starts the review, with name, e-mail, cellphone and birth date. Submitting
 * dispatches the validation action and waits for its saga, which either opens the first photo step
 * or sends back errors by field. The field names are therefore a contract: the saga reads the data
 * under them and returns its errors under the same ones.
 */
import { View } from 'react-native';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { Form } from '@/core/form/Form';
import { submitTo } from '@/core/form/submitTo';
import {
  requireCellphone,
  requireDateOfBirth,
  requireEmail,
  requireName,
  validateCellPhone,
  validateLessThan120YearsOld,
  validateOver16YearsOld,
  validEmail,
} from '@/core/form/validators';
import { useAppDispatch } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { cellphoneMask, dateMask, nameMask } from '@/utils/masks';

import { MarkedField } from '../../../forms/FormField';
import { authFormFrame, FormPage } from '../../../forms/FormPage';
import { SubmitButton } from '../../../forms/SubmitButton';
import { ACTION_VALIDATE_USER_DATA } from '../actions';

/**
 * Defined outside the component, so each list stays the same array from one render to the next. In
 * each list the check for a missing value comes before those of its content.
 */
const rules = {
  email: [requireEmail, validEmail],
  cellphone: [requireCellphone, validateCellPhone],
  birthDate: [requireDateOfBirth, validateOver16YearsOld, validateLessThan120YearsOld],
};

/** Asks customers without access to their phone and e-mail for data of their registration. */
function ForgotPasswordUpdateData() {
  // Used by submitTo, which ties the action to a promise for the form. The masks format text while
  // it is typed: a birth date such as '17/05/1990' fills the 10 characters allowed, and the name
  // keeps its trailing space until the saga trims it.
  const dispatch = useAppDispatch();

  return (
    <Form name="updateData" onSubmit={(facts) => submitTo(dispatch, ACTION_VALIDATE_USER_DATA, facts)}>
      <FormPage
        action={
          <SubmitButton
            uppercase
            text="common:continue"
            rightIcon="chevron-right"
            testID="forgot-password:button-continue-step1"
          />
        }
      >
        <ZOVText v4 bold textKey="forgot-password:update-data:title" style={styles.title} />
        <ZOVText v4 textKey="forgot-password:update-data:required-fields" style={styles.note} />
        <View style={styles.fields}>
          <MarkedField
            name="firstName"
            label="forgot-password:update-data:name"
            validate={requireName}
            normalize={nameMask}
            maxLength={35}
            testID="forgot-password:update-data:name"
          />
          <MarkedField
            name="email"
            label="forgot-password:update-data:email"
            validate={rules.email}
            testID="forgot-password:update-data:email"
          />
          <MarkedField
            name="cellphone"
            label="forgot-password:update-data:cellphone"
            validate={rules.cellphone}
            normalize={cellphoneMask}
            testID="forgot-password:update-data:cellphone"
          />
          <MarkedField
            name="birthDate"
            label="forgot-password:update-data:birthdate"
            validate={rules.birthDate}
            normalize={dateMask}
            maxLength={10}
            testID="forgot-password:update-data:birthdate"
          />
        </View>
      </FormPage>
    </Form>
  );
}

/**
 * Uses the frame of the other account forms and not reviewFrame, which belongs to the photo steps.
 */
export const ForgotPasswordUpdateDataScreenConnected = withBaseScreen(ForgotPasswordUpdateData, authFormFrame);

const styles = createStyles({
  title: { fontSize: 20, lineHeight: 28, color: '$graphiteV2Colors' },
  note: { marginTop: 4, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  fields: { marginTop: 12 },
});

/*
 * Second inputs for the e-mail and the password, which the parent shows or hides. The e-mail is
 * trimmed while it is typed, so that a stray blank doesn't count as a difference.
 */
import type { Validator } from '@/core/form/rules';

import { FormField } from '../../forms/FormField';
import { requiredLabel } from '../../forms/requiredLabel';
import { ZOVPassword } from '../../forms/ZOVPassword';

interface Props {
  /**
   * Off by default; the component then returns false, which React renders as nothing.
   */
  readonly shouldDisplay?: boolean;
  /**
   * The comparison with the first input has to come from here.
   */
  readonly validate?: readonly Validator[];
}

/** Repeats the e-mail. */
export const EmailConfirm = ({ shouldDisplay = false, validate = [] }: Props) =>
  shouldDisplay && (
    <FormField
      name="emailConfirmation"
      kind="email"
      {...requiredLabel('sign-up:second-step:form-email-confirmation')}
      normalize={(typed) => typed.trim()}
      validate={validate}
      testID="signup:email-confirmation:field"
    />
  );

/** Repeats the password. */
export const PasswordConfirm = ({ shouldDisplay = false, validate = [] }: Props) =>
  shouldDisplay && (
    <ZOVPassword
      Input={FormField}
      name="passwordConfirmation"
      kind="newPassword"
      {...requiredLabel('sign-up:second-step:form-password-confirm')}
      validate={validate}
      testID="signup:password-confirm:field"
    />
  );

/*
 * Translates the form's field names into those of the request. One answer can fill two fields:
 * `fidelityNewsLetter` also sets `newsLetter`, and the SMS choice also sets `smsInfo`. Choices
 * never made are sent as false.
 */
import type { FormValues } from '@/core/form/actions';

interface Others {
  /**
   * When false, an invitation code still held in the form is not sent.
   */
  readonly isInvited: boolean;
  /** Token of the social account to be linked. */
  readonly firebaseToken: string | undefined;
}

/** Combines the values of both steps into the registration request. */
export const buildRegistration = (values: FormValues, { isInvited, firebaseToken }: Others) => ({
  mgmCode: isInvited ? values.memberGetMember : '',
  cpfcnpj: values.cpf,
  nick: values.nickName,
  firstName: values.firstName,
  lastName: values.lastName,
  birthDate: values.birthDate,
  cellPhone: values.cellphone,
  gender: '',
  email: values.email,
  confirmationEmail: values.emailConfirmation,
  password: values.password,
  confirmationPassword: values.passwordConfirmation,
  fidelityDirectMail: false,
  fidelityNewsLetter: !!values.fidelityNewsLetter,
  newsLetter: !!values.fidelityNewsLetter,
  indPush: !!values.indPush,
  fidelityNewsLetterSMS: !!values.fidelityNewsLetterSMS,
  smsInfo: !!values.fidelityNewsLetterSMS,
  address: {},
  firebaseToken,
});

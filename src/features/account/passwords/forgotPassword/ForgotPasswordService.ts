import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { PasswordChange } from '../resetPassword/actions';

interface ContactsAnswer {
  readonly content: { readonly email?: string | null; readonly phone?: string | null };
}

interface CodeRequestAnswer {
  /** Milliseconds until another code may be asked for. */
  readonly timeToExpireValidationCode: number;
  readonly messageToCustomer: string;
}

interface NewPassword {
  readonly cpf: string | null;
  /** Proves that the customer has the phone or the e-mail of the registration. */
  readonly token: string;
  readonly password: string;
  readonly email?: string;
}

/** Gives customers a new password. CPFs are digits. */
export class ForgotPasswordService extends BaseService {
  constructor() {
    super(API.ECOMMERCE);
  }

  getRecoveryPasswordData(cpf: string) {
    return this.noAuthenticationPost<ContactsAnswer>('customers/contact', { cpf });
  }

  sendSMS(cpf: string) {
    const settings = { query: { cpf } };
    return this.noAuthenticationPost<CodeRequestAnswer>(
      'v2/customer/request/sms/recovery/password',
      undefined,
      settings,
    );
  }

  /** Resolves to the token that a new password is saved with. */
  verifyCode(check: { readonly cpf: string; readonly verificationCode: string }) {
    return this.noAuthenticationPost<{ readonly token: string }>('v2/customer/sms/verify-code', check);
  }

  /** Resolves to the address that the e-mail went to. */
  sendRecoveryPasswordEmail(cpf: string) {
    return this.post<{ readonly content: string }>('client/requestRecoveryPassword', { cpf });
  }

  saveNewPassword(password: NewPassword) {
    return this.noAuthenticationPost('client/change/password', password);
  }

  /** For who is signed in. Only the code 200 says that the password was changed. */
  changePassword(data: PasswordChange) {
    return this.put<{ readonly code?: number } | undefined>('client/save?userOrigin=app', data);
  }
}

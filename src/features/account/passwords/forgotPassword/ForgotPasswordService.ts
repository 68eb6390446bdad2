import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';

import type { PasswordChange } from '../resetPassword/actions';

interface ContactsAnswer {
  readonly content: { readonly email?: string | null; readonly phone?: string | null };
}

interface CodeRequestAnswer {
  /** Milliseconds until another code can be requested. */
  readonly timeToExpireValidationCode: number;
  readonly messageToCustomer: string;
}

interface NewPassword {
  readonly cpf: string | null;
  /** Proves access to the phone or e-mail of the registration. */
  readonly token: string;
  readonly password: string;
  readonly email?: string;
}

/** Resets and changes passwords. CPFs are digits only. */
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

  /** Resolves to the token that authorises a new password. */
  verifyCode(check: { readonly cpf: string; readonly verificationCode: string }) {
    return this.noAuthenticationPost<{ readonly token: string }>('v2/customer/sms/verify-code', check);
  }

  /** Resolves to the masked address that the e-mail was sent to. */
  sendRecoveryPasswordEmail(cpf: string) {
    return this.post<{ readonly content: string }>('client/requestRecoveryPassword', { cpf });
  }

  saveNewPassword(password: NewPassword) {
    return this.noAuthenticationPost('client/change/password', password);
  }

  /** Changes the password of a signed-in customer. Only code 200 in the response confirms it. */
  changePassword(data: PasswordChange) {
    return this.put<{ readonly code?: number } | undefined>('client/save?userOrigin=app', data);
  }
}

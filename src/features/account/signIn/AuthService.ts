import settings from '#settings';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';
import type { UserLogin } from '@/models/UserLogin';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { dayjs } from '@/utils/dayjs';

import { signLogin } from './signLogin';

type Login = Pick<UserLogin, 'username' | 'password'>;

/** A new session. */
export interface TokenAnswer {
  readonly content: {
    readonly token_type: string;
    readonly access_token: string;
    readonly refresh_token: string;
    /** Seconds. */
    readonly expires_in: number;
  };
}

/** The loyalty programme's record of a customer. */
export interface CrmInfo {
  readonly bpartner?: string | null;
  readonly motivoStatus?: string | null;
  readonly apelido?: string | null;
  readonly statusorigem?: string;
  readonly idretorno?: string;
}

export interface CpfAnswer {
  readonly content: {
    /** Only for those whom the loyalty programme knows. */
    readonly crmInfo?: CrmInfo | null;
    readonly userInfo: { readonly hasUserOnBase: boolean; readonly motivoStatus?: string | null };
  };
}

/** Finds out who a customer is, and signs them in and out. */
export class AuthService extends BaseService {
  readonly loginRequestSettings = { headers: { ...originHeader, betaFeatures: 'true' } };
  readonly refreshTokenRequestSettings = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };

  constructor() {
    super(API.ECOMMERCE);
  }

  /** Takes the digits. */
  verifyCpf(cpf: string) {
    return this.noAuthenticationGet<CpfAnswer>(`client/${cpf}/app/validate`);
  }

  /** Rejects when there is no account with this address. */
  verifyEmail(email: string) {
    return this.noAuthenticationGet('client/validate/email', { email });
  }

  async loginEcommerce({ username, password }: Login) {
    const date = dayjs().format('DD-MM-YYYY HH:mm:ss');
    const login = signLogin({ username, password, date, deviceId: deviceInfo.deviceId }, settings.AUTH_KEY);
    const body = { username, password, login };
    return this.noAuthenticationPost<TokenAnswer>('v2/user/login/app', body, this.loginRequestSettings);
  }

  /** Takes the social identity platform's token; a 401 says that no customer is linked to it. */
  socialLogin(token: string) {
    return this.noAuthenticationPost<TokenAnswer>('user/social/login', { token });
  }

  logout() {
    return this.post('user/logout');
  }

  login({ username, password }: Login) {
    const settings = { ...this.loginRequestSettings, useRawUrl: true };
    return this.post<TokenAnswer>(`${API.LOGIN}/login2`, { username, password }, settings);
  }
}

import settings from '#settings';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { originHeader } from '@/core/http/originHeader';
import type { UserLogin } from '@/core/models/UserLogin';
import { deviceInfo } from '@/platform/device/deviceInfo';
import { dayjs } from '@/utils/dayjs';

import { signLogin } from './signLogin';

type Login = Pick<UserLogin, 'username' | 'password'>;

/** Response with a new session. */
export interface TokenAnswer {
  readonly content: {
    readonly token_type: string;
    readonly access_token: string;
    readonly refresh_token: string;
    /** In seconds. */
    readonly expires_in: number;
  };
}

/** The customer's record in the loyalty programme. */
export interface CrmInfo {
  readonly bpartner?: string | null;
  readonly motivoStatus?: string | null;
  readonly apelido?: string | null;
  readonly statusorigem?: string | number;
  readonly idretorno?: string;
}

export interface CpfAnswer {
  readonly content: {
    /** Only for members of the loyalty programme. */
    readonly crmInfo?: CrmInfo | null;
    readonly userInfo: { readonly hasUserOnBase: boolean; readonly motivoStatus?: string | null };
  };
}

/** Looks up customers, and signs them in and out. */
export class AuthService extends BaseService {
  readonly loginRequestSettings = { headers: { ...originHeader, betaFeatures: 'true' } };
  readonly refreshTokenRequestSettings = { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } };

  constructor() {
    super(API.ECOMMERCE);
  }

  /** Expects digits only. */
  verifyCpf(cpf: string) {
    return this.noAuthenticationGet<CpfAnswer>(`client/${cpf}/app/validate`);
  }

  /** Rejects when no account has this address. */
  verifyEmail(email: string) {
    return this.noAuthenticationGet('client/validate/email', { email });
  }

  async loginEcommerce({ username, password }: Login) {
    const date = dayjs().format('DD-MM-YYYY HH:mm:ss');
    const login = signLogin({ username, password, date, deviceId: deviceInfo.deviceId }, settings.AUTH_KEY);
    const body = { username, password, login };
    return this.noAuthenticationPost<TokenAnswer>('v2/user/login/app', body, this.loginRequestSettings);
  }

  /** Expects the token of the social identity platform. Status 401 means that no customer is linked to it. */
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

/*
 * Turns a sign-in at Google, Facebook or Apple into one common answer. Each provider method
 * requests a credential and passes it to firebaseAuth, which exchanges it for a profile and an ID
 * token.
 */
import { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';
import { API } from '@/core/http/API';
import { BaseService } from '@/core/http/BaseService';
import { type SocialCredential, socialSignIn } from '@/platform/socialSignIn/socialSignIn';

/** Profile data of a social account. */
export interface SocialAnswer {
  /**
   * The three profile fields may be null, as a social account needn't reveal them. Only the token
   * is certain.
   */
  readonly nick: string | null;
  readonly email: string | null;
  readonly cellPhone: string | null;
  readonly firebaseToken: string;
}

/** Signs in at the social providers. Each method rejects when the customer cancels. */
export class SocialLoginService extends BaseService {
  constructor() {
    // Sets the API to which removeSocialAccount sends its request. The sign-in methods go through
    // socialSignIn instead.
    super(API.ECOMMERCE);
  }

  async googleAuth() {
    return this.firebaseAuth(await socialSignIn.requestCredential(ZOVSocialAccountProviderEnum.GOOGLE));
  }

  async facebookAuth() {
    return this.firebaseAuth(await socialSignIn.requestCredential(ZOVSocialAccountProviderEnum.FACEBOOK));
  }

  async appleAuth() {
    return this.firebaseAuth(await socialSignIn.requestCredential(ZOVSocialAccountProviderEnum.APPLE));
  }

  /**
   * Has no error handling, so a failure here or in the credential request reaches the caller as a
   * rejection.
   */
  async firebaseAuth(credential: SocialCredential): Promise<SocialAnswer> {
    const { displayName, email, phoneNumber, idToken } = await socialSignIn.signIn(credential);
    return { nick: displayName, email, cellPhone: phoneNumber, firebaseToken: idToken };
  }

  /** Unlinks the social account from the customer. */
  removeSocialAccount() {
    return this.delete('v3/customer/social');
  }
}

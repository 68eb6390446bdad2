import { call } from 'typed-redux-saga';

import { ToastrService } from '@/core/app/ToastrService';
import { ZOVSocialAccountProviderEnum } from '@/core/enums/ZOVSocialAccountProviderEnum';

import { messageOf } from '../failures';
import { SocialLoginService } from './SocialLoginService';

const service = new SocialLoginService();

const { GOOGLE, FACEBOOK, APPLE } = ZOVSocialAccountProviderEnum;
const signIns = {
  [GOOGLE]: { ask: () => service.googleAuth(), error: 'signin:google-signin:error' },
  [FACEBOOK]: { ask: () => service.facebookAuth(), error: 'signin:facebook-signin:error' },
  [APPLE]: { ask: () => service.appleAuth(), error: 'signin:apple-signin:error' },
};

type Report = (provider: ZOVSocialAccountProviderEnum, message: string) => void;

/**
 * Loads the customer's data from a sign-in provider. Returns undefined, with a toast and an event, when they cancel or
 * it fails.
 */
export function* authenticateWithProvider(provider: ZOVSocialAccountProviderEnum, report: Report) {
  const { ask, error: text } = signIns[provider];
  try {
    return yield* call(ask);
  } catch (error) {
    ToastrService.show(text);
    report(provider, messageOf(error));
    return undefined;
  }
}

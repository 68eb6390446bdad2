import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { FraudProvider } from './FraudProvider';
import { MemberEmbeddedProvider } from './MemberEmbeddedProvider';
import { useChangeCode } from './useChangeCode';

export const activation: Area = {
  routes: {
    Greeting: lazyPage(async () => (await import('./GreetingPage')).GreetingPage),
    Mfa: lazyPage(async () => (await import('./MfaPage')).MfaPage),
    ResendCode: lazyPage(async () => (await import('./ResendCodePage')).ResendCodePage),
  },
  providers: { FraudProvider, MemberEmbeddedProvider },
  codes: { updateMember: useChangeCode },
};

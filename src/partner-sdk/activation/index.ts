/*
 * Gathers what the activation offers to the navigation in one Area: pages by route name,
 * providers, and the hooks that handle an entered code. Each page sits behind a dynamic import, so
 * its module loads when the loader given to lazyPage runs, while the providers and hooks are
 * imported statically and load together with this object.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { FraudProvider } from './FraudProvider';
import { MemberEmbeddedProvider } from './MemberEmbeddedProvider';
import { SerasaProvider } from './SerasaProvider';
import { useChangeCode } from './useChangeCode';
import { useCreationCode } from './useMemberCreation';

/**
 * The keys under routes are the names that navigate and resetTo receive, so renaming one means
 * changing its callers too.
 */
export const activation: Area = {
  routes: {
    Greeting: lazyPage(async () => (await import('./GreetingPage')).GreetingPage),
    CodeVerification: lazyPage(async () => (await import('./CodeVerificationPage')).CodeVerificationPage),
    RegisterForm: lazyPage(async () => (await import('./RegisterFormPage')).RegisterFormPage),
    Optins: lazyPage(async () => (await import('./OptinsPage')).OptinsPage),
    Regulation: lazyPage(async () => (await import('./RegulationPage')).RegulationPage),
    RegulationHtml: lazyPage(async () => (await import('./RegulationHtmlPage')).RegulationHtmlPage),
    SuccessCreateMember: lazyPage(async () => (await import('./SuccessCreateMemberPage')).SuccessCreateMemberPage),
    Mfa: lazyPage(async () => (await import('./MfaPage')).MfaPage),
    ResendCode: lazyPage(async () => (await import('./ResendCodePage')).ResendCodePage),
  },
  providers: { FraudProvider, MemberEmbeddedProvider, SerasaProvider },
  codes: { regulation: useCreationCode, updateMember: useChangeCode },
};

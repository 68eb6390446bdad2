/*
 * Describes the standalone app's routes and providers as one area. The pages are imported inside
 * functions, so their modules load on demand, while the providers load together with this module.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { PushIOManagerProvider } from './PushIOManagerProvider';
import { WelcomeProvider } from './WelcomeProvider';

export const standalone: Area = {
  routes: {
    Login: lazyPage(async () => (await import('./LoginPage')).LoginPage),
    OnboardingApp: lazyPage(async () => (await import('./OnboardingAppPage')).OnboardingAppPage),
    Welcome: lazyPage(async () => (await import('./WelcomePage')).WelcomePage),
  },
  providers: { PushIOManagerProvider, WelcomeProvider },
};

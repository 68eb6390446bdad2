import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { ZovoZiveProvider } from './ZovoZiveProvider';

/** Conversion of points to coins and back. Only the standalone app links to these pages. */
export const coins: Area = {
  routes: {
    ZovoZiveWelcome: lazyPage(async () => (await import('./ZovoZiveWelcomePage')).ZovoZiveWelcomePage),
    ZovoZiveTermsOfUse: lazyPage(async () => (await import('./ZovoZiveTermsOfUsePage')).ZovoZiveTermsOfUsePage),
    ZovoZiveHome: lazyPage(async () => (await import('./ZovoZiveHomePage')).ZovoZiveHomePage),
    ZovoZiveConversion: lazyPage(async () => (await import('./ZovoZiveConversionPage')).ZovoZiveConversionPage),
    ZovoZiveConversionSucess: lazyPage(async () => (await import('./ConversionResultPages')).ConversionDonePage),
    ZovoZiveConversionFail: lazyPage(async () => (await import('./ConversionResultPages')).ConversionFailedPage),
  },
  providers: { ZovoZiveProvider },
};

/*
 * Registers the home's routes and providers for the navigation. Pages are imported inside
 * functions, so their modules load on demand, while the providers come with this module.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { GeolocationProvider } from '../providers/GeolocationProvider';
import { FacebookSDKProvider } from './FacebookSDKProvider';
import { TransactionProvider } from './TransactionProvider';

/**
 * Kept in a constant because two route names, Home and HomePage, share the same lazy page.
 */
const HomePage = lazyPage(async () => (await import('./HomePage')).HomePage);

export const home: Area = {
  routes: {
    Extract: lazyPage(async () => (await import('./StatementPage')).StatementPage),
    HelpOrby: lazyPage(async () => (await import('./HelpOrbyPage')).HelpOrbyPage),
    Home: HomePage,
    HomePage,
    PointsValidity: lazyPage(async () => (await import('./PointsValidityPage')).PointsValidityPage),
    WebView: lazyPage(async () => (await import('./WebViewPage')).WebViewPage),
  },
  providers: { FacebookSDKProvider, GeolocationProvider, TransactionProvider },
};

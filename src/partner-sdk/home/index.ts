import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';
import { GeolocationProvider } from './GeolocationProvider';
import { TransactionProvider } from './TransactionProvider';

const HomePage = lazyPage(async () => (await import('./HomePage')).HomePage);

export const home: Area = {
  routes: { Home: HomePage, HomePage },
  providers: { GeolocationProvider, TransactionProvider },
};

import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';

export const account: Area = {
  routes: { Profile: lazyPage(async () => (await import('./ProfilePage')).ProfilePage) },
};

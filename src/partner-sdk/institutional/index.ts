import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';

/** Pages that explain the programme. Their texts come from the content system. */
export const institutional: Area = {
  routes: {
    OrbyForBusiness: lazyPage(async () => (await import('./OrbyForBusinessPage')).OrbyForBusinessPage),
    PDV: lazyPage(async () => (await import('./PDVPage')).PDVPage),
  },
};

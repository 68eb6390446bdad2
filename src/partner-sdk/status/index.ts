import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';

/** Pages that interrupt a visit. */
export const status: Area = {
  routes: {
    ErrorStatus: lazyPage(async () => (await import('./ErrorStatusPage')).ErrorStatusPage),
    ExpiredSession: lazyPage(async () => (await import('./ExpiredSessionPage')).ExpiredSessionPage),
    GenericError: lazyPage(async () => (await import('./GenericErrorPage')).GenericErrorPage),
    LimitChangeError: lazyPage(async () => (await import('./LimitChangeErrorPage')).LimitChangeErrorPage),
    Maintenance: lazyPage(async () => (await import('./MaintenancePage')).MaintenancePage),
    NewAppVersion: lazyPage(async () => (await import('./NewAppVersionPage')).NewAppVersionPage),
  },
};

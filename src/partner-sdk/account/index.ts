/*
 * Maps the route names of the account area to pages that are imported on demand. Each entry gives
 * `lazyPage` a function, so evaluating this module starts none of the imports; the function then
 * picks the page out of the module by its export name.
 */
import type { Area } from '../navigation/Area';
import { lazyPage } from '../navigation/lazyPage';

/**
 * The keys are the names that `navigate` and `resetTo` take, so renaming one breaks its callers. A
 * key may differ from its component, as `MyAccount` does.
 */
export const account: Area = {
  routes: {
    About: lazyPage(async () => (await import('./AboutPage')).AboutPage),
    Address: lazyPage(async () => (await import('./AddressPage')).AddressPage),
    AllRegulations: lazyPage(async () => (await import('./AllRegulationsPage')).AllRegulationsPage),
    HomeTour: lazyPage(async () => (await import('./tour/HomeTourPage')).HomeTourPage),
    HomeTourEmbedded: lazyPage(async () => (await import('./tour/HomeTourEmbeddedPage')).HomeTourEmbeddedPage),
    MeetOrby: lazyPage(async () => (await import('./tour/MeetOrbyPage')).MeetOrbyPage),
    MyAccount: lazyPage(async () => (await import('./AccountPage')).AccountPage),
    NotificationDetails: lazyPage(async () => (await import('./NotificationDetailsPage')).NotificationDetailsPage),
    Notifications: lazyPage(async () => (await import('./NotificationsPage')).NotificationsPage),
    Profile: lazyPage(async () => (await import('./ProfilePage')).ProfilePage),
    SupportPhone: lazyPage(async () => (await import('./SupportPhonePage')).SupportPhonePage),
    UpdateProfileInfo: lazyPage(async () => (await import('./UpdateProfileInfoPage')).UpdateProfileInfoPage),
    WhoWeAre: lazyPage(async () => (await import('./WhoWeArePage')).WhoWeArePage),
  },
};

/*
 * Reports presses through a small factory that binds an event to a function without parameters;
 * the discount product goes its own way because it also sends a name.
 */
import { ZOVAnalyticsHomeEventsEnum as EVENTS } from '@/core/enums/ZOVAnalyticsHomeEventsEnum';
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';

import { withSafeReports, report } from './report';

const app_origin = ZOVAppProductEnum.FIDELITY;
/**
 * Leaves out the discount product, so the compiler stops it from being sent through press without
 * its name.
 */
type Button = Exclude<EVENTS, typeof EVENTS.MY_DISCOUNT_PRODUCT>;
/**
 * Returns a function instead of reporting, since the object below is built while the module loads.
 */
const press = (event: Button) => () => report(event, { app_origin });

/** Events for presses on the loyalty home. */
export const HomeAnalytics = withSafeReports({
  handleDefaultPress: (event: Button) => press(event)(),
  notificationsPress: press(EVENTS.NOTIFICATIONS),
  myPrizesMorePress: press(EVENTS.MY_PRIZES_MORE),
  myPrizesPress: press(EVENTS.MY_PRIZES),
  myDiscountMorePress: press(EVENTS.MY_DISCOUNT_MORE),
  myDiscountButtonPress: press(EVENTS.MY_DISCOUNT_BUTTON),
  myDiscountProductPress: (productName: string) =>
    report(EVENTS.MY_DISCOUNT_PRODUCT, { product_name: productName, app_origin }),
  mgmButtonPress: press(EVENTS.MGM_BUTTON),
  googleAdPress: press(EVENTS.GOOGLE_AD),
});

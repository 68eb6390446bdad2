/*
 * Reports the choice and the display of delivery types, with the data passed through unchanged,
 * and the registration of a new address.
 */
import type { EventData } from '../EventData';
import { withSafeReports, report } from './report';

export const DeliveryAnalytics = withSafeReports({
  selectDeliveryType: (data: EventData['shippingSelect']) => report('shippingSelect', data),
  shippingImpression: (data: EventData['shippingImpression']) => report('shippingImpression', data),
  registerNewAddress: () => report('register_new_address', {}),
});

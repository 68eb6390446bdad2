import type { EventData } from '../EventData';
import { harmless, report } from './report';

export const DeliveryAnalytics = harmless({
  selectDeliveryType: (data: EventData['shippingSelect']) => report('shippingSelect', data),
  shippingImpression: (data: EventData['shippingImpression']) => report('shippingImpression', data),
  registerNewAddress: () => report('register_new_address', {}),
});

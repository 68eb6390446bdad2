import type { EventData } from '../EventData';
import { catchingErrors, report } from './report';

export const DeliveryAnalytics = catchingErrors({
  selectDeliveryType: (data: EventData['shippingSelect']) => report('shippingSelect', data),
  shippingImpression: (data: EventData['shippingImpression']) => report('shippingImpression', data),
  registerNewAddress: () => report('register_new_address', {}),
});

import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentMethodSelectionScreen } from '../methods/BasePaymentMethodSelectionScreen';

/** The grocery store's. */
export const StorePaymentMethodSelectionScreenConnected = withBaseScreen(() => <BasePaymentMethodSelectionScreen />, {
  reportsOpening: true,
});

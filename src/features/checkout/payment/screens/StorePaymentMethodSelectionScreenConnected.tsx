/*
 * Shows the shared list of payment methods with its defaults, passing no back button colour.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentMethodSelectionScreen } from '../methods/BasePaymentMethodSelectionScreen';

export const StorePaymentMethodSelectionScreenConnected = withBaseScreen(() => <BasePaymentMethodSelectionScreen />, {
  reportsOpening: true,
});

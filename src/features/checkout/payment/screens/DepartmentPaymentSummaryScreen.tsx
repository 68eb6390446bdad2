/*
 * Shows the shared payment summary for department stores and asks withBaseScreen to report its
 * opening.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentSummaryScreen } from '../amounts/BasePaymentSummaryScreen';

export const DepartmentPaymentSummaryScreen = withBaseScreen(() => <BasePaymentSummaryScreen />, {
  reportsOpening: true,
});

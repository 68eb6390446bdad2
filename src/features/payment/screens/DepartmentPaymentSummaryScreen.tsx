/*
 * Wraps the shared payment summary as a screen, with the reporting of its opening switched on.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentSummaryScreen } from '../components/BasePaymentSummaryScreen';

export const DepartmentPaymentSummaryScreen = withBaseScreen(() => <BasePaymentSummaryScreen />, {
  reportsOpening: true,
});

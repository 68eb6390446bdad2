/*
 * Shows the shared payment summary for stores and has its opening reported.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentSummaryScreen } from '../amounts/BasePaymentSummaryScreen';

export const StorePaymentSummaryScreen = withBaseScreen(() => <BasePaymentSummaryScreen />, { reportsOpening: true });

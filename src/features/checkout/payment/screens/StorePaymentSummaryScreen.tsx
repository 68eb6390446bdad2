import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentSummaryScreen } from '../amounts/BasePaymentSummaryScreen';

/** The grocery store's. */
export const StorePaymentSummaryScreen = withBaseScreen(() => <BasePaymentSummaryScreen />, { reportsOpening: true });

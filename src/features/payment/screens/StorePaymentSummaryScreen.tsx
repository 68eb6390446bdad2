import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentSummaryScreen } from '../components/BasePaymentSummaryScreen';

/** The grocery store's. */
export const StorePaymentSummaryScreen = withBaseScreen(() => <BasePaymentSummaryScreen />, { reportsOpening: true });

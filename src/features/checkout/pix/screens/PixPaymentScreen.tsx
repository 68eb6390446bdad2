/*
 * Puts the shared Pix payment content into the app's base screen.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePixPaymentScreen } from '../components/BasePixPaymentScreen';

export const PixPaymentScreen = withBaseScreen(() => <BasePixPaymentScreen />, { reportsOpening: true });

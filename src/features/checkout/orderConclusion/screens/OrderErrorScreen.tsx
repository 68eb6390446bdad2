/*
 * Wraps the connected error component as a screen that reports its opening.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { OrderError } from '../components/OrderError';

export const OrderErrorScreen = withBaseScreen(() => <OrderError />, { reportsOpening: true });

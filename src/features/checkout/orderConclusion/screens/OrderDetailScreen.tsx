/*
 * Builds two order detail screens that differ only in the drawing passed to the shared base
 * component. Both have the reporting of their opening switched on.
 */
import { withBaseScreen } from '@/components/screen/withBaseScreen';

import { BaseOrderDetailScreen } from '../components/BaseOrderDetailScreen';
import { ADEGA_ORDER_FINISH, ORDER_FINISH } from '../components/orderFinish';

export const OrderDetailScreen = withBaseScreen(() => <BaseOrderDetailScreen OrderFinishImage={ORDER_FINISH} />, {
  reportsOpening: true,
});
/** The wine store has its own drawing. */
export const AdegaOrderDetailScreen = withBaseScreen(
  () => <BaseOrderDetailScreen OrderFinishImage={ADEGA_ORDER_FINISH} />,
  { reportsOpening: true },
);

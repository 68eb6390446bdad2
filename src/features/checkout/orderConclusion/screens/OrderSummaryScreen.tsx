import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';

import { BaseOrderSummaryScreen } from '../components/BaseOrderSummaryScreen';

const ignore = () => {};

/** Used by all stores; the route may set the colour of the back button. */
export const OrderSummaryScreen = withBaseScreen(
  ({ route }: ScreenProps) => (
    <BaseOrderSummaryScreen
      onFinishOrderPress={ignore}
      backButtonIconColor={route.params?.topBar?.backButtonIconColor}
    />
  ),
  { reportsOpening: true },
);

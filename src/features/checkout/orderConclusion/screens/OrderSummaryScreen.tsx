import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';

import { BaseOrderSummaryScreen } from '../components/BaseOrderSummaryScreen';

const ignore = () => {};

/** That of every store: the route may name a colour for the way back. */
export const OrderSummaryScreen = withBaseScreen(
  ({ route }: ScreenProps) => (
    <BaseOrderSummaryScreen
      onFinishOrderPress={ignore}
      backButtonIconColor={route.params?.topBar?.backButtonIconColor}
    />
  ),
  { reportsOpening: true },
);

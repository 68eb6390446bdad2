/*
 * Shows the shared list of payment methods in a department store, with the back button colour that
 * came with the route.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';

import { BasePaymentMethodSelectionScreen } from '../methods/BasePaymentMethodSelectionScreen';

/**
 * The route may come without params or topBar; the colour is then undefined.
 */
const DepartmentPaymentMethodSelectionScreen = ({ route }: ScreenProps) => (
  <BasePaymentMethodSelectionScreen backButtonIconColor={route.params?.topBar?.backButtonIconColor} />
);

export const DepartmentPaymentMethodSelectionScreenConnected = withBaseScreen(DepartmentPaymentMethodSelectionScreen, {
  reportsOpening: true,
});

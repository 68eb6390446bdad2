import { GUIDED_PURCHASE_FIDELITY_STACK } from '@/core/navigation/guidedPurchaseFidelityStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';

const { SCREEN } = GUIDED_PURCHASE_FIDELITY_STACK;

export const GuidedPurchaseFidelityNavigator = withBaseNavigator(SCREEN.HOME, [
  { name: SCREEN.HOME, component: screenOf('GuidedPurchaseFidelityScreenConnected') },
  { name: SCREEN.TUTORIAL, component: screenOf('GuidedPurchaseFidelityTutorialScreenConnected') },
]);

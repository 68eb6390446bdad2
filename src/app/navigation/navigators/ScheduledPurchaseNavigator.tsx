import { SCHEDULED_PURCHASE_STACK } from '@/core/navigation/scheduledPurchaseStack';

import { screenOf } from '../screenOf';
import { withBaseNavigator } from '../withBaseNavigator';

const { SCREEN } = SCHEDULED_PURCHASE_STACK;

export const ScheduledPurchaseNavigator = withBaseNavigator(SCREEN.WEBVIEW, [
  { name: SCREEN.WEBVIEW, component: screenOf('ScheduledPurchaseWebViewScreen'), takesStackParams: true },
  { name: SCREEN.HOME, component: screenOf('ExplanationScreen') },
  { name: SCREEN.CREATE, component: screenOf('NameScreenConnected'), takesStackParams: true },
  { name: SCREEN.FORM, component: screenOf('FormScreenConnected') },
  { name: SCREEN.SEARCH_OPTIONS, component: screenOf('SearchOptionsScreen') },
  { name: SCREEN.SEARCH_SLI_INPUT, component: screenOf('SubscriptionSearchScreen') },
]);

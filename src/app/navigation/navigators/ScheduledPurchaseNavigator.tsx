/*
 * Builds the scheduled purchase stack, which opens on WEBVIEW rather than HOME.
 */
import { SCHEDULED_PURCHASE_STACK } from '@/core/navigation/scheduledPurchaseStack';
import {
  ExplanationScreen,
  FormScreenConnected,
  NameScreenConnected,
  ScheduledPurchaseWebViewScreen,
  SearchOptionsScreen,
  SubscriptionSearchScreen,
} from '@/features/shops/scheduledPurchase/screens';

import { withBaseNavigator } from '../withBaseNavigator';

const { SCREEN } = SCHEDULED_PURCHASE_STACK;

/**
 * Params given to the stack itself reach only WEBVIEW and CREATE, through takesStackParams.
 * Because of that flag the screen elements are rebuilt from route.params on each render.
 */
export const ScheduledPurchaseNavigator = withBaseNavigator(SCREEN, 'WEBVIEW', {
  WEBVIEW: { component: ScheduledPurchaseWebViewScreen, takesStackParams: true },
  HOME: { component: ExplanationScreen },
  CREATE: { component: NameScreenConnected, takesStackParams: true },
  FORM: { component: FormScreenConnected },
  SEARCH_OPTIONS: { component: SearchOptionsScreen },
  SEARCH_SLI_INPUT: { component: SubscriptionSearchScreen },
  // Fixed names without a screen.
  SEARCH_RESULTS: null,
});

import { AnalyticsService } from '../AnalyticsService';
import type { EventData } from '../EventData';

export const LoginAnalytics = {
  /** Passes the customer id, since the customer's record loads later. */
  Login: (data: EventData['login']) => AnalyticsService.dispatchEvent('login', { data, customerId: data.customerId }),
};

import { AnalyticsService } from '../AnalyticsService';
import type { EventData } from '../EventData';

export const LoginAnalytics = {
  /** Names the customer itself: their record arrives after this. */
  Login: (data: EventData['login']) => AnalyticsService.dispatchEvent('login', { data, customerId: data.customerId }),
};

/*
 * Passes interaction data on unchanged as the interaction event.
 */
import type { EventData } from '../EventData';
import { withSafeReports, report } from './report';

export const BaseAnalytics = withSafeReports({
  interaction: (data: EventData['interaction']) => report('interaction', data),
});

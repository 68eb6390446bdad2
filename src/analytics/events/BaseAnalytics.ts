import type { EventData } from '../EventData';
import { harmless, report } from './report';

export const BaseAnalytics = harmless({
  interaction: (data: EventData['interaction']) => report('interaction', data),
});

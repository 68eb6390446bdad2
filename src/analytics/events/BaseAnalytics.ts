import type { EventData } from '../EventData';
import { catchingErrors, report } from './report';

export const BaseAnalytics = catchingErrors({
  interaction: (data: EventData['interaction']) => report('interaction', data),
});

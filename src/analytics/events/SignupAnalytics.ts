import type { EventData } from '../EventData';
import { catchingErrors, report } from './report';

export const SignupAnalytics = catchingErrors({
  signupComplete: (data: EventData['register']) => report('register', data),
});

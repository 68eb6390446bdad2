import type { EventData } from '../EventData';
import { harmless, report } from './report';

export const SignupAnalytics = harmless({
  signupComplete: (data: EventData['register']) => report('register', data),
});

/*
 * Passes the data of a completed registration on unchanged.
 */
import type { EventData } from '../EventData';
import { withSafeReports, report } from './report';

export const SignupAnalytics = withSafeReports({
  signupComplete: (data: EventData['register']) => report('register', data),
});

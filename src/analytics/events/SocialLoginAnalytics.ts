/*
 * Reports the course of social logins, account connections and registrations. One helper binds an
 * event and returns a function that takes the provider and an optional message; the completed
 * account update bypasses it because it carries login data instead.
 */
import { ZOVAppProductEnum } from '@/core/enums/ZOVAppProductEnum';
import { ZOVSocialLoginEventsEnum as EVENTS } from '@/core/enums/ZOVSocialLoginEventsEnum';

import type { EventData } from '../EventData';
import { withSafeReports, report } from './report';

/**
 * Limit in characters for error texts: a message of 300 is cut to 99.
 */
const LONGEST_MESSAGE = 99;

/**
 * Excludes the event with login data, so the compiler refuses it as an argument of the helper.
 */
type SocialEvent = Exclude<EVENTS, typeof EVENTS.UPDATE_SOCIAL_ACCOUNT_CONNECT_COMPLETE>;

/**
 * Without a message the error field is undefined, so one helper serves successes and failures.
 */
const about = (event: SocialEvent) => (provider: string, message?: string) =>
  report(event, {
    social_provider: provider,
    error_message: message?.slice(0, LONGEST_MESSAGE),
    app_origin: ZOVAppProductEnum.FIDELITY,
  });

export const SocialLoginAnalytics = withSafeReports({
  loginSocialPress: about(EVENTS.SOCIAL_LOGIN_BUTTON),
  socialLoginFailed: about(EVENTS.SOCIAL_LOGIN_ERROR),
  socialLoginComplete: about(EVENTS.SOCIAL_LOGIN_COMPLETE),
  socialAccountConnected: about(EVENTS.SOCIAL_ACCOUNT_CONNECTED),
  socialAccountConnectError: about(EVENTS.SOCIAL_ACCOUNT_CONNECT_ERROR),
  socialRegisterStart: about(EVENTS.SOCIAL_REGISTER_START),
  socialRegisterComplete: about(EVENTS.SOCIAL_REGISTER_COMPLETE),
  updateSocialAccountConnectComplete: (data: EventData['login']) =>
    report(EVENTS.UPDATE_SOCIAL_ACCOUNT_CONNECT_COMPLETE, data),
});

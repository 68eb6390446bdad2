/*
 * Takes the link of a message to its destination along one of two routes. Ordinary links become a
 * redirect action in the store. Links containing the short link domain go to the attribution
 * service instead, and this saga puts no redirect for them.
 */
import { put } from 'typed-redux-saga';

import settings from '#settings';
import { AnalyticsService } from '@/analytics/AnalyticsService';
import { AppsFlyerService } from '@/analytics/services/AppsFlyerService';
import { ZOVAnalyticsSAppsflyerEventsEnum } from '@/core/enums/ZOVAnalyticsSAppsflyerEventsEnum';
import { ZOVAnalyticsSdksEnum } from '@/core/enums/ZOVAnalyticsSdksEnum';
import { redirectDeepLink } from '@/core/links/actions';

const { PUSH_NOTIFICATION } = ZOVAnalyticsSAppsflyerEventsEnum;

/** Opens the link of a message. The attribution service resolves the short links of campaigns first. */
export function* openMessageLink(link: unknown, isFromPush = false) {
  // The link arrives untyped, so anything but a non-empty string ends the saga without any effect.
  if (typeof link !== 'string' || !link) return;
  if (!link.includes(settings.APPSFLYER_SHORT_LINK_DOMAIN)) {
    yield* put(redirectDeepLink(link));
    return;
  }
  // Reached by short links only: an ordinary link from a push has already returned above without
  // this event.
  if (isFromPush) {
    AnalyticsService.dispatchEvent(PUSH_NOTIFICATION.ANALYTICS, { sdks: [ZOVAnalyticsSdksEnum.Appsflyer] });
  }
  AppsFlyerService.performOnAppAttribution(link);
}

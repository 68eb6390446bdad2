/*
 * Builds the reporting functions around whichever analytics and attribution services are passed
 * in, each of which may be absent. Texts are formatted with sanitize before they are sent, and the
 * calls run through reportSafely, so a missing method or a rejected promise doesn't reach the
 * caller.
 */
import settings from '#settings';
import { crashReporter } from '@/platform/crashReporter/crashReporter';

import { environments } from '../config/environments';
import type { HostParams } from '../providers/ParamsProvider';
import { sanitize } from './sanitize';

type Services = Pick<HostParams, 'analytics' | 'Adjust' | 'AdjustConfig' | 'AdjustEvent'>;
type Params = Readonly<Record<string, unknown>>;

/** Runs a report without waiting for it, and ignores its errors. */
function reportSafely(report: () => unknown) {
  try {
    // The catch here handles rejected promises, while the surrounding try handles errors thrown
    // before a promise exists. Both are needed.
    Promise.resolve(report()).catch(() => {});
  } catch {}
}

/** Analytics of the standalone app, sent to the services that it passes. */
export const ownReports = ({ analytics, Adjust, AdjustConfig, AdjustEvent }: Services) => ({
  trackLogEvent(category: string, action: string, label: string) {
    if (!category || !action || !label) return;
    reportSafely(() =>
      analytics?.logEvent('event', {
        eventCategory: `orby-app:${sanitize(category)}`,
        eventAction: sanitize(action),
        eventLabel: sanitize(label),
      }),
    );
  },
  trackLogExtraEvent(name: string, params: Params) {
    if (name) reportSafely(() => analytics?.logEvent(name, params));
  },
  trackScreenView(_kind: string, screen: string) {
    const name = `/orby-app/${sanitize(screen)}/`;
    if (screen) reportSafely(() => analytics?.logScreenView({ screen_name: name, screen_class: name }));
  },
  /** Reports an event to the attribution service, which names events by a token of six characters. */
  trackAdjustEvent(token: string) {
    if (AdjustEvent) reportSafely(() => Adjust?.trackEvent(new AdjustEvent(token)));
  },
  trackUser(member: string, balance: string, status: string) {
    // The calls run in sequence, so a failure skips the properties after it. A status such as
    // "PRE_ATIVO" is sent as "pre-ativo".
    reportSafely(async () => {
      await analytics?.setUserId(member);
      await analytics?.setUserProperty('saldoOrby', balance);
      await analytics?.setUserProperty('statusUsuario', status.toLowerCase().replaceAll('_', '-'));
    });
    // A separate report, so the crash reporter gets the member's id even if the analytics calls
    // fail.
    reportSafely(() => crashReporter.setUser({ id: member }));
  },
  initAdjust(member: string) {
    if (!AdjustConfig) return;
    reportSafely(() => {
      // Any environment other than production reports to the sandbox.
      const isReal = settings.ENV_ORBY === environments.PRODUCTION;
      const config = new AdjustConfig(settings.ORBY_ADJUST_TOKEN, isReal ? 'production' : 'sandbox');
      config.setExternalDeviceId(member);
      Adjust?.create(config);
    });
  },
});

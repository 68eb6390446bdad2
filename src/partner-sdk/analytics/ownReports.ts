import settings from '#settings';
import { crashReporter } from '@/platform/crashReporter/crashReporter';

import { environments } from '../config/environments';
import type { HostParams } from '../providers/ParamsProvider';
import { sanitize } from './sanitize';

type Services = Pick<HostParams, 'analytics' | 'Adjust' | 'AdjustConfig' | 'AdjustEvent'>;
type Params = Readonly<Record<string, unknown>>;

/** Nobody waits for a report, and a fault of a service harms nobody. */
function reportSafely(report: () => unknown) {
  try {
    Promise.resolve(report()).catch(() => {});
  } catch {
    // The report is lost.
  }
}

/** What the programme's own app reports, to the services that it is given. There is no host that would hear of it. */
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
  /** For the attribution of campaigns, whose service names each event by six characters. */
  trackAdjustEvent(token: string) {
    if (AdjustEvent) reportSafely(() => Adjust?.trackEvent(new AdjustEvent(token)));
  },
  trackUser(member: string, balance: string, status: string) {
    reportSafely(async () => {
      await analytics?.setUserId(member);
      await analytics?.setUserProperty('saldoOrby', balance);
      await analytics?.setUserProperty('statusUsuario', status.toLowerCase().replaceAll('_', '-'));
    });
    reportSafely(() => crashReporter.setUser({ id: member }));
  },
  initAdjust(member: string) {
    if (!AdjustConfig) return;
    reportSafely(() => {
      const isReal = settings.ENV_ORBY === environments.PRODUCTION;
      const config = new AdjustConfig(settings.ORBY_ADJUST_TOKEN, isReal ? 'production' : 'sandbox');
      config.setExternalDeviceId(member);
      Adjust?.create(config);
    });
  },
});

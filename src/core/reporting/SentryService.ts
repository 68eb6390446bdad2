/*
 * Passes errors, messages, tags, breadcrumbs and timings on to the crash reporter. `init` starts
 * the reporter with values from remote config and then tags it with library versions. The
 * `enabled…` switches are read at each call instead of being stored at the start. Timings come in
 * pairs: a start method returns undefined when its switch is off, and the code that finishes them
 * accepts that.
 */
import settings from '#settings';
import { getText } from '@/core/getText';
import { type Breadcrumb, crashReporter, Scope, type Transaction } from '@/platform/crashReporter/crashReporter';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

interface SentryConfigs {
  readonly sampleRate: number;
  readonly tracesSampleRate: number;
  readonly attachStacktrace: boolean;
  readonly enableAutoSessionTracking: boolean;
  readonly maxBreadcrumbs: number;
  readonly debug: boolean;
  readonly enabledLogs: boolean;
  readonly enabledExceptions: boolean;
  readonly enabledProfileMonitoring: boolean;
  readonly enabledRequestTracking: boolean;
  readonly enabledBreadcrumbs: boolean;
  readonly enabledTouchEvents: boolean;
}

interface BreadcrumbFilters {
  readonly category: readonly string[];
  readonly type: readonly string[];
}

/** A running transaction, to pass to `finishTransaction`. */
export interface RequestHandle {
  readonly track: Transaction;
  readonly span: Transaction;
}

/**
 * Callers read fields straight from the result, so the config has to be an object; a switch that
 * it lacks counts as off.
 */
const configs = () => RemoteConfigService.getJson<SentryConfigs>('sentryConfigs');

/** Returns a string list from remote config; empty for any other value. */
const list = (value: unknown): readonly string[] =>
  Array.isArray(value) ? value.filter((entry) => typeof entry === 'string') : [];

/** The only access to the crash reporter. Each capability can be disabled by remote config. */
export class SentryService {
  static init() {
    if (!RemoteConfigService.getBoolean('sentryStart')) return;
    const { sampleRate, tracesSampleRate, attachStacktrace, enableAutoSessionTracking, maxBreadcrumbs, debug } =
      configs();
    crashReporter.start({
      dsn: settings.DSN_SENTRY,
      environment: settings.NAME,
      sampleRate,
      tracesSampleRate,
      attachStacktrace,
      enableAutoSessionTracking,
      maxBreadcrumbs,
      debug,
      ignoreErrors: list(RemoteConfigService.getJson('sentryIgnoreErrors')),
      // Runs for each breadcrumb, so the filters are read from remote config at that moment and
      // not fixed when the reporter starts.
      beforeBreadcrumb: (breadcrumb) => SentryService.filterBreadcrumb(breadcrumb),
    });
    SentryService.settingTagsForLibsVersion();
  }

  static settingTagsForLibsVersion() {
    for (const name of list(RemoteConfigService.getJson('libsToSendVersionToSentry'))) {
      // Only own keys count: a configured name such as "toString" would otherwise find an
      // inherited function and set it as the version.
      const version = Object.hasOwn(settings.LIBRARY_VERSIONS, name) && settings.LIBRARY_VERSIONS[name];
      if (version) SentryService.setTag(name, version);
    }
  }

  /**
   * Returns null for a breadcrumb to be dropped. One match is enough: if the category list holds
   * "click", a touch is dropped whatever its type. A filter that isn't a list drops nothing.
   */
  static filterBreadcrumb(breadcrumb: Breadcrumb) {
    const dropped = RemoteConfigService.getJson<BreadcrumbFilters>('sentryBreadcrumbFilters');
    const isIgnored =
      list(dropped.category).includes(breadcrumb.category ?? '') || list(dropped.type).includes(breadcrumb.type ?? '');
    return isIgnored ? null : breadcrumb;
  }

  static captureMessage(message: string) {
    if (configs().enabledLogs) crashReporter.captureMessage(message);
  }

  static setUser(id?: string, username?: string) {
    crashReporter.setUser({ id, username });
  }

  static removeUser() {
    crashReporter.setUser(null);
  }

  static setTag(key: string, value: string) {
    crashReporter.setTag(key.replace(/[^A-Za-z-]/g, ''), value);
  }

  static setContext(name: string, context: unknown) {
    crashReporter.setContext(name, context);
  }

  static getScope() {
    return new Scope();
  }

  static clearScope() {
    crashReporter.clearScope();
  }

  /**
   * The default is evaluated at each call, so every report without a scope gets a new one. The
   * reporter's own scope is cleared after a report, but left as it is when exceptions are
   * disabled.
   */
  static captureException(error: unknown, scope: Scope = SentryService.getScope()) {
    if (!configs().enabledExceptions) return;
    crashReporter.captureException(error, scope);
    SentryService.clearScope();
  }

  static captureExceptionWithContext(error: unknown, name: string, context: unknown) {
    SentryService.captureException(error, SentryService.getScope().setContext(name, context));
  }

  static getTransaction(name: string, operation: string) {
    return crashReporter.startTransaction(name, operation);
  }

  static initProfiler(name: string, operation: string) {
    return configs().enabledProfileMonitoring ? SentryService.getTransaction(name, operation) : undefined;
  }

  static startTransaction(name: string, operation: string): RequestHandle | undefined {
    if (!configs().enabledRequestTracking) return undefined;
    const track = SentryService.getTransaction(name, operation);
    return { track, span: track.startChild(operation) };
  }

  /**
   * Accepts undefined so that callers can pass on the result of `startTransaction` unchecked. The
   * status is set before the span finishes, and the span finishes before the transaction that
   * contains it.
   */
  static finishTransaction(handle: RequestHandle | undefined, status?: number) {
    if (!handle || !configs().enabledRequestTracking) return;
    handle.span.setHttpStatus(status);
    handle.span.finish();
    handle.track.finish();
  }

  static setBreadcrumb(breadcrumb: Breadcrumb) {
    if (configs().enabledBreadcrumbs) crashReporter.addBreadcrumb(breadcrumb);
  }

  /**
   * Needs two switches: touch events here and breadcrumbs in `setBreadcrumb`. A touch with neither
   * key nor data is ignored.
   */
  static setUserTouch(key?: string, data: unknown = null) {
    if (!configs().enabledTouchEvents || !(key || data)) return;
    SentryService.setBreadcrumb({ type: 'user', category: 'click', message: getText(key), data });
  }
}

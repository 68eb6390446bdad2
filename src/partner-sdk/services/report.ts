import { crashReporter, Scope } from '@/platform/crashReporter/crashReporter';

/** Reports an error to the crash reporter. Never throws. */
export function report(error: unknown, context: Readonly<Record<string, unknown>> = {}) {
  try {
    crashReporter.captureException(error, new Scope().setContext('orby', context));
  } catch {}
}

/** Replaces numbers, codes and the query of a path, which may identify a member. */
export const pathPattern = (path: string) =>
  path
    .replace(/^\/|\?.*/gs, '')
    .split('/')
    .map((part) => (/^([a-z][A-Za-z-]*)?$/.test(part) ? part : '*'))
    .join('/');

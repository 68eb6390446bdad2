import { crashReporter, Scope } from '@/platform/crashReporter/crashReporter';

/** Reports a fault to the crash reporter, whose own faults harm nobody. */
export function report(error: unknown, context: Readonly<Record<string, unknown>> = {}) {
  try {
    crashReporter.captureException(error, new Scope().setContext('orby', context));
  } catch {
    // It is lost.
  }
}

/** The parts of a path that name something, without those that name somebody: numbers, codes, queries. */
export const pathPattern = (path: string) =>
  path
    .replace(/^\/|\?.*/gs, '')
    .split('/')
    .map((part) => (/^([a-z][A-Za-z-]*)?$/.test(part) ? part : '*'))
    .join('/');

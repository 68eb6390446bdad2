import type { Texts } from '../Texts';

export const sentryCommon = {
  'sentry:profiler-prefix:description': 'Loading: ',
} satisfies Texts;

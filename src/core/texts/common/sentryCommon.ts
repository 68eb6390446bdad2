import type { Texts } from '../Texts';

export const sentryCommon: Texts = {
  'sentry:profiler-prefix:description': 'Loading: ',
};

/*
 * Starts a transaction and its child span during the first render and finishes both in an effect,
 * which React runs after the children have mounted.
 */
import { type ReactNode, useEffect, useState } from 'react';

import { getText } from '@/core/getText';
import { RemoteConfigService } from '@/platform/remoteConfig/RemoteConfigService';

import { SentryService } from './SentryService';

function startMeasuring(name: string) {
  if (!RemoteConfigService.getBoolean('sentryStart')) return undefined;
  const track = SentryService.initProfiler(name, 'ui.load');
  const span = track?.startChild('ui.load', getText('sentry:profiler-prefix:description') + name);
  return { track, span };
}

/** Measures how long its children take to mount. */
export function ProfileMonitoring({ name, children }: { readonly name: string; readonly children: ReactNode }) {
  // The lazy initializer keeps re-renders, even with another name, from starting a second
  // measurement.
  const [measure] = useState(() => startMeasuring(name));
  useEffect(() => {
    measure?.span?.finish();
    measure?.track?.finish();
  }, [measure]);
  return children;
}

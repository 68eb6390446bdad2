/*
 * Wraps a visit in the store and in the providers of the programme and its areas. Loading the
 * module fixes the order of the layers and starts the sagas; each mount then waits for the stored
 * state before it draws anything.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { AnalyticsProvider } from '../analytics/AnalyticsProvider';
import { ThemeProvider } from '../design-system/ThemeProvider';
import { providerNames, type Providers } from '../navigation/Area';
import { ApiConfigProvider } from '../providers/ApiConfigProvider';
import { AuthOccProvider } from '../providers/AuthOccProvider';
import { AuthProvider } from '../providers/AuthProvider';
import { MainProvider } from '../providers/MainProvider';
import { ParamsProvider } from '../providers/ParamsProvider';
import { PaymentProvider } from '../providers/PaymentProvider';
import { RNUxcamProvider } from '../providers/RNUxcamProvider';
import { StatusBarProvider } from '../providers/StatusBarProvider';
import { UserProvider } from '../providers/UserProvider';
import { orbyStore, persistor, runSaga } from '../store/orbyStore';
import { providers, sagas } from './areas';

/**
 * The providers named here come after the spread, so they win over an area's provider of the same
 * name.
 */
const all: Providers = {
  ...providers,
  AnalyticsProvider,
  ApiConfigProvider,
  AuthOccProvider,
  AuthProvider,
  MainProvider,
  ParamsProvider,
  PaymentProvider,
  RNUxcamProvider,
  StatusBarProvider,
  ThemeProvider,
  UserProvider,
};
/**
 * `providerNames` sets the order, outermost first, and names without a provider are skipped. A
 * provider missing from that list is never mounted.
 */
const layers = providerNames.map((name) => all[name]).filter((layer) => !!layer);

// Runs once on import, not per visit, so opening the programme again doesn't start the sagas
// twice.
for (const saga of sagas) runSaga(saga);

/** Store and providers of one visit. */
export function OrbyProviders({ children }: { children: ReactNode }) {
  // The stored features decide whether there is a bag, so they must apply before the first render.
  const [isRestored, setRestored] = useState(persistor.isRestored);
  // `void` keeps the promise from being returned, as React expects a cleanup function or nothing.
  useEffect(() => void persistor.restored.then(() => setRestored(true)), []);
  if (!isRestored) return null;
  // `reduceRight` wraps from the inside out: layers [A, B] become A around B around the children.
  return (
    <Provider store={orbyStore}>
      {layers.reduceRight<ReactNode>(
        (inner, Layer) => (
          <Layer>{inner}</Layer>
        ),
        children,
      )}
    </Provider>
  );
}

import { type ReactNode, useEffect, useState } from 'react';
import { Provider } from 'react-redux';

import { AnalyticsProvider } from '../analytics/AnalyticsProvider';
import { ThemeProvider } from '../design-system/ThemeProvider';
import { ApiConfigProvider } from '../providers/ApiConfigProvider';
import { AuthOccProvider } from '../providers/AuthOccProvider';
import { AuthProvider } from '../providers/AuthProvider';
import { MainProvider } from '../providers/MainProvider';
import { PaymentProvider } from '../providers/PaymentProvider';
import { RNUxcamProvider } from '../providers/RNUxcamProvider';
import { UserProvider } from '../providers/UserProvider';
import { orbyStore, persistor } from '../store/orbyStore';
import { MemberVoucherProvider } from '../vouchers/MemberVoucherProvider';
import { OrderProvider } from '../vouchers/OrderProvider';
import { ParamsProvider } from './ParamsProvider';

/** From the outside in: each may read those before it. */
const providers = [
  AuthProvider,
  AuthOccProvider,
  ParamsProvider,
  MainProvider,
  ApiConfigProvider,
  UserProvider,
  PaymentProvider,
  OrderProvider,
  RNUxcamProvider,
  MemberVoucherProvider,
  AnalyticsProvider,
  ThemeProvider,
];

/** All that the programme's screens share, for one visit. */
export function OrbyProviders({ children }: { children: ReactNode }) {
  // With or without a bag is another programme: the features of the last visit must apply first.
  const [isRestored, setRestored] = useState(persistor.isRestored);
  useEffect(() => void persistor.restored.then(() => setRestored(true)), []);
  if (!isRestored) return null;
  return (
    <Provider store={orbyStore}>
      {providers.reduceRight<ReactNode>(
        (inner, Outer) => (
          <Outer>{inner}</Outer>
        ),
        children,
      )}
    </Provider>
  );
}

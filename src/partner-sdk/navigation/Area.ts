import type { ComponentType, ReactNode } from 'react';

import type { RouteName } from './routeNames';

/** From the outside in: each may read those before it. */
export const providerNames = [
  'AuthProvider',
  'AuthOccProvider',
  'StatusBarProvider',
  'ParamsProvider',
  'MainProvider',
  'ApiConfigProvider',
  'WelcomeProvider',
  'MemberEmbeddedProvider',
  'ProductDetailProvider',
  'ProductOptionsProvider',
  'InstitutionalProvider',
  'ProductCategoriesProvider',
  'UserProvider',
  'PaymentProvider',
  'VoucherProvider',
  'OrderProvider',
  'GeolocationProvider',
  'PushIOManagerProvider',
  'FacebookSDKProvider',
  'RNUxcamProvider',
  'TransactionProvider',
  'LocationsProvider',
  'FraudProvider',
  'FilterProvider',
  'SortProvider',
  'CatalogProvider',
  'SugestionProvider',
  'MemberVoucherProvider',
  'MGMProvider',
  'PointsTransferProvider',
  'AnalyticsProvider',
  'StoreRateProvider',
  'ThemeProvider',
  'RegulationProvider',
  'SerasaProvider',
  'ZovoZiveProvider',
] as const;

export type Providers = Partial<Record<(typeof providerNames)[number], ComponentType<{ children?: ReactNode }>>>;

/** What can wait for a code that the member types on the screen "Mfa". */
export type HeldUp = 'updateMember' | 'p2p' | 'redemption' | 'payment' | 'regulation' | 'cancelItem';

export interface TypedCode {
  readonly code: string;
  readonly token: string;
  readonly transactionId: string;
  /** How the code was sent: "sms" or "call". */
  readonly capability: string;
  /** The params of the screen: what was held up, and what it needs besides. */
  readonly params: Readonly<Record<string, any>>;
}

/**
 * A hook that gives what repeats the operation with the code and then opens what follows. That ends in false when the
 * code was wrong.
 */
export type UseCode = () => (typed: TypedCode) => Promise<boolean>;

/** One part of the programme, as its folder's index exports it. */
export interface Area {
  /** Each made with `lazyPage`. */
  readonly routes?: Partial<Record<RouteName, ComponentType<any>>>;
  readonly providers?: Providers;
  readonly sagas?: readonly (() => Generator)[];
  readonly codes?: Partial<Record<HeldUp, UseCode>>;
}

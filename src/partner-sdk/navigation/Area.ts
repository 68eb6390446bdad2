import type { ComponentType, ReactNode } from 'react';

import type { RouteName } from './routeNames';

/** Providers from the outermost to the innermost. Each can use those before it. */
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

/** Operations that may require a code, which the member enters on the page "Mfa". */
export type ProtectedOperation = 'updateMember' | 'p2p' | 'redemption' | 'payment' | 'regulation' | 'cancelItem';

export interface EnteredCode {
  readonly code: string;
  readonly token: string;
  readonly transactionId: string;
  /** How the code was sent: "sms" or "call". */
  readonly capability: string;
  /** Params of the page: the operation that requires the code, and its data. */
  readonly params: Readonly<Record<string, any>>;
}

/**
 * Hook that returns a function to repeat an operation with the code and open the next page. The function resolves to
 * false if the code was wrong.
 */
export type UseCode = () => (typed: EnteredCode) => Promise<boolean>;

/** Page whose code loads when it is first shown. */
export type Page = ComponentType<any> & { readonly preload: () => Promise<unknown> };

/** Part of the programme. Exported by the index of its folder. */
export interface Area {
  /** Created with `lazyPage`. */
  readonly routes?: Partial<Record<RouteName, Page>>;
  readonly providers?: Providers;
  readonly sagas?: readonly (() => Generator)[];
  readonly codes?: Partial<Record<ProtectedOperation, UseCode>>;
}

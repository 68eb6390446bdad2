import type { ComponentType, ReactNode } from 'react';

import type { Capability, MemberChanges } from '../services/memberChanges';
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

/** Repeats an operation with the code. Resolves to false if the code was wrong. */
type RepeatWithCode = (entered: EnteredCode) => Promise<boolean>;

/** Params of the page "Mfa". */
export interface MfaParams {
  /** The operation that requires the code. Without it the code only proves that the device belongs to the member. */
  readonly fraudInfo?: {
    readonly fraudValidationOrigin: ProtectedOperation;
    readonly token?: string | undefined;
    readonly transactionID?: string | undefined;
    readonly repeat?: RepeatWithCode;
    readonly postCreateMemberFromMFA?: RepeatWithCode;
  } | null;
  readonly updateMemberData?: MemberChanges;
  readonly idDevice?: string | number | undefined;
}

export interface EnteredCode {
  readonly code: string;
  readonly token: string;
  readonly transactionId: string;
  readonly capability: Capability;
  readonly params: MfaParams;
}

/** Hook that returns a function to repeat an operation with the code and open the next page. */
export type UseCode = () => RepeatWithCode;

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

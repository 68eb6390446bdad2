import settings from '#settings';

export const environments = {
  ORBY_DEVELOPMENT: 'orby_development',
  DEVELOPMENT: 'development',
  STAGING: 'staging',
  PRODUCTION: 'production',
} as const;

/** Codes of the apps that show the programme. Sent to the back-end as `OriginApp`. */
export const partnerInitials = {
  RUVENA: 'RU',
  KELMAR: 'KE',
  FARMAVIA: 'FV',
  SALUDRA: 'SL',
  /** The standalone app. */
  ORBY: 'OB',
} as const;

/** Whether this build is the programme's standalone app rather than a host app. */
export const isStandalone = settings.DIST === 'app';

type Addresses = Readonly<Partial<Record<string, string>>>;

/** Maps every environment to the same address, since a build only knows the back-ends of its own environment. */
const forEach = (address: string): Addresses => ({
  [environments.DEVELOPMENT]: address,
  [environments.STAGING]: address,
  [environments.PRODUCTION]: address,
});

export const BASE_URL = forEach(`${settings.URL_ORBY}/app/v3/orby/`);
/** For visitors, who exist only in the standalone app. */
export const BASE_URL_NOT_LOGGED = forEach(`${settings.URL_ORBY}/public/v3/orby/`);
export const BASE_URL_QUON_COIN = forEach(`${settings.URL_ORBY_COIN}/crypto/v1/`);
export const BASE_URL_QUON_CATALOG = forEach(`${settings.URL_ORBY_COIN}/`);

export const getBaseURL = (environment: string) => BASE_URL[environment];

// A build has the keys of its own environment and app only, so the arguments of these functions change nothing.
export const getSubscriptionKey = (_environment: string) => settings.ORBY_SUBSCRIPTION_KEY;
export const getZovoZiveOcpApimSubscriptionKey = (_environment: string) => settings.ORBY_COIN_SUBSCRIPTION_KEY;
export const getPaymentKeyPublic = (_isStandalone: boolean) => settings.PAGAR_ME_PUBLIC_KEY;
export const getPaymentKeyPrivate = (_isStandalone: boolean) => settings.PAGAR_ME_PRIVATE_KEY;

/** Version of the programme, sent to the back-end. */
export const version = '2.4.11';

import settings from '#settings';

export const environments = {
  ORBY_DEVELOPMENT: 'orby_development',
  DEVELOPMENT: 'development',
  STAGING: 'staging',
  PRODUCTION: 'production',
} as const;

/** Who shows the programme. The back-end hears it as `OriginApp`. */
export const partnerInitials = {
  RUVENA: 'RU',
  KELMAR: 'KE',
  FARMAVIA: 'FV',
  SALUDRA: 'SL',
  /** The programme's own app. */
  ORBY: 'OB',
} as const;

/** Whether this build is the programme's own app, not one that shows it among other things. */
export const isAlone = settings.DIST === 'app';

type Addresses = Readonly<Partial<Record<string, string>>>;

/** A build knows the back-ends of one environment: they answer to whichever name the host gives it. */
const forEach = (address: string): Addresses => ({
  [environments.DEVELOPMENT]: address,
  [environments.STAGING]: address,
  [environments.PRODUCTION]: address,
});

export const BASE_URL = forEach(`${settings.URL_ORBY}/app/v3/orby/`);
/** For visitors, whom only the programme's own app has. */
export const BASE_URL_NOT_LOGGED = forEach(`${settings.URL_ORBY}/public/v3/orby/`);
export const BASE_URL_QUON_COIN = forEach(`${settings.URL_ORBY_COIN}/crypto/v1/`);
export const BASE_URL_QUON_CATALOG = forEach(`${settings.URL_ORBY_COIN}/`);

/** The programme's version, which its back-end is told. */
export const version = '2.4.11';

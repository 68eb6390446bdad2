import settings from '#settings';

interface Entry {
  readonly name: string;
  readonly value: unknown;
}
type Entries = readonly Entry[];

export interface BusinessMessage {
  readonly type: string;
  readonly title: string;
  readonly subtitle: string;
  readonly message: string;
}

/** What `config` answers. */
export interface ConfigAnswer {
  readonly urls?: Entries;
  readonly partners_urls?: Entries;
  readonly businessRules?: Entries;
  readonly socialNetworks?: Entries;
  readonly appStores?: Entries;
  readonly appStoresLatestVersion?: Entries;
  readonly businessMessages?: readonly BusinessMessage[];
  readonly partnersAppStore?: Entries;
  readonly partnersGooglePlay?: Entries;
}

/** The value that a list of a record has under a name; empty without one. */
export function lookUp(record: object, list: string, name: string): string {
  const entries: unknown = (record as Record<string, unknown>)[list];
  if (!Array.isArray(entries)) return '';
  return ((entries as Entries).find((entry) => entry.name === name)?.value || '') as string;
}

const ownStores: Entries = [
  { name: 'android', value: settings.URL_ORBY_ANDROID_STORE },
  { name: 'ios', value: settings.URL_ORBY_IOS_STORE },
];

/** The programme's remote configuration, as its screens read it. */
export function readConfig(answer: ConfigAnswer) {
  const url = (name: string) => lookUp(answer, 'urls', name);
  const rule = (name: string) => lookUp(answer, 'businessRules', name) || false;
  const help = `${url('rightNow')}?page=`;
  return {
    imagesUrl: url('images'),
    /** Followed directly by a picture's path. */
    productsUrl: url('products'),
    partnersUrl: url('partners'),
    docsUrl: url('docs'),
    rightNowUrl: help,
    rightNowChat: `${help}chat`,
    rightNowForm: `${help}ask`,
    allowmeIDUrl: url('allowmeID'),
    brivoUrl: lookUp(answer, 'partners_urls', 'brivo'),
    qrCode: url('qRcode'),
    deeplink: url('deeplink'),
    prefixDeeplink: url('prefixDeeplink'),
    /** Members may invite friends: in the programme's own app, and inside a host. */
    MGMEnabled: rule('MGMEnabled'),
    MGMEnabledEmb: rule('MGMEnabledEmb'),
    socialNetworks: answer.socialNetworks ?? [],
    appStores: answer.appStores ?? ownStores,
    appStoresLatestVersion: answer.appStoresLatestVersion ?? [],
    businessMessages: answer.businessMessages ?? [],
    businessRules: answer.businessRules ?? [],
    partnersAppStore: answer.partnersAppStore ?? [],
    partnersGooglePlay: answer.partnersGooglePlay ?? [],
    partnersUrls: answer.partners_urls ?? [],
  };
}

export type ApiConfig = ReturnType<typeof readConfig>;

/** Before the first answer. */
export const initialConfig: ApiConfig = { ...readConfig({}), rightNowUrl: '', rightNowChat: '', rightNowForm: '' };

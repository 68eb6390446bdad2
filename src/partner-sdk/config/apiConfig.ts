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

/** Response of the endpoint `config`. */
export interface ConfigResponse {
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

/** Finds a value by name in one of the record's lists; empty if missing. */
export function lookUp(record: object, list: string, name: string): string {
  const entries: unknown = (record as Record<string, unknown>)[list];
  if (!Array.isArray(entries)) return '';
  return ((entries as Entries).find((entry) => entry.name === name)?.value || '') as string;
}

const ownStores: Entries = [
  { name: 'android', value: settings.URL_ORBY_ANDROID_STORE },
  { name: 'ios', value: settings.URL_ORBY_IOS_STORE },
];

/** Converts the response to the configuration that the pages use. */
export function readConfig(response: ConfigResponse) {
  const url = (name: string) => lookUp(response, 'urls', name);
  const rule = (name: string) => lookUp(response, 'businessRules', name) || false;
  const help = `${url('rightNow')}?page=`;
  return {
    imagesUrl: url('images'),
    /** Base address for the paths of product pictures. */
    productsUrl: url('products'),
    partnersUrl: url('partners'),
    docsUrl: url('docs'),
    rightNowUrl: help,
    rightNowChat: `${help}chat`,
    rightNowForm: `${help}ask`,
    allowmeIDUrl: url('allowmeID'),
    brivoUrl: lookUp(response, 'partners_urls', 'brivo'),
    qrCode: url('qRcode'),
    deeplink: url('deeplink'),
    prefixDeeplink: url('prefixDeeplink'),
    /** Whether members can invite friends: in the standalone app, and inside a host app (`Emb`). */
    MGMEnabled: rule('MGMEnabled'),
    MGMEnabledEmb: rule('MGMEnabledEmb'),
    socialNetworks: response.socialNetworks ?? [],
    appStores: response.appStores ?? ownStores,
    appStoresLatestVersion: response.appStoresLatestVersion ?? [],
    businessMessages: response.businessMessages ?? [],
    businessRules: response.businessRules ?? [],
    partnersAppStore: response.partnersAppStore ?? [],
    partnersGooglePlay: response.partnersGooglePlay ?? [],
    partnersUrls: response.partners_urls ?? [],
  };
}

export type ApiConfig = ReturnType<typeof readConfig>;

/** Used until the configuration is loaded. */
export const initialConfig: ApiConfig = { ...readConfig({}), rightNowUrl: '', rightNowChat: '', rightNowForm: '' };

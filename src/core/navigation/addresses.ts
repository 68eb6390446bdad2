import settings from '#settings';

const schemeOf = (address: string) => /^([a-z][a-z0-9+.-]*):/i.exec(address)?.[1]?.toLowerCase() ?? '';

const WEB = ['http', 'https'];
const CONTACTS = ['tel', 'mailto'];
const MAPS = ['geo', 'maps', 'google.navigation', 'comgooglemaps', 'waze'];
const APP_STORES = ['market', 'itms-apps', 'itms-appss'];
const OUTSIDE = [...WEB, ...CONTACTS, ...MAPS, ...APP_STORES];

/**
 * Whether a web view may load the address. Deep links come from outside, and other schemes can run scripts or read
 * files.
 */
export const isWebAddress = (address: string) => WEB.includes(schemeOf(address));

/** Whether the address may be opened outside the app: web pages, calls, e-mails, maps and the app store. */
export const isOutsideAddress = (address: string) => OUTSIDE.includes(schemeOf(address));

const bare = (host: string) => host.toLowerCase().replace(/^www\./, '');

/** Compares the host alone: other sites may carry the brand's address anywhere else in a link. */
export function isBrandLink(link: string) {
  const host = URL.canParse(link) && new URL(link).host;
  return !!host && bare(host) === bare(settings.URL_SITE);
}

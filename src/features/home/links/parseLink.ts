import settings from '#settings';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { AttributionRecord, LinkPayload } from '@/core/links/actions';
import { queryStringToJSON } from '@/utils/queryStringToJSON';

/** Placeholder that the attribution service sends for a link without parameters. */
const NO_PARAMETER = 'INSERT_PARAMETER';
/** Shop names that may precede the key. */
const BEFORE_KEY: readonly (string | undefined)[] = [ZOVEcomTypeEnum.STORE, ZOVEcomTypeEnum.ADEGA];

/** Tracking parameters of mailings and social networks, which don't belong to the key. */
const TRACKING_PARAMETERS = /\?((utm_\w+|gclid|fbclid)=[^&]*(&|$))+$/;

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** Returns the link of a payload, or undefined. */
export function linkOf(payload: string | AttributionRecord | null | undefined) {
  if (typeof payload !== 'object' || !payload) return payload || undefined;
  const { af_dp, af_custom_parameters } = payload;
  if (!isText(af_dp)) return undefined;
  const link = af_dp.replace(settings.APPSFLYER_ONELINK_BASE_URL, () => `https://${settings.URL_SITE}/`);
  return isText(af_custom_parameters) && af_custom_parameters !== NO_PARAMETER
    ? `${link}/${af_custom_parameters}`
    : link;
}

/** Returns the first segment of a link's path. */
export const firstSegment = (link: string) => link.split('/', 4)[3];

/** The bank's link back to the app carries its code as a parameter. */
const BANK_QUERY = /^(auth-open-banking)\?.*/s;

const withoutQuery = (path: string) => path.replace(/[?#].*/s, '');

export function parseLink(link: string): LinkPayload {
  const pieces = link.split('/');
  const keyAt = BEFORE_KEY.includes(pieces[3]) ? 4 : 3;
  const key = (pieces[keyAt] ?? '').replace(TRACKING_PARAMETERS, '').replace(BANK_QUERY, '$1');
  const isLast = pieces.length === keyAt + 1;
  return {
    productUrl: keyAt === 3 && isLast && !key.includes('?') ? withoutQuery(key) : key,
    detailUrl: withoutQuery(pieces.slice(4).join('/')),
    queryObject: queryStringToJSON(link),
    link,
    ecomPathUrl: pieces.length > keyAt ? `/${pieces.slice(keyAt).join('/')}` : '',
  };
}

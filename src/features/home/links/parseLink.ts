import settings from '#settings';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import type { AttributionRecord, LinkPayload } from '@/core/links/actions';
import { queryStringToJSON } from '@/utils/queryStringToJSON';

/** The attribution service's word for a link without an addition. */
const NO_PARAMETER = 'INSERT_PARAMETER';
/** Store variants that stand in front of the key. */
const BEFORE_KEY: readonly (string | undefined)[] = [ZOVEcomTypeEnum.STORE, ZOVEcomTypeEnum.ADEGA];

/** What mailings and social networks hang on a link to count its visitors; the key ends before it. */
const COUNTING = /\?((utm_\w+|gclid|fbclid)=[^&]*(&|$))+$/;

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

/** The link that a source handed over; nothing when there is none. */
export function linkOf(payload: string | AttributionRecord | null | undefined) {
  if (typeof payload !== 'object' || !payload) return payload || undefined;
  const { af_dp, af_custom_parameters } = payload;
  if (!isText(af_dp)) return undefined;
  const link = af_dp.replace(settings.APPSFLYER_ONELINK_BASE_URL, () => `https://${settings.URL_SITE}/`);
  return isText(af_custom_parameters) && af_custom_parameters !== NO_PARAMETER
    ? `${link}/${af_custom_parameters}`
    : link;
}

/** The first part of a link's path. */
export const firstSegment = (link: string) => link.split('/', 4)[3];

/** The bank's link back to the app: its code is a parameter. */
const BANK_QUERY = /^(auth-open-banking)\?.*/s;

const withoutQuery = (path: string) => path.replace(/[?#].*/s, '');

export function parseLink(link: string): LinkPayload {
  const pieces = link.split('/');
  const keyAt = BEFORE_KEY.includes(pieces[3]) ? 4 : 3;
  const key = (pieces[keyAt] ?? '').replace(COUNTING, '').replace(BANK_QUERY, '$1');
  const isLast = pieces.length === keyAt + 1;
  return {
    productUrl: keyAt === 3 && isLast && !key.includes('?') ? withoutQuery(key) : key,
    detailUrl: withoutQuery(pieces.slice(4).join('/')),
    queryObject: queryStringToJSON(link),
    link,
    ecomPathUrl: pieces.length > keyAt ? `/${pieces.slice(keyAt).join('/')}` : '',
  };
}

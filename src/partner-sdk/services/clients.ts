import { isAlone, version } from '../config/environments';
import { createClient, type Refusal, type Request, RequestFailure } from './client';
import { onMemberCleared, readMemberNumber } from './member';
import { navigationRef } from './navigation';
import { partnerStorage } from './partnerStorage';
import { pathPattern, report } from './report';
import { bearer, refreshExpiredToken } from './session';

const UNAUTHORIZED = 401;
const NOT_ACCEPTABLE = 406;

/** Opens the page "Maintenance". */
export const isOutage = (status: number) => status === 502 || status === 503 || (status >= 505 && status <= 600);

/** They tell what became of a member's points: what only loads beside them must not cover that. */
const endings = /^(Success|P2PSuccess|ZovoZiveConversionSucess|ErrorStatus)/;
const isToldAlready = () => endings.test(navigationRef.getCurrentRoute()?.name ?? '');

/** Only the programme's own app can be too old; a host looks after its own version. */
const isTooOld = (status: number) => isAlone && status === NOT_ACCEPTABLE;

/** The programme can't renew the host's token: it says so once a visit, however many requests meet it. */
async function showTokenExpired({ visit }: Request) {
  if ((await partnerStorage.get('@embTokenExpired')) !== 'false' || visit.hasEnded()) return;
  if (isToldAlready()) return;
  visit.navigate('ErrorStatus');
  await partnerStorage.set('@embTokenExpired', 'true');
}
let telling: Promise<void> | undefined;

async function onMembersRequestRefused(refusal: Refusal, request: Request): Promise<never> {
  const { status } = refusal;
  if (isTooOld(status)) request.visit.navigate('NewAppVersion');
  else if (status === UNAUTHORIZED) {
    // The programme's own app has renewed its sign-in before it comes to this.
    if (!isAlone) {
      await (telling ??= showTokenExpired(request).finally(() => {
        telling = undefined;
      }));
    }
  } else if (isOutage(status)) {
    const what = { status, method: request.method, path: pathPattern(request.path) };
    report(new Error(`Erro no aplicativo.\nInfo: ${JSON.stringify(what)} `), what);
    if (!isToldAlready()) request.visit.navigate('Maintenance');
  } else throw refusal;
  throw new RequestFailure(refusal.message, refusal);
}

async function onRefused(refusal: Refusal, { visit }: Request): Promise<never> {
  if (isTooOld(refusal.status)) visit.navigate('NewAppVersion');
  else if (isOutage(refusal.status) && !isToldAlready()) visit.navigate('Maintenance');
  throw refusal;
}

async function getHeaders(): Promise<Record<string, string>> {
  const Authorization = isAlone ? await bearer() : undefined;
  return { appVersion: version, MemberNumber: await readMemberNumber(), ...(Authorization && { Authorization }) };
}

const ofMember = {
  getHeaders,
  renew: isAlone ? refreshExpiredToken : undefined,
  onRefused: onMembersRequestRefused,
};

/** The programme's main back-end. */
export const apiClient = createClient({ timeoutMs: 60_000, ...ofMember });
/** The same back-end's bag and its payment, with a token of their own. */
export const publicApiClient = createClient({ timeoutMs: 30_000, onRefused });
/** The gateway for card payments. */
export const paymentClient = createClient({ timeoutMs: 30_000, onRefused });
export const coinClient = createClient({ timeoutMs: 30_000, ...ofMember });
export const coinCatalogClient = createClient({ timeoutMs: 30_000, ...ofMember });

onMemberCleared(() => {
  for (const { headers } of [apiClient, publicApiClient, coinClient, coinCatalogClient]) delete headers.Authorization;
});

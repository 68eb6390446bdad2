import { isStandalone, version } from '../config/environments';
import { createClient, type HttpError, type Request, RequestFailure } from './client';
import { onMemberCleared, readMemberNumber } from './member';
import { isOperationShown } from './operations';
import { partnerStorage } from './partnerStorage';
import { pathPattern, report } from './report';
import { bearer, refreshExpiredToken } from './session';

const UNAUTHORIZED = 401;
const NOT_ACCEPTABLE = 406;

/** Whether the status opens the page "Maintenance". */
export const isOutage = (status: number) => status === 502 || status === 503 || (status >= 505 && status <= 600);

/** Only the standalone app can be too old: hosts check their own version. */
const isTooOld = (status: number) => isStandalone && status === NOT_ACCEPTABLE;

/** Opens the error page for an expired host token, at most once per visit. */
async function showTokenExpired({ visit, isSubmission }: Request) {
  if ((await partnerStorage.get('@embTokenExpired')) !== 'false' || visit.hasEnded()) return;
  if (!isSubmission && isOperationShown()) return;
  visit.navigate('ErrorStatus');
  await partnerStorage.set('@embTokenExpired', 'true');
}
let pendingTokenError: Promise<void> | undefined;

async function onMemberHttpError(error: HttpError, request: Request): Promise<never> {
  const { status } = error;
  if (isTooOld(status)) request.visit.navigate('NewAppVersion');
  else if (status === UNAUTHORIZED) {
    // In the standalone app the renewal has already dealt with the expired session.
    if (!isStandalone) {
      await (pendingTokenError ??= showTokenExpired(request).finally(() => {
        pendingTokenError = undefined;
      }));
    }
  } else if (isOutage(status)) {
    const what = { status, method: request.method, path: pathPattern(request.path) };
    report(new Error(`Erro no aplicativo.\nInfo: ${JSON.stringify(what)} `), what);
    if (request.isSubmission) throw error;
    if (!isOperationShown()) request.visit.navigate('Maintenance');
  } else throw error;
  throw new RequestFailure(error.message, error);
}

async function onHttpError(error: HttpError, { visit, isSubmission }: Request): Promise<never> {
  if (isTooOld(error.status)) visit.navigate('NewAppVersion');
  else if (isOutage(error.status) && !isSubmission && !isOperationShown()) visit.navigate('Maintenance');
  throw error;
}

async function getHeaders(): Promise<Record<string, string>> {
  const Authorization = isStandalone ? await bearer() : undefined;
  return { appVersion: version, MemberNumber: await readMemberNumber(), ...(Authorization && { Authorization }) };
}

/** Renews the host's session; resolves to its new token. Set while the programme is open inside a host. */
export const hostSession: { renew?: ((refusedToken: string) => Promise<string | undefined>) | undefined } = {};

async function renewHostToken(refusedToken = '') {
  const token = await hostSession.renew?.(refusedToken).catch(() => undefined);
  if (token) for (const { headers } of [apiClient, coinClient, coinCatalogClient]) headers.Authorization = token;
}

const ofMember = {
  getHeaders,
  renew: isStandalone ? refreshExpiredToken : renewHostToken,
  onHttpError: onMemberHttpError,
};

/** Main back-end of the programme. */
export const apiClient = createClient({ timeoutMs: 60_000, ...ofMember });
/** Bag and payment, at the same back-end but with a token of their own. */
export const publicApiClient = createClient({ timeoutMs: 30_000, onHttpError });
/** Gateway for card payments. */
export const paymentClient = createClient({ timeoutMs: 30_000, onHttpError });
export const coinClient = createClient({ timeoutMs: 30_000, ...ofMember });
export const coinCatalogClient = createClient({ timeoutMs: 30_000, ...ofMember });

onMemberCleared(() => {
  for (const { headers } of [apiClient, publicApiClient, coinClient, coinCatalogClient]) delete headers.Authorization;
});

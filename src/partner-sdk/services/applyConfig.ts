/*
 * Points the shared client objects at one environment by changing them in place, so modules that
 * have already imported them use the new values from their next request on. The member's token
 * goes to the main client and the two coin clients; the bag's client gets its own from
 * `renewCartToken`.
 */
import settings from '#settings';

import {
  BASE_URL_NOT_LOGGED,
  BASE_URL_QUON_CATALOG,
  BASE_URL_QUON_COIN,
  getBaseURL,
  getPaymentKeyPrivate,
  getSubscriptionKey,
  getZovoZiveOcpApimSubscriptionKey,
  isStandalone,
} from '../config/environments';
import { apiClient, coinCatalogClient, coinClient, paymentClient, publicApiClient } from './clients';

/** Sets address and headers of all clients for the host's environment and token. Visitors use another address. */
export function applyConfig(jwtToken: string, partner: string, environment: string, isVisitor = false) {
  // Visitors get another address only for the main back-end and the bag: the coin clients below
  // ignore `isVisitor`.
  const baseURL = isVisitor ? BASE_URL_NOT_LOGGED[environment] : getBaseURL(environment);
  // In the standalone app `getHeaders` adds the session's token to each request.
  const token = isStandalone ? {} : { Authorization: jwtToken.includes('Bearer') ? jwtToken : `Bearer ${jwtToken}` };
  const ofProgramme = { 'Ocp-Apim-Subscription-Key': getSubscriptionKey(environment), OriginApp: partner };
  const ofCoins = {
    'Ocp-Apim-Subscription-Key': getZovoZiveOcpApimSubscriptionKey(environment),
    OriginApp: partner,
  };

  apiClient.baseURL = baseURL;
  Object.assign(apiClient.headers, ofProgramme, token);
  publicApiClient.baseURL = baseURL;
  Object.assign(publicApiClient.headers, ofProgramme);
  // Must end in a slash, since the client strips a path's leading slash and joins the two
  // directly.
  paymentClient.baseURL = `${settings.URL_PAGAR_ME}/core/v5/`;
  paymentClient.headers.Authorization = `Basic ${getPaymentKeyPrivate(isStandalone)}`;
  coinClient.baseURL = BASE_URL_QUON_COIN[environment];
  Object.assign(coinClient.headers, ofCoins, token);
  coinCatalogClient.baseURL = BASE_URL_QUON_CATALOG[environment];
  Object.assign(coinCatalogClient.headers, ofCoins, token);
}

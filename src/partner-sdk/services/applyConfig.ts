import settings from '#settings';

import {
  BASE_URL,
  BASE_URL_NOT_LOGGED,
  BASE_URL_QUON_CATALOG,
  BASE_URL_QUON_COIN,
  isAlone,
} from '../config/environments';
import { apiClient, coinCatalogClient, coinClient, paymentClient, publicApiClient } from './clients';

/** Sets address and headers of all clients for the host's environment and token. Visitors use another address. */
export function applyConfig(jwtToken: string, partner: string, environment: string, isVisitor = false) {
  const baseURL = (isVisitor ? BASE_URL_NOT_LOGGED : BASE_URL)[environment];
  // In the standalone app `getHeaders` adds the session's token to each request.
  const token = isAlone ? {} : { Authorization: jwtToken.includes('Bearer') ? jwtToken : `Bearer ${jwtToken}` };
  const ofProgramme = { 'Ocp-Apim-Subscription-Key': settings.ORBY_SUBSCRIPTION_KEY, OriginApp: partner };
  const ofCoins = { 'Ocp-Apim-Subscription-Key': settings.ORBY_COIN_SUBSCRIPTION_KEY, OriginApp: partner };

  apiClient.baseURL = baseURL;
  Object.assign(apiClient.headers, ofProgramme, token);
  publicApiClient.baseURL = baseURL;
  Object.assign(publicApiClient.headers, ofProgramme);
  paymentClient.baseURL = `${settings.URL_PAGAR_ME}/core/v5/`;
  paymentClient.headers.Authorization = `Basic ${settings.PAGAR_ME_PRIVATE_KEY}`;
  coinClient.baseURL = BASE_URL_QUON_COIN[environment];
  Object.assign(coinClient.headers, ofCoins, token);
  coinCatalogClient.baseURL = BASE_URL_QUON_CATALOG[environment];
  Object.assign(coinCatalogClient.headers, ofCoins, token);
}

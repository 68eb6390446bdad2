import settings from '#settings';

import { BASE_URL, BASE_URL_QUON_CATALOG, BASE_URL_QUON_COIN } from '../config/environments';
import { apiClient, coinCatalogClient, coinClient, paymentClient, publicApiClient } from './clients';

/** Points all clients to the host's environment, and gives them its token. */
export function applyConfig(jwtToken: string, partner: string, environment: string) {
  const Authorization = jwtToken.includes('Bearer') ? jwtToken : `Bearer ${jwtToken}`;
  const ofProgramme = { 'Ocp-Apim-Subscription-Key': settings.ORBY_SUBSCRIPTION_KEY, OriginApp: partner };
  const ofCoins = { 'Ocp-Apim-Subscription-Key': settings.ORBY_COIN_SUBSCRIPTION_KEY, OriginApp: partner };

  apiClient.baseURL = BASE_URL[environment];
  Object.assign(apiClient.headers, ofProgramme, { Authorization });
  publicApiClient.baseURL = BASE_URL[environment];
  Object.assign(publicApiClient.headers, ofProgramme);
  paymentClient.baseURL = `${settings.URL_PAGAR_ME}/core/v5/`;
  paymentClient.headers.Authorization = `Basic ${settings.PAGAR_ME_PRIVATE_KEY}`;
  coinClient.baseURL = BASE_URL_QUON_COIN[environment];
  Object.assign(coinClient.headers, ofCoins, { Authorization });
  coinCatalogClient.baseURL = BASE_URL_QUON_CATALOG[environment];
  Object.assign(coinCatalogClient.headers, ofCoins, { Authorization });
}

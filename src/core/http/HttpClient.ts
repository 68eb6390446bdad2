import axios from 'axios';

import { deviceInfo, uniqueDeviceId } from '@/platform/device/deviceInfo';

export const AUTHORIZATION_NAME = 'Authorization';

/** A header takes plain ASCII only: accents are dropped, typographic quotes made plain, the rest left out. */
export const headerText = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/[^\x20-\x7e]/g, '')
    .trim();

const { os, appVersion, buildVersion, deviceId, brand, systemVersion, model, name, apiLevel } = deviceInfo;

/** The one client that carries every request. */
export const HttpClient = axios.create({
  timeout: 30_000,
  headers: {
    'Content-Type': 'application/json',
    ecomAuthorization: 'true',
    appVersion,
    buildVersion,
    deviceOS: os,
    deviceId: headerText(deviceId),
    deviceBrand: headerText(brand),
    deviceVersion: headerText(systemVersion),
    deviceModel: headerText(model),
    deviceName: headerText(name),
    androidAPILevel: apiLevel,
  },
});

// Phones tell their id only when asked, and take a moment.
HttpClient.interceptors.request.use(async (config) => {
  config.headers.set('uniqueId', os + headerText(await uniqueDeviceId()));
  return config;
});

/** An empty value changes nothing. */
export function setHeader(header: string, value?: string) {
  if (value) HttpClient.defaults.headers.common[header] = value;
}

export function deleteHeader(header: string) {
  delete HttpClient.defaults.headers.common[header];
}

export const getHeader = (header: string) => HttpClient.defaults.headers.common[header] as string | undefined;

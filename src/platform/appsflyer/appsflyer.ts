import settings from '#settings';

import { keyValue } from '../storage/keyValue';
import { createQueuedVendor } from '../vendors/createQueuedVendor';

export interface AppsflyerOptions {
  readonly devKey: string;
  readonly appId: string;
  readonly isDebug: boolean;
  readonly onInstallConversionData: boolean;
}
/** `data` is JSON: `{ "data": { "af_status", "af_dp", "is_first_launch" } }`. */
export interface ConversionResult {
  readonly data: string;
}
export interface OpenResult {
  readonly data: { readonly af_dp?: string; readonly [field: string]: unknown };
}

const LAUNCHED = 'appsflyerLaunched';

const vendor = createQueuedVendor('appsflyer');
let appId = '';
let customerUserId: string | undefined;
let additionalData: object | undefined;

function listeners<T>() {
  const all = new Set<(result: T) => void>();
  return {
    add: (listener: (result: T) => void) => {
      all.add(listener);
      return () => void all.delete(listener);
    },
    notify: (result: T) => all.forEach((listener) => listener(result)),
  };
}
const conversions = listeners<ConversionResult>();
const opens = listeners<OpenResult>();

/** Fetches the campaign that led to the installation, once: at the first launch that reaches the server. */
async function attributeInstall() {
  if (await keyValue.getItem(LAUNCHED)) return;
  const response = await fetch(`${settings.URL_VENDORS}/appsflyer/conversion`);
  if (!response.ok) return;
  const data = { ...((await response.json()) as object), is_first_launch: true };
  await keyValue.setItem(LAUNCHED, 'true');
  conversions.notify({ data: JSON.stringify({ data }) });
}

/** Attributes installs and launches to campaigns. Events are queued until the start. */
export const appsflyer = {
  /** Empty before the start. */
  get appId() {
    return appId;
  },

  start(options: AppsflyerOptions, onSuccess: () => void, onError: (error: unknown) => void) {
    appId = options.appId;
    vendor.start();
    if (options.onInstallConversionData) attributeInstall().catch(onError);
    onSuccess();
  },

  logEvent(name: string, values: object) {
    vendor.send(name, { customerUserId, additionalData, values });
  },
  /** Sent with every later event. Undefined clears it on sign-out. */
  setCustomerUserId(id: string | undefined) {
    customerUserId = id;
  },
  setAdditionalData(data: object) {
    additionalData = data;
  },
  updateServerUninstallToken(token: string, onDone: () => void) {
    vendor.send('uninstallToken', { token });
    onDone();
  },
  sendPushNotificationData(data: object) {
    vendor.send('pushNotification', data);
  },

  onInstallConversionData: conversions.add,
  onAppOpenAttribution: opens.add,
  /** Passes the link's data to the listeners. */
  performOnAppAttribution(link: string, onSuccess: () => void, onError: (error: unknown) => void) {
    try {
      const data = Object.fromEntries(new URL(link).searchParams);
      vendor.send('appOpen', data);
      opens.notify({ data });
      onSuccess();
    } catch (error) {
      onError(error);
    }
  },
};

/*
 * Starts AppsFlyer and connects its callbacks to the app. Once started, the SDK is given Adobe's
 * visitor id, so that both systems can be matched. Conversion data arrives as JSON text and leads
 * to a stored link only on the first launch after a campaign install. Failures while setting the
 * id or storing the link are swallowed, so attribution cannot disturb the app.
 */
import settings from '#settings';
import { ZOVAppsflyerInstallTypeEnum } from '@/core/enums/ZOVAppsflyerInstallTypeEnum';
import { ZOVStorageEnum } from '@/core/enums/ZOVStorageEnum';
import { StorageService } from '@/core/storage/StorageService';
import { appsflyer, type ConversionResult, type OpenResult } from '@/platform/appsflyer/appsflyer';
import { IS_IOS } from '@/utils/platform';

import { setMarketingCloudId } from '../sdks/appsflyerSetup';

interface Conversion {
  readonly data?: { readonly af_status?: string; readonly af_dp?: string; readonly is_first_launch?: boolean };
}

const nothing = () => {};

/**
 * Malformed JSON and the text "null" both give undefined, which the caller treats as no campaign.
 */
function parse(text: string): Conversion['data'] {
  try {
    return (JSON.parse(text) as Conversion | null)?.data;
  } catch {
    return undefined;
  }
}

/** Stores the link of the campaign that led to the installation. The home screen opens it later. */
async function saveDeferredLink({ data }: ConversionResult) {
  const { af_status, af_dp, is_first_launch } = parse(data) ?? {};
  // All three conditions must hold. A later launch must not store the link again, or the home
  // screen would open it once more.
  if (af_status !== ZOVAppsflyerInstallTypeEnum.NON_ORGANIC || !is_first_launch || !af_dp) return;
  await StorageService.setObject(ZOVStorageEnum.APPSFLYER_DEFERRED_DEEPLINK, { af_dp });
}

/** Attributes installs, app openings and push messages to campaigns. */
export class AppsFlyerService {
  /** Starts the SDK, once. */
  static init() {
    // A set app id marks the SDK as started.
    if (appsflyer.appId) return;
    appsflyer.start(
      {
        devKey: settings.APPSFLYER_KEY,
        isDebug: false,
        onInstallConversionData: true,
        appId: IS_IOS ? settings.APPSFLYER_IOS_APP_ID : settings.APPSFLYER_ANDROID_APP_ID,
      },
      () => void setMarketingCloudId().catch(nothing),
      nothing,
    );
  }

  /** Returns the unsubscribe function, as `onAppOpenAttribution` does. */
  static onInstallConversionData() {
    return appsflyer.onInstallConversionData((result) => void saveDeferredLink(result).catch(nothing));
  }

  static onAppOpenAttribution(callback: (result: OpenResult) => void) {
    return appsflyer.onAppOpenAttribution(callback);
  }

  static performOnAppAttribution(
    link?: string | null,
    onSuccess: () => void = nothing,
    onError: (error: unknown) => void = nothing,
  ) {
    // Without a link, neither callback is called.
    if (!link) return;
    // Makes sure the SDK is started before it gets the link; a repeated call has no effect.
    AppsFlyerService.init();
    appsflyer.performOnAppAttribution(link, onSuccess, onError);
  }

  static onPushRetargeting(campaign: string) {
    AppsFlyerService.sendPushNotificationData({ pid: 'push', c: campaign });
  }

  /**
   * The flag is spread last, so `data` cannot switch it off.
   */
  static sendPushNotificationData(data: object) {
    appsflyer.sendPushNotificationData({ af: { ...data, is_retargeting: true } });
  }
}

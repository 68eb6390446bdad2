/*
 * Hands the courier's link and store entries from the app settings to LinkingService. Settings
 * that are undefined become empty strings, so the caller may pass an incomplete object or none.
 */
import type { AppSettings } from '@/core/appSettings/types';
import { LinkingService } from '@/core/device/LinkingService';

/**
 * Merged into the app's own AppSettings, so the settings can be read with types wherever they are
 * used.
 */
declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** The courier of another app. */
    readonly telvo_delivery?: {
      readonly display_as_delivery_option?: boolean;
      readonly link?: string;
      readonly appstore_id?: string;
      readonly appstore_name?: string;
      readonly playstore_id?: string;
      readonly ecom_delivery_card_max_item_quantity?: number;
      readonly ecom_delivery_card_title?: string;
      readonly ecom_delivery_card_body?: string;
    };
  }
}

/** Opens the courier's app, or its page in the app store. */
export const openCourier = ({
  link = '',
  playstore_id: playStoreId = '',
  appstore_id: appStoreId = '',
  appstore_name: appName = '',
}: AppSettings['telvo_delivery'] = {}) => LinkingService.linkToApp(link, { playStoreId, appStoreId, appName });

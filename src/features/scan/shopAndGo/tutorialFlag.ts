import { StorageService } from '@/core/storage/StorageService';

const KEY = 'tutorial_shop_and_go';

/** Whether the customer has ever opened a ticket on this device. */
export const hasUsedShopAndGo = async () => !!(await StorageService.getString(KEY));

/** A failing device storage doesn't stop the ticket from being shown. */
export const markShopAndGoUsed = () => void StorageService.setString(KEY, KEY).catch(() => {});

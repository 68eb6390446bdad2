import { StorageService } from '@/core/storage/StorageService';

const KEY = 'tutorial_shop_and_go';

/** Whether the customer has once come as far as a ticket. */
export const hasUsedShopAndGo = async () => !!(await StorageService.getString(KEY));

/** Whether it can be kept or not, the ticket is shown. */
export const markShopAndGoUsed = () => void StorageService.setString(KEY, KEY).catch(() => {});

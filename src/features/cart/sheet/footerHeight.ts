import { IS_IOS } from '@/utils/platform';
import { isBigDevice } from '@/utils/screenHeight';

export const CART_FOOTER_HEIGHT = 54;

/** Keeps the closed bar clear of the edge of tall iPhones. */
export const getDefaultPositionOffset = () => (IS_IOS && isBigDevice() ? 30 : 0);

import { IS_IOS } from '@/utils/platform';
import { isBigDevice } from '@/utils/screenHeight';

export const CART_FOOTER_HEIGHT = 54;
/** The open cart's main button and the space around it. */
export const CART_BUTTON_HEIGHT = 80;

/** Keeps the closed bar clear of the edge of tall iPhones. */
export const getDefaultPositionOffset = () => (IS_IOS && isBigDevice() ? 30 : 0);

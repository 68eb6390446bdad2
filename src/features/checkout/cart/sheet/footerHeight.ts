import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isBigDevice } from '@/theme/screenHeight';
import { getStatusBarHeight } from '@/theme/statusBar';
import { IS_IOS } from '@/utils/platform';

export const CART_FOOTER_HEIGHT = 54;
/** Height of the open cart's main button with its padding. */
export const CART_BUTTON_HEIGHT = 80;

/** Keeps the closed bar away from the rounded bottom of tall iPhones. */
export const getDefaultPositionOffset = () => (IS_IOS && isBigDevice() ? 30 : 0);

/** Insets above and below the cart for the system bars; Android reports their heights. */
export function useCartEdges() {
  const { top, bottom } = useSafeAreaInsets();
  return { top: getStatusBarHeight() || top, bottom: getDefaultPositionOffset() || bottom };
}

import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IS_IOS } from '@/utils/platform';
import { isBigDevice } from '@/utils/screenHeight';
import { getStatusBarHeight } from '@/utils/statusBar';

export const CART_FOOTER_HEIGHT = 54;
/** The open cart's main button and the space around it. */
export const CART_BUTTON_HEIGHT = 80;

/** Keeps the closed bar clear of the edge of tall iPhones. */
export const getDefaultPositionOffset = () => (IS_IOS && isBigDevice() ? 30 : 0);

/** What the cart leaves free above and below it for the system's own bars. Android tells how tall they are. */
export function useCartEdges() {
  const { top, bottom } = useSafeAreaInsets();
  return { top: getStatusBarHeight() || top, bottom: getDefaultPositionOffset() || bottom };
}

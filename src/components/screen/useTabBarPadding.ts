import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TAB_BAR_HEIGHT } from '../hooks/useTabBarVisible';
import type { LayoutParams } from './ScreenParams';

/** Returns the bottom padding of a screen that shows the tab bar. */
export function useTabBarPadding(layout: LayoutParams = {}) {
  const { bottom } = useSafeAreaInsets();
  if (!layout.hasTabBar) return 0;
  return TAB_BAR_HEIGHT + (layout.forceSafeAreaViewInset?.bottom === 'always' ? 0 : bottom);
}

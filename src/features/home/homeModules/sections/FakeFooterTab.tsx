import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TAB_BAR_HEIGHT } from '@/components/hooks/useTabBarVisible';

/** The line and the mark above the footer's row. */
const EDGE = 4;

/** An invisible block as large as the app's footer. */
export function FakeFooterTab() {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: EDGE + TAB_BAR_HEIGHT + bottom }} />;
}

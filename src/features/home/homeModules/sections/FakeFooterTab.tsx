import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TAB_BAR_HEIGHT } from '@/components/hooks/useTabBarVisible';

/** Height of the line and the marker above the tab bar's buttons. */
const EDGE = 4;

/** Invisible block with the size of the tab bar. */
export function FakeFooterTab() {
  const { bottom } = useSafeAreaInsets();
  return <View style={{ height: EDGE + TAB_BAR_HEIGHT + bottom }} />;
}

/*
 * Draws the bar around its children, measures its own height after layout and passes that to
 * `useFootButton`. The height is 0 until the first layout.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFootButton } from '@/components/buttons/useFootButton';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  /** Whether the tab bar lies below. */
  readonly isAboveTabBar?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** White bar with a screen's main button, fixed to the bottom. */
export function FootBar({ isAboveTabBar = false, style, children }: Props) {
  // The bottom inset is added only without a tab bar below: an inset of 34 gives 16 + 34 = 50,
  // otherwise 16. The caller's style comes last and can override this.
  const { bottom } = useSafeAreaInsets();
  const [height, setHeight] = useState(0);
  useFootButton(height);
  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[styles.bar, { paddingBottom: 16 + (isAboveTabBar ? 0 : bottom) }, style]}
    >
      {children}
    </View>
  );
}

const styles = createStyles({
  bar: {
    padding: PAGE_MARGIN,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
});

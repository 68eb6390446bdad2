import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly children: ReactNode;
  /** Buttons, which stay visible while the content scrolls; with large text they follow it. */
  readonly foot: ReactNode;
  /** Puts the buttons on a white bar at the screen's edge, instead of on the page above the app's tab bar. */
  readonly hasBar?: boolean;
}

export function ExpressPage({ children, foot, hasBar = false }: Props) {
  const { bottom } = useSafeAreaInsets();
  const buttons = <View style={styles.foot}>{foot}</View>;
  if (useHasLargeText()) {
    return (
      <ZOVScrollView contentContainerStyle={[styles.content, hasBar && { paddingBottom: PAGE_MARGIN + bottom }]}>
        {children}
        <View style={styles.below}>{buttons}</View>
      </ZOVScrollView>
    );
  }
  return (
    <View style={styles.page}>
      <ZOVScrollView contentContainerStyle={styles.content}>{children}</ZOVScrollView>
      <FootBar isAboveTabBar={!hasBar} style={!hasBar && styles.flat}>
        {buttons}
      </FootBar>
    </View>
  );
}

/** Two buttons of equal width side by side, with large text one below the other. */
export function ButtonPair({ children }: { readonly children: readonly [ReactNode, ReactNode] }) {
  const hasLargeText = useHasLargeText();
  return (
    <View style={!hasLargeText && styles.pair}>
      <View style={hasLargeText ? styles.first : styles.half}>{children[0]}</View>
      <View style={!hasLargeText && styles.half}>{children[1]}</View>
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1 },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 600,
    alignSelf: 'center',
    justifyContent: 'center',
    padding: PAGE_MARGIN,
  },
  foot: { width: '100%', maxWidth: 568, alignSelf: 'center', gap: 12 },
  flat: { paddingTop: 8, backgroundColor: 'transparent', boxShadow: 'none' },
  below: { marginTop: 16 },
  pair: { flexDirection: 'row', gap: 20 },
  half: { flexGrow: 1, flexBasis: 0 },
  first: { marginBottom: 12 },
});

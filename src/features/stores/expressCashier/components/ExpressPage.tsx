import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

interface Props {
  readonly children: ReactNode;
  /** Buttons, which stay visible while the content scrolls. */
  readonly foot: ReactNode;
  /** Puts the buttons on a white bar at the screen's edge, instead of on the page above the app's tab bar. */
  readonly hasBar?: boolean;
}

export const ExpressPage = ({ children, foot, hasBar = false }: Props) => (
  <View style={styles.page}>
    <ZOVScrollView contentContainerStyle={styles.content}>{children}</ZOVScrollView>
    <FootBar isAboveTabBar={!hasBar} style={!hasBar && styles.flat}>
      <View style={styles.foot}>{foot}</View>
    </FootBar>
  </View>
);

/** Two buttons of equal width side by side. */
export const ButtonPair = ({ children }: { readonly children: ReactNode }) => (
  <View style={styles.pair}>{children}</View>
);

const styles = sheet({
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
  pair: { flexDirection: 'row', gap: 20 },
});

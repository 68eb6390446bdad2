import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { sheet } from '@/theme/sheet';

interface Props {
  readonly children: ReactNode;
  /** The buttons, always in reach. */
  readonly foot: ReactNode;
  /** What there is stands in the middle of the screen. */
  readonly isCentred?: boolean;
  readonly style?: StyleProp<ViewStyle>;
}

/** One step on the way to pay and leave. */
export const StepPage = ({ children, foot, isCentred = false, style }: Props) => (
  <View style={styles.screen}>
    <ZOVScrollView contentContainerStyle={[styles.page, isCentred && styles.centred, style]}>{children}</ZOVScrollView>
    <FootBar>{foot}</FootBar>
  </View>
);

const styles = sheet({
  screen: { flex: 1 },
  page: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', padding: PAGE_MARGIN },
  centred: { alignItems: 'center', justifyContent: 'center' },
});

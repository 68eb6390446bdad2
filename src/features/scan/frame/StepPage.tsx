/*
 * Frame for a page with a scrolling column and a bar for its buttons, which sits outside the
 * scroll view.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly children: ReactNode;
  /** Buttons, which stay visible while the content scrolls. */
  readonly foot: ReactNode;
  /** Centres the content vertically. */
  readonly isCentred?: boolean;
  /**
   * Applied last to the content, so a caller can override the page's own layout.
   */
  readonly style?: StyleProp<ViewStyle>;
}

/** A step between the cart and the exit. */
export const StepPage = ({ children, foot, isCentred = false, style }: Props) => (
  <View style={styles.screen}>
    <ZOVScrollView tabIndex={0} contentContainerStyle={[styles.page, isCentred && styles.centred, style]}>
      {children}
    </ZOVScrollView>
    <FootBar>{foot}</FootBar>
  </View>
);

/**
 * flexGrow stretches short content to the full height, which gives justifyContent room to centre
 * it; longer content still scrolls. The column stops widening at 640.
 */
const styles = createStyles({
  screen: { flex: 1 },
  page: { flexGrow: 1, width: '100%', maxWidth: 640, alignSelf: 'center', padding: PAGE_MARGIN },
  centred: { alignItems: 'center', justifyContent: 'center' },
});

/*
 * Lays out a step as scrolling content with a foot bar below it, so the single button stays in
 * place while the content moves.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FootBar } from '@/components/layout/FootBar';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import type { TextKey } from '@/core/getText';
import { MainButton } from '@/features/scan/frame/MainButton';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly children: ReactNode;
  readonly button: {
    readonly text: TextKey;
    readonly onPress: () => void;
    readonly disabled?: boolean;
    readonly loading?: boolean;
  };
  /**
   * Comes after the page's own style in the array and so wins where both set a property: a
   * paddingTop of 0 removes the top padding and leaves PAGE_MARGIN on the other three sides.
   */
  readonly contentStyle?: StyleProp<ViewStyle>;
}

/** A step of shop and go, with its main button at the bottom. */
export const ShopAndGoPage = ({ children, button, contentStyle }: Props) => (
  <View style={styles.screen}>
    <ZOVScrollView contentContainerStyle={[styles.page, contentStyle]}>{children}</ZOVScrollView>
    <FootBar isAboveTabBar>
      <MainButton {...button} style={styles.button} />
    </FootBar>
  </View>
);

const styles = createStyles({
  screen: { flex: 1 },
  page: { flexGrow: 1, width: '100%', maxWidth: 600, alignSelf: 'center', padding: PAGE_MARGIN },
  button: { width: '100%', maxWidth: 568, alignSelf: 'center' },
});

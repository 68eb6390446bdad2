/*
 * Frames the transfer pages with a header, scrolling content and a fixed footer. Loading replaces
 * content and footer with a loading view and so unmounts them: state inside the children is lost,
 * while state of the page itself survives.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';

import { LoadingSticks } from '../components/LoadingSticks';
import { Header } from '../design-system/Header';
import { OrbyThemeDefault } from '../design-system/theme';

interface TransferPageProps {
  /** Undefined hides the back arrow. */
  readonly onBack: (() => void) | undefined;
  readonly isLoading?: boolean;
  /**
   * Scrolls between header and footer. A tap on a control in here works at once even while the
   * keyboard is open.
   */
  readonly children: ReactNode;
  /** Footer, which stays above the keyboard. */
  readonly action: ReactNode;
}

/** Page frame of the transfer. */
export const TransferPage = ({ onBack, isLoading = false, children, action }: TransferPageProps) => (
  <KeyboardRoom style={styles.page}>
    <Header iconLeft={onBack && { iconSource: 'chevron-left', onPress: onBack }} />
    {isLoading ? (
      <LoadingSticks />
    ) : (
      <>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.room} contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
        <View style={styles.action}>{action}</View>
      </>
    )}
  </KeyboardRoom>
);

/**
 * room takes all the height that is left, which keeps the footer at the bottom when the content is
 * short.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  room: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  action: { padding: 16, paddingTop: 8 },
});

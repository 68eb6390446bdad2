/*
 * Lays out a header, a tab row and a scrolling body, and leaves the choice of content to the page
 * that renders it. It holds no state: the page owns the active tab and hears of changes through a
 * callback. The scroll view is keyed by the tab, so a switch mounts a new one that starts at the
 * top instead of at the old tab's position.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CopyToast } from '../../components/CopyToast';
import { TabRow } from '../../components/TabRow';
import { Header } from '../../design-system/Header';
import { OrbyThemeDefault } from '../../design-system/theme';
import { goBackOrHome } from '../../services/navigation';

interface DetailFrameProps<Tab extends string> {
  readonly title: string;
  /**
   * Label of each tab by its key. The type parameter ties the active tab and the callback to the
   * same keys.
   */
  readonly tabs: Readonly<Record<Tab, string>>;
  readonly tab: Tab;
  readonly onTab: (tab: Tab) => void;
  /** Whether to show the toast after copying a code. */
  readonly isCopied: boolean;
  readonly children: ReactNode;
}

/** Frame of the page for one exchange. */
export const DetailFrame = <Tab extends string>({
  title,
  tabs,
  tab,
  onTab,
  isCopied,
  children,
}: DetailFrameProps<Tab>) => (
  <View style={styles.page}>
    <Header titleCenter={title} iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
    <TabRow tabs={tabs} active={tab} onChange={onTab} />
    <ScrollView key={tab} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {isCopied && <CopyToast isOverPage />}
  </View>
);

/**
 * flexGrow lets short content fill the visible height, while longer content still scrolls.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, paddingBottom: 24 },
});

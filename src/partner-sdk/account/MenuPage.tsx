/*
 * Gives the account's pages a common frame, a header with a back arrow above scrolling content,
 * and a heading for groups of entries. A page that passes onBack replaces the default action, so
 * its handler must do the navigating itself.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { goBackOrHome } from '../services/navigation';

interface MenuPageProps {
  readonly title: string;
  readonly onBack?: () => void;
  readonly children: ReactNode;
}

/** Frame of the account's pages. */
export const MenuPage = ({ title, onBack = goBackOrHome, children }: MenuPageProps) => (
  <View style={styles.page}>
    <Header titleCenter={title} iconLeft={{ iconSource: 'chevron-left', onPress: onBack }} />
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
  </View>
);

export const MenuHeading = ({ children }: { readonly children: string }) => (
  <Text bold type="h4" role="heading" colorName="secondary" style={styles.heading}>
    {children}
  </Text>
);

/**
 * Growing content fills the screen even when it is short, so a child can settle at the bottom, as
 * VersionLine does with its automatic top margin.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, paddingBottom: 24 },
  heading: { marginTop: 28, marginBottom: 4, marginHorizontal: 16 },
});

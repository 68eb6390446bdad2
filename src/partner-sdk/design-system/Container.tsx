/*
 * Wraps a page's content in a white, scrollable area with side margins of 16 unless `fill` is set.
 */
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';

import { OrbyThemeDefault } from './theme';

export interface ContainerProps extends ViewProps {
  /** Removes the side margins. */
  fill?: boolean | undefined;
}

/** Scrollable page content. */
export const Container = ({ fill = false, children, style, ...others }: ContainerProps) => (
  <View {...others} style={[styles.page, !fill && styles.margins, style]}>
    <ScrollView showsVerticalScrollIndicator={false}>{children}</ScrollView>
  </View>
);

/**
 * `flex: 1` bounds the height to the space available; the inner `ScrollView` needs that bound to
 * scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.greys.white },
  margins: { paddingHorizontal: 16 },
});

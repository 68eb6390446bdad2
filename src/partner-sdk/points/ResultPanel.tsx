/*
 * Stacks a picture, a title and a text, centred on a coloured background, to head a page that
 * reports a result.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Text } from '../design-system/Text';
import { type ColorName } from '../design-system/Text';

interface ResultPanelProps {
  /**
   * A colour value that goes straight into the style, unlike ink, which is a colour name for Text.
   */
  readonly color: string;
  /**
   * Applies to both title and text, so it has to be legible on color.
   */
  readonly ink: ColorName;
  readonly title: string;
  readonly text: string;
  /** Picture above the title. */
  readonly children: ReactNode;
}

/** Coloured header of a result page. */
export const ResultPanel = ({ color, ink, title, text, children }: ResultPanelProps) => (
  <View style={[styles.panel, { backgroundColor: color }]}>
    {children}
    <Text bold type="h2" align="center" colorName={ink} role="heading">
      {title}
    </Text>
    <Text type="body2" align="center" colorName={ink}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 8, paddingTop: 40, paddingBottom: 24, paddingHorizontal: 24 },
});

/*
 * Draws a horizontal rule, by default 1 high in grey or, with `big`, a band 8 high with a thin
 * line along its top; the caller's style comes last and can override either.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { OrbyThemeDefault } from './theme';

const { greys } = OrbyThemeDefault.colorsOrby;

export interface SeparatorProps extends ViewProps {
  /** Full-width band between sections. */
  big?: boolean | undefined;
}

export const Separator = ({ big = false, style, ...others }: SeparatorProps) => (
  <View {...others} style={[big ? styles.band : styles.line, style]} />
);

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: greys.grey2 },
  band: { height: 8, borderTopWidth: 1, borderColor: greys.grey2, backgroundColor: greys.grey1 },
});

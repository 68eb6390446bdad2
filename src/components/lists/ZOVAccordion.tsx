import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface ZOVAccordionProps {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Sections that open and close. Controlled: the parent holds which ones are open. */
export const ZOVAccordion = ({ children, style }: ZOVAccordionProps) => (
  <View style={[styles.column, style]}>{children}</View>
);

const styles = StyleSheet.create({ column: { justifyContent: 'space-between' } });

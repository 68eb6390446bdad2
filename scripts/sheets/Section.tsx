/*
 * Frames one group of samples: a small grey monospace title above the children, and a thin line
 * below that separates it from the next group.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/** A part of a sheet with its title. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { padding: 16, gap: 6, borderBottomWidth: 1, borderColor: '#eee' },
  title: { fontFamily: 'monospace', fontSize: 10, color: '#777' },
});

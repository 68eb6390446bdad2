/*
 * Draws a centred page title that takes up the free width between its neighbours and is announced
 * as a header.
 */
import type { Ref } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';

import { ZOVText } from '../text/ZOVText';

export interface ZOVAccessibleHeaderTitleProps {
  textKey: string;
  /**
   * Points to the box around the text, not to the text itself.
   */
  getRef?: Ref<HostInstance> | undefined;
}

export const ZOVAccessibleHeaderTitle = ({ textKey, getRef }: ZOVAccessibleHeaderTitleProps) => (
  <View ref={getRef} style={styles.box}>
    <ZOVText medium textKey={textKey} accessibilityRole="header" isPageTitle style={styles.title} />
  </View>
);

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center' },
  title: { fontSize: 16, lineHeight: 24 },
});

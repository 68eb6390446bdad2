import { StyleSheet, View } from 'react-native';

import { Html } from '../design-system/Html';
import { ValuePx } from '../utils/ValuePx';

/** A text of the business. Its own fonts and scripts are left out. */
export const WebContent = ({ webContent }: { readonly webContent: string }) => (
  <View style={styles.text}>
    <Html html={webContent} />
  </View>
);

const styles = StyleSheet.create({ text: { margin: ValuePx(16) } });

import { StyleSheet, View } from 'react-native';

import { Html } from '../design-system/Html';
import { ValuePx } from '../utils/ValuePx';

/** HTML text from the content system, without its own fonts and scripts. */
export const WebContent = ({ webContent }: { readonly webContent: string }) => (
  <View style={styles.text}>
    <Html html={webContent} />
  </View>
);

const styles = StyleSheet.create({ text: { margin: ValuePx(16) } });

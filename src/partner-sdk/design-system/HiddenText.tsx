import { StyleSheet } from 'react-native';

import { type ITextProps, Text } from './Text';

/** Text for screen readers and the title of the browser's tab. */
export const HiddenText = (props: ITextProps) => <Text {...props} style={styles.text} />;

const styles = StyleSheet.create({
  text: { position: 'absolute', top: 0, left: 0, width: 1, height: 1, overflow: 'hidden', opacity: 0.01 },
});

/*
 * Prints the version after a prefix for the standalone or the embedded app. The automatic top
 * margin pushes the line to the bottom of its container.
 */
import { StyleSheet } from 'react-native';

import { isStandalone, version } from '../config/environments';
import { Text } from '../design-system/Text';

/** Version of the programme. */
export const VersionLine = () => (
  <Text align="center" style={styles.line}>
    {`${isStandalone ? 'Aplicativo' : 'Mini App Orby'} versão ${version}`}
  </Text>
);

const styles = StyleSheet.create({ line: { marginTop: 'auto', paddingTop: 32, paddingBottom: 21 } });

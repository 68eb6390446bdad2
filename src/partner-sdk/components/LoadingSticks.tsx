import { StyleSheet, View } from 'react-native';

import { Loading } from '../design-system/Loading';
import { Text } from '../design-system/Text';

interface LoadingSticksProps {
  readonly label?: string | undefined;
}

/** Loading indicator centred in the available space. */
export const LoadingSticks = ({ label }: LoadingSticksProps) => (
  <View style={styles.room}>
    <Loading />
    <Text align="center" aria-live="polite" style={styles.label}>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { marginTop: 16 },
});

import { StyleSheet, View } from 'react-native';

import { goBack } from '@/core/navigation/navigate';

import { ZOVButton } from '../buttons/ZOVButton';
import { ZOVText } from '../text/ZOVText';

interface DummyScreenProps {
  readonly name: string;
  readonly onPress?: () => void;
}

/** Holds the place of a step that has nothing to show. */
export const DummyScreen = ({ name, onPress }: DummyScreenProps) => (
  <View style={styles.page}>
    <ZOVText v4 center textKey={name} />
    {onPress && <ZOVButton text="GO" onPress={onPress} />}
    <ZOVButton text="accessibility:back-button" onPress={goBack} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});

import { StyleSheet } from 'react-native';

import { goBack } from '@/core/navigation/navigate';

import { ZOVButton } from '../buttons/ZOVButton';
import { ComingSoon } from '../notices/ComingSoon';

interface DummyScreenProps {
  readonly name: string;
  readonly onPress?: () => void;
}

/** Holds the place of a step that has nothing to show. */
export const DummyScreen = ({ name, onPress }: DummyScreenProps) => (
  <ComingSoon name={name}>
    {onPress && <ZOVButton text="GO" onPress={onPress} containerStyle={styles.button} />}
    <ZOVButton secondary text="accessibility:back-button" onPress={goBack} containerStyle={styles.button} />
  </ComingSoon>
);

const styles = StyleSheet.create({ button: { marginTop: 24, minWidth: 180 } });

/*
 * Shows a name in the middle of the page, with a button to go back and, if there is an action, one
 * to go on.
 */
import { View } from 'react-native';

import { goBack } from '@/core/navigation/navigate';
import { createStyles } from '@/theme/createStyles';

import { ZOVButton } from '../buttons/ZOVButton';
import { ZOVText } from '../text/ZOVText';

interface DummyScreenProps {
  /**
   * Passed to the heading as its text key.
   */
  readonly name: string;
  /**
   * Without it the "GO" button is left out, and going back is the only action.
   */
  readonly onPress?: () => void;
  /** Default: the navigator's previous screen. */
  readonly onBack?: () => void;
}

/** Placeholder for a step without content. */
export const DummyScreen = ({ name, onPress, onBack = goBack }: DummyScreenProps) => (
  <View style={styles.page}>
    <ZOVText v4 semiBold center accessibilityRole="header" textKey={name} style={styles.name} />
    {onPress && <ZOVButton text="GO" onPress={onPress} containerStyle={styles.button} />}
    <ZOVButton secondary text="accessibility:back-button" onPress={onBack} containerStyle={styles.button} />
  </View>
);

/**
 * The shared minimum width keeps both buttons equally wide while their labels fit into it.
 */
const styles = createStyles({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '$pearlV2Colors' },
  name: { fontSize: 20, color: '$graphiteV2Colors' },
  button: { marginTop: 24, minWidth: 180 },
});

import { View } from 'react-native';

import { goBack } from '@/core/navigation/navigate';
import { sheet } from '@/theme/sheet';

import { ZOVButton } from '../buttons/ZOVButton';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

interface DummyScreenProps {
  /** Text key or text. */
  readonly name: string;
  readonly onPress?: () => void;
}

/** Placeholder for a step without content. */
export const DummyScreen = ({ name, onPress }: DummyScreenProps) => (
  <View style={styles.page}>
    <View style={styles.disc}>
      <ZOVIcon name="clock-time" size={40} style={styles.icon} />
    </View>
    <ZOVText v4 semiBold center accessibilityRole="header" textKey={name} style={styles.title} />
    <ZOVText v4 center textKey="screen-not-available:description" style={styles.text} />
    {onPress && <ZOVButton text="GO" onPress={onPress} containerStyle={styles.button} />}
    <ZOVButton secondary text="accessibility:back-button" onPress={goBack} containerStyle={styles.button} />
  </View>
);

const styles = sheet({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32, backgroundColor: '$pearlV2Colors' },
  disc: {
    width: 88,
    height: 88,
    borderRadius: 44,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '$secondaryLightColor75OpacityV2Colors',
  },
  icon: { color: '$primaryColorV2Colors' },
  title: { marginTop: 24, fontSize: 20, color: '$graphiteV2Colors' },
  text: { marginTop: 8, fontSize: 14, lineHeight: 20, maxWidth: 280, color: '$leadV2Colors' },
  button: { marginTop: 24, minWidth: 180 },
});

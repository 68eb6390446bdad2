/*
 * Fills the page with a clock in a disc, the given name as a heading and a fixed explanation, all
 * centred. It has no way out of its own: buttons or links that lead on have to come in as
 * `children`, which are drawn below the text.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { sheet } from '@/theme/sheet';

import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

interface Props {
  /** Text key or text. */
  readonly name: string;
  /** The ways on. */
  readonly children?: ReactNode;
}

/** Stands where a screen or a step isn't built yet. */
export const ComingSoon = ({ name, children }: Props) => (
  <View style={styles.page}>
    <View style={styles.disc}>
      <ZOVIcon name="clock-time" size={40} style={styles.icon} />
    </View>
    <ZOVText v4 semiBold center accessibilityRole="header" textKey={name} style={styles.title} />
    <ZOVText v4 center textKey="screen-not-available:description" style={styles.text} />
    {children}
  </View>
);

/**
 * The disc is round because its radius of 44 is half of its side of 88; a change of one needs the
 * other.
 */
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
});

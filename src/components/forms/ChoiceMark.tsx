import { type ColorValue, View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

interface Props {
  readonly checked: boolean;
  /** Colour when checked. */
  readonly color: ColorValue;
}

/** Radio mark of a choice card. The card handles the presses. */
export const ChoiceMark = ({ checked, color }: Props) => (
  <View style={[styles.ring, checked && { borderColor: color }]}>
    {checked && <View style={[styles.dot, { backgroundColor: color }]} />}
  </View>
);

const styles = createStyles({
  ring: {
    width: 22,
    height: 22,
    borderWidth: 2,
    borderRadius: 11,
    borderColor: '$mediumGrayV2Colors',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});

/*
 * Stacks a fixed-size picture, a thin grey bar and an optional caption, all centred across the
 * full width of the parent.
 */
import { StyleSheet, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';

interface ErrorPrizeProps {
  /**
   * An empty string counts as no label: the truthiness check then leaves out the whole text
   * element.
   */
  readonly label?: string | undefined;
}

/** Panel for an empty result. */
export const ErrorPrize = ({ label }: ErrorPrizeProps) => (
  <View style={styles.panel}>
    <Images.emptyResult width={270} height={216} />
    <View style={styles.bar} />
    {label ? (
      <Text align="center" colorName="grey5" style={styles.label}>
        {label}
      </Text>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  panel: { width: '100%', alignItems: 'center' },
  bar: {
    width: '75%',
    height: 5,
    marginVertical: 16,
    borderRadius: 3,
    backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey2,
  },
  label: { width: '75%' },
});

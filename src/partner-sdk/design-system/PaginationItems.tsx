/*
 * Shows how much of a list has been loaded, as a text and as a bar, above a button that asks for
 * more. It loads nothing and keeps no count: the parent passes new numbers after `onPress`, and
 * both text and bar follow from them. The width of the bar comes from `percentOf`, shared with
 * `ProgressIndicator`.
 */
import { StyleSheet, View } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Button } from './Button';
import { percentOf } from './ProgressIndicator';
import { Text } from './Text';
import { OrbyThemeDefault } from './theme';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

export interface PaginationItemsProps {
  /**
   * 20 viewed items of 80 give the text "20 de 80 produtos" and a bar filled to 25%.
   */
  viewedItems?: number | undefined;
  /**
   * A total of 0 leaves the bar empty instead of dividing by zero. A total below `viewedItems`
   * fills it to 100%, though the text still shows both numbers as passed.
   */
  totalItems?: number | undefined;
  /** Plural noun for the counted items; "produtos" by default. */
  label?: string | undefined;
  onPress?: (() => void) | undefined;
  disabled?: boolean | undefined;
  loading?: boolean | undefined;
}

/** Footer of a paginated list. */
export const PaginationItems = ({
  viewedItems = 0,
  totalItems = 0,
  label,
  onPress,
  disabled,
  loading,
}: PaginationItemsProps) => (
  <View style={styles.foot}>
    <View style={styles.divider} />
    <Text bold align="center">
      {viewedItems}
      <Text>{' de '}</Text>
      {totalItems}
      <Text>{` ${label || 'produtos'}`}</Text>
    </Text>
    <View style={styles.track}>
      <View style={[styles.fill, { width: `${percentOf(viewedItems, totalItems)}%` }]} />
    </View>
    <View style={styles.button}>
      <Button
        testID="btn Carregar zure"
        text="Carregar zure"
        buttonBackgroundColor="primaryLight"
        disabled={disabled}
        loading={loading}
        onPress={onPress}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  foot: { width: '100%', alignItems: 'center' },
  divider: { width: '100%', height: 2, marginTop: 10, marginBottom: 14, backgroundColor: greys.grey1 },
  track: { width: 250, height: 4, marginTop: 6, marginBottom: 24, borderRadius: 4, backgroundColor: greys.grey3 },
  fill: { height: 4, borderRadius: 4, backgroundColor: brands.primary },
  button: { width: ValuePx(160) },
});

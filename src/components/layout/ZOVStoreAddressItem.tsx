/*
 * Shows a store as a touchable row: a pin, three lines with name, street and place, and a chevron.
 * The row has one spoken label, made of the same values in the order in which they are shown. Each
 * text keeps to a single line, so the row doesn't grow with long addresses.
 */
import { type GestureResponderEvent, View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

export interface ZOVStoreAddressItemProps {
  name: string;
  street: string;
  /**
   * Drawn as a text of its own beside the street. Only the street can shrink, so a long street
   * name is cut off while the number stays readable.
   */
  number: string | number;
  city: string;
  state: string;
  onPress: (event: GestureResponderEvent) => void;
}

export function ZOVStoreAddressItem({ name, street, number, city, state, onPress }: ZOVStoreAddressItemProps) {
  // Used for both the last line and the label, for example "Recife/PE".
  const place = `${city}/${state}`;
  return (
    <ZOVTouchable onPress={onPress} accessibilityLabel={`${name}, ${street}, ${number}, ${place}`} style={styles.row}>
      <ZOVIcon name="pin" size={26} style={styles.icon} />
      <View style={styles.texts}>
        <ZOVText bold numberOfLines={1} textKey={name} style={styles.text} />
        <View style={styles.street}>
          <ZOVText numberOfLines={1} textKey={street} style={[styles.text, styles.streetName]} />
          <ZOVText numberOfLines={1} textKey={number} style={styles.text} />
        </View>
        <ZOVText numberOfLines={1} textKey={place} style={styles.text} />
      </View>
      <ZOVIcon name="chevron-right" size={26} style={styles.icon} />
    </ZOVTouchable>
  );
}

/**
 * The row is at least 70 high, and the texts take the width left between the two icons.
 */
const styles = createStyles({
  row: {
    minHeight: 70,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: '$secondaryBackgroundColor',
  },
  icon: { color: '$ecommercePrimaryColor' },
  texts: { flex: 1 },
  street: { flexDirection: 'row', gap: 4 },
  streetName: { flexShrink: 1 },
  text: { fontSize: 14, lineHeight: 19 },
});

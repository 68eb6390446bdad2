import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

interface Props {
  name: string;
  address: string;
  city: string;
  /** Kilometres. */
  distance?: string | undefined;
  onPress: () => void;
}

/** A row for a store, with its distance. */
export const ZOVStoreListItem = ({ name, address, city, distance, onPress }: Props) => (
  <ZOVTouchable
    onPress={onPress}
    activeOpacity={1}
    accessibilityLabel={[name, distance && `${distance}Km`, address, city].filter(Boolean).join(', ')}
    style={styles.row}
  >
    <View style={[styles.place, !!distance && styles.wide]}>
      <ZOVIcon name="pin" size={26} style={styles.icon} />
      {distance && (
        <ZOVText v4 accessible={false} numberOfLines={1} textKey={`${distance}Km`} style={styles.distance} />
      )}
    </View>
    <View style={styles.texts}>
      <ZOVText v4 bold accessible={false} numberOfLines={1} textKey={name} style={styles.name} />
      <ZOVText v4 accessible={false} numberOfLines={2} textKey={address} style={styles.text} />
      <ZOVText v4 accessible={false} numberOfLines={1} textKey={city} style={styles.text} />
    </View>
    <ZOVIcon name="chevron-right" size={26} style={styles.icon} />
  </ZOVTouchable>
);

const styles = sheet(
  {
    row: {
      minHeight: 70,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingVertical: 12,
      paddingHorizontal: 16,
      backgroundColor: '$secondaryBackgroundColor',
    },
    place: { alignItems: 'center' },
    wide: { width: 60 },
    icon: { color: '$pinAccent' },
    distance: { marginTop: 2, fontSize: 14, color: '$leadV2Colors' },
    texts: { flex: 1 },
    name: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
    text: { fontSize: 14, lineHeight: 18, color: '$leadV2Colors' },
  },
  { distance: { fontSize: 12 } },
);

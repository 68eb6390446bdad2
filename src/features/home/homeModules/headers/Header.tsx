/*
 * Lays out the header in two rows: search and notifications above, delivery and orby below. Its
 * height grows with the top inset, so the background also covers the area under the status bar.
 * Only DeliverySection has content and state of its own.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { createStyles } from '@/theme/createStyles';

import { DeliverySection } from './DeliverySection';

/** Header of the new home. Search, notifications and orby are empty placeholders so far. */
export function Header() {
  const { top } = useSafeAreaInsets();
  // The two rows of 40 and the gap of 8 take 88 of the 108, which leaves 10 above and below. With
  // an inset of 47 the header is 155 high and its content starts below 47.
  return (
    <View style={[styles.header, { height: top + 108, paddingTop: top }]}>
      <View style={styles.row}>
        <SearchSection />
        <NotificationsSection />
      </View>
      <View style={styles.row}>
        <DeliverySection />
        <OrbySection />
      </View>
    </View>
  );
}

export const SearchSection = () => <View style={[styles.free, styles.search]} />;
export const NotificationsSection = () => <View style={[styles.free, styles.notifications]} />;
export const OrbySection = () => <View style={[styles.free, styles.orby]} />;

const styles = createStyles({
  header: {
    zIndex: 1,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.12)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 40 },
  free: { borderRadius: 4, backgroundColor: '$aluminumV2Colors' },
  search: { flex: 1, height: 40 },
  notifications: { width: 32, height: 32 },
  orby: { width: 81, height: 32, borderRadius: 20 },
});

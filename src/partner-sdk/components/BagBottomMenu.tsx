import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { footRoom } from '../design-system/footRoom';
import { Icon } from '../design-system/icons/Icon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { navigate } from '../services/navigation';
import { useOrbySelector } from '../store/hooks';
import { formatToThousand } from '../utils/formatToThousand';
import { ValuePx } from '../utils/ValuePx';

const { brands, greys } = OrbyThemeDefault.colorsOrby;

interface BagBarProps {
  readonly height: number;
  /** Shows a spinner instead of the number of prizes. */
  readonly isBusy?: boolean;
  readonly onPress: () => void;
  /** Extends the coloured bar below its content. */
  readonly room?: { readonly paddingBottom: number; readonly marginBottom?: number };
}

const noRoom = { paddingBottom: 0 };

function BagBar({ height, isBusy = false, onPress, room = noRoom }: BagBarProps) {
  const count = useOrbySelector(({ bag }) => bag.data.length);
  const total = useOrbySelector(({ bag }) => formatToThousand(bag.cartAmount));
  return (
    <Touchable onPress={onPress} style={[styles.bar, { minHeight: ValuePx(height) + room.paddingBottom }, room]}>
      <Icon source="shopping-bag" size={ValuePx(22)} color={greys.white} />
      <View style={styles.count}>
        {isBusy ? (
          <ActivityIndicator size="large" color={greys.white} />
        ) : (
          <Text colorName="white">{`Sacola ${count}`}</Text>
        )}
      </View>
      <Text bold colorName="white" style={styles.total}>{`Total ${total} orby`}</Text>
    </Touchable>
  );
}

/** Bag bar at the bottom of a page inside a host app. `origin` is passed to the bag page. */
export const BagBottomMenu = ({ origin }: { readonly origin?: string }) => (
  <BagBar height={78} room={footRoom} onPress={() => navigate('Bag', { origin })} />
);

/** Bag bar above the tabs of the standalone app. Hidden while the bag is empty. */
export function TabBarBagMenu({ onPressIt }: { readonly onPressIt: () => void }) {
  const { data, isUpdating } = useOrbySelector(({ bag }) => bag);
  return data.length > 0 && <BagBar height={48} isBusy={isUpdating} onPress={onPressIt} />;
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    // Large text wraps, so that the total stays whole.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: brands.secondary,
  },
  count: { alignItems: 'flex-start' },
  total: { marginLeft: 'auto' },
});

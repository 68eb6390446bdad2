/*
 * Draws one pressable store row with picture, name, address and city. The distance moves with the
 * text size: below the picture normally, below the city when the text is large. Screen readers get
 * the row as a single label, which is why the texts inside are not accessible on their own.
 */
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { StorePicture } from '../picker/StoreFace';

interface Props {
  name: string;
  address: string;
  city: string;
  /** Kilometres. */
  distance?: string | undefined;
  onPress: () => void;
}

/** A row for a store, with its distance. */
export function ZOVStoreListItem({ name, address, city, distance, onPress }: Props) {
  const hasLargeText = useHasLargeText();
  // Stays empty without a distance, and `filter(Boolean)` then drops it from the label. A distance
  // of '2.5' gives 'Name, 2.5Km, address, city'.
  const away = distance && `${distance}Km`;
  // Built once and placed at one of two spots, which exclude each other through `hasLargeText`.
  // The narrow column under the picture has no room for large text.
  const distanceText = away && <ZOVText v4 accessible={false} textKey={away} style={styles.distance} />;
  return (
    <ZOVTouchable
      onPress={onPress}
      activeOpacity={1}
      accessibilityLabel={[name, away, address, city].filter(Boolean).join(', ')}
      style={styles.row}
    >
      <View style={styles.place}>
        <StorePicture size={45} />
        {!hasLargeText && distanceText}
      </View>
      <View style={styles.texts}>
        <ZOVText
          v4
          semiBold
          accessible={false}
          numberOfLines={2}
          maxFontSizeMultiplier={maxFontScale.word}
          textKey={name}
          style={styles.name}
        />
        <ZOVText v4 accessible={false} numberOfLines={2} textKey={address} style={styles.text} />
        <ZOVText v4 accessible={false} numberOfLines={2} textKey={city} style={styles.text} />
        {hasLargeText && distanceText}
      </View>
      <ZOVIcon name="chevron-right" size={26} style={styles.icon} />
    </ZOVTouchable>
  );
}

/**
 * `minHeight` instead of a fixed height lets a row grow with large or wrapped text.
 */
const styles = createStyles({
  row: {
    minHeight: 96,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '$secondaryBackgroundColor',
  },
  place: { minWidth: 56, alignItems: 'center', gap: 4 },
  distance: { fontSize: 12, lineHeight: 16, color: '$mutedFontColor' },
  texts: { flex: 1 },
  name: { fontSize: 16, lineHeight: 20, color: '$graphiteV2Colors' },
  text: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  icon: { color: '$pinAccent' },
});

/*
 * Maps each item to a card with a picture of fixed size and its text. One flag derived from the
 * position switches the card's direction, the text's alignment and whether the text stretches, so
 * these three have to change together.
 */
import { StyleSheet, View } from 'react-native';

import type { Drawing } from '@/platform/vector/drawing';

import { ImageCustom } from '../design-system/ImageCustom';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';

export interface DescriptionItem {
  /**
   * Read only when the item has no SVG.
   */
  readonly imageUrl?: string;
  /** Replaces the picture. */
  readonly SVG?: Drawing;
  /**
   * Also the React key of the card, so it has to be unique within the list.
   */
  readonly description: string;
}

interface ImageDescriptionFlexProps {
  readonly data: readonly DescriptionItem[];
  /** Place of the pictures: above the texts or beside them. */
  readonly position?: 'top' | 'left';
}

/**
 * Shared by drawings and loaded pictures, so that texts beside them start at the same place.
 */
const SIZE = 45;

/** List of texts with a picture each. */
export const ImageDescriptionFlex = ({ data, position }: ImageDescriptionFlexProps) => {
  // Without a position this is false, so the pictures stand beside the texts.
  const isOver = position === 'top';
  return (
    <View style={styles.list}>
      {data.map(({ imageUrl, SVG, description }) => (
        <View key={description} style={[styles.card, !isOver && styles.row]}>
          {SVG ? (
            <SVG width={SIZE} height={SIZE} />
          ) : (
            <ImageCustom imagePartner source={{ uri: imageUrl }} resizeMode="contain" style={styles.picture} />
          )}
          <Text type="body2" align={isOver ? 'center' : 'left'} style={!isOver && styles.beside}>
            {description}
          </Text>
        </View>
      ))}
    </View>
  );
};

/**
 * In a row, "beside" gives the text the width that the picture leaves, so long texts wrap within
 * the card.
 */
const styles = StyleSheet.create({
  list: { width: '100%', gap: 8 },
  card: {
    width: '100%',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: OrbyThemeDefault.colorsOrby.greys.grey1,
  },
  row: { flexDirection: 'row', gap: 16 },
  picture: { width: SIZE, height: SIZE },
  beside: { flex: 1 },
});

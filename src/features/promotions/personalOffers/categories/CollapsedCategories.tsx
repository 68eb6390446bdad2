/*
 * Shows a heading and a horizontal strip of cards, one for each collapsed category, and scrolls
 * the strip to the selected card. Each card reports its horizontal position when it is laid out,
 * and a delayed effect reads that position once a selection is made. The strip keeps no selection
 * of its own: a press goes to the parent, and the new `selectedCategoryId` comes back as a prop.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { KnownCategory } from '@/core/models/DiscountCategory';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

interface CollapsedCategoriesProps {
  categories: readonly KnownCategory[];
  /**
   * Called for the open card too; the parent decides whether a press opens or closes.
   */
  onSelectCategory: (category: KnownCategory) => void;
  /**
   * Null when no category of this group is open; the strip then stays where it is.
   */
  selectedCategoryId: number | null;
}

/** Categories in which the customer has never bought. At most one of them is open. */
export function CollapsedCategories({ categories, onSelectCategory, selectedCategoryId }: CollapsedCategoriesProps) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // Left edge of each card within the strip, by category id. It is a ref because new positions
  // need no render: only the delayed scroll reads them.
  const places = useRef(new Map<number | undefined, number>());

  // Runs again when the categories change as well, since cards added to the strip can move the
  // selected one.
  useEffect(() => {
    // The delay gives the cards time to report their positions. The lookup is inside the callback
    // for that reason: on the first render the map is still empty when the effect starts.
    const timer = setTimeout(() => {
      const place = selectedCategoryId === null ? undefined : places.current.get(selectedCategoryId);
      // Leaves 16 points before the card, the same as the padding of the row. The first card lies
      // at x = 16 and therefore scrolls the strip to 0. A card that has not been laid out has no
      // position, and nothing scrolls.
      if (place !== undefined) strip.current?.scrollTo({ x: place - 16, animated: !prefersReducedMotion() });
    }, 100);
    // Cancels a pending scroll on unmount or on a newer selection, so that quick presses end in
    // one scroll to the last card.
    return () => clearTimeout(timer);
  }, [categories, selectedCategoryId]);

  return (
    <View style={styles.group}>
      {/* The row has a fixed height. */}
      <ZOVText v4 maxFontSizeMultiplier={maxFontScale.line} textKey="category-tabs:more-options" style={styles.title} />
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.row}
      >
        {categories.map((category) => (
          <View key={category.id} onLayout={({ nativeEvent }) => places.current.set(category.id, nativeEvent.layout.x)}>
            <CollapsedCategoryCard
              name={category.name ?? ''}
              selected={category.id === selectedCategoryId}
              onPress={() => onSelectCategory(category)}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

interface CollapsedCategoryCardProps {
  name: string;
  onPress: () => void;
  selected: boolean;
}

export function CollapsedCategoryCard({ name, onPress, selected }: CollapsedCategoryCardProps) {
  // The label names what a press will do, not the current state: an open card is announced with
  // the text for closing.
  const action = selected
    ? 'fidelity:guided-purchase:accessibility:collapsed-category:close'
    : 'fidelity:guided-purchase:accessibility:collapsed-category:open';
  return (
    <ZOVTouchable
      onPress={onPress}
      accessibilityLabel={`${getText(action)} ${getText(name)}`}
      style={[styles.card, selected && styles.chosen]}
    >
      <ZOVText
        v4
        semiBold
        maxFontSizeMultiplier={maxFontScale.word}
        textKey={name}
        style={[styles.name, selected && styles.chosenName]}
      />
      {selected && <ZOVIcon name="close" size={12} style={styles.close} />}
    </ZOVTouchable>
  );
}

/**
 * The heading, the padding and the 40-point cards have to fit the fixed height that
 * `categoryLayout` reserves for a closed group, because `OfferRow` clips what goes beyond it.
 */
const styles = createStyles({
  group: { paddingTop: 16 },
  title: { marginHorizontal: 16, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  strip: { flexGrow: 0 },
  row: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 40,
    paddingHorizontal: 16,
    borderRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 1px 5px rgba(0, 0, 0, 0.08)',
  },
  chosen: { backgroundColor: '$primaryColorV2Colors' },
  name: { fontSize: 14, color: '$leadV2Colors' },
  chosenName: { color: '$tertiaryFontColor' },
  close: { color: '$whiteIconColor' },
});

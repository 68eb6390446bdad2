/*
 * Draws a horizontal strip of tabs and keeps the chosen one in view. Each tab writes its left edge
 * into a ref when it is laid out, and the scroll reads it from there, both when the choice changes
 * and when the content's size does. The choice itself belongs to the parent: a press only hands
 * the index up, and the strip moves once the new index comes back as a prop.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVText } from '@/components/text/ZOVText';
import { sheet } from '@/theme/sheet';

interface Props {
  /** Each `name` is a text key or a finished text. */
  readonly categories: readonly { readonly name: string }[];
  readonly selectedCategoryIndex: number;
  readonly onTabPress: (index: number) => void;
}

/** What stays visible of the tab before the chosen one. */
const PEEK = 48;

/** A strip of tabs that scrolls to the chosen one. */
export function Tabs({ categories, selectedCategoryIndex, onTabPress }: Props) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // Left edges by tab index. A ref will do, since a new position changes nothing that is drawn.
  const places = useRef<number[]>([]);
  const showChosen = () => {
    // Undefined until that tab has been laid out; a later change of the content's size tries
    // again.
    const x = places.current[selectedCategoryIndex];
    // A tab at x 200 scrolls the strip to 152, while one at 8 would give -40 and is held at 0.
    if (x !== undefined) strip.current?.scrollTo({ x: Math.max(0, x - PEEK), animated: true });
  };
  useEffect(showChosen, [selectedCategoryIndex]);

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={showChosen}
        contentContainerStyle={styles.row}
      >
        {categories.map(({ name }, index) => {
          const isSelected = index === selectedCategoryIndex;
          return (
            <ZOVTouchable
              key={name}
              onPress={() => onTabPress(index)}
              onLayout={({ nativeEvent }) => {
                // Measured from the scrolled content, not from the screen, so it serves as a
                // scroll offset as it is.
                places.current[index] = nativeEvent.layout.x;
              }}
              accessibilityLabel={name}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              style={[styles.tab, isSelected && styles.selected]}
            >
              <ZOVText
                v4
                semiBold={isSelected}
                textKey={name}
                style={[styles.name, isSelected && styles.selectedName]}
              />
            </ZOVTouchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = sheet({
  strip: {
    height: 45,
    borderBottomWidth: 1,
    borderBottomColor: '$silverV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  row: { flexGrow: 1, paddingHorizontal: 8 },
  tab: {
    height: 44,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: '$primaryColorV2Colors' },
  name: { fontSize: 14, color: '$darkGrayV2Colors' },
  selectedName: { color: '$graphiteV2Colors' },
});

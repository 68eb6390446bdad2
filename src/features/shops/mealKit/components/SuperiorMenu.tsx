/*
 * Draws a horizontal row of category tabs and keeps the selected one in sight. Each tab records
 * its start when it is laid out, and showSelected scrolls to a recorded start. That happens with
 * animation when the selection changes, and without it when the content changes size, which also
 * sets the position on first display.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';

import { ZOVTabHeading } from '@/components/lists/ZOVTabHeading';
import type { Category } from '@/core/models/Category';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles, styleText } from '@/theme/createStyles';

interface Props {
  readonly categories: readonly Category[];
  readonly selected: Category;
  readonly selectOption: (category: Category) => void;
}

/** Tabs with the shop's categories. Scrolls so that the tab before the selected one stays visible. */
export function SuperiorMenu({ categories, selected, selectOption }: Props) {
  const { primaryColor } = useDepartmentPalette();
  const row = useRef<ScrollViewInstance>(null);
  // A ref, because new positions are needed for scrolling alone and shouldn't cause a render.
  const starts = useRef<number[]>([]);
  // Compares by identity, so selected must be an object from categories. A copy gives -1: no tab
  // is marked and the row scrolls to its start.
  const selectedIndex = categories.indexOf(selected);

  const showSelected = (animated: boolean) => {
    // With index 3 selected, the row scrolls to the start of tab 2; index 0 stays at tab 0. Before
    // the tabs are laid out there is no start and nothing scrolls.
    const x = starts.current[Math.max(0, selectedIndex - 1)];
    if (x !== undefined) row.current?.scrollTo({ x, animated });
  };
  // Lets the effect use the current index and motion preference while it depends on the index
  // alone.
  const follow = useEffectEvent(() => showSelected(!prefersReducedMotion()));
  useEffect(() => follow(), [selectedIndex]);

  return (
    <View style={styles.bar}>
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => showSelected(false)}
      >
        <View role="tablist" style={styles.row}>
          {categories.map((category, index) => {
            const isSelected = index === selectedIndex;
            return (
              <ZOVTabHeading
                v4
                key={category.id}
                title={category.name ?? ''}
                index={index}
                isSelected={isSelected}
                semiBold={isSelected}
                onPress={() => selectOption(category)}
                onLayout={({ nativeEvent }) => {
                  // The position is relative to the row, which fills the scrolled content from its
                  // start, so it can be used directly as a scroll offset.
                  starts.current[index] = nativeEvent.layout.x;
                }}
                style={styles.name}
                selectedTabStyle={styles.selected}
                tabBoxStyle={[styles.tab, isSelected && { borderBottomColor: styleText(primaryColor) }]}
              />
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Each tab has a transparent border of 2, so coloring it for the selected tab moves nothing. The
 * zIndex lets the bar's shadow fall over the content below.
 */
const styles = createStyles({
  bar: { zIndex: 1, backgroundColor: '$secondaryBackgroundColor', boxShadow: '0 1px 5px rgba(0, 0, 0, 0.08)' },
  row: { height: 48, flexDirection: 'row' },
  tab: { paddingHorizontal: 16, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  name: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  selected: { color: '$cozivoTroutColor' },
});

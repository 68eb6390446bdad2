/*
 * Shows named categories as a row of tabs and brings the selected one into view. Each tab stores
 * its horizontal position on layout, and `showChosen` scrolls to the stored position of the
 * selected one. That runs when the selection changes and again when the content changes its size,
 * since on the first run the tabs may not have been laid out yet. Scrolling near the end asks for
 * more categories.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';

interface Props {
  /** `name` is a text key or a text. Categories without a name get no tab. */
  readonly categories: readonly { readonly name: string | undefined }[];
  /**
   * Index in `categories`, where those without a name count too.
   */
  readonly selectedCategoryIndex: number;
  readonly onTabPress: (index: number) => void;
  /** Called near the end of the strip. */
  readonly fetchNextCategories?: () => void;
  readonly loadingNextCategories?: boolean;
}

/** Visible part of the tab before the selected one. */
const PEEK = 48;

/** Strip of tabs that scrolls to the selected one. */
export function Tabs({
  categories,
  selectedCategoryIndex,
  onTabPress,
  fetchNextCategories,
  loadingNextCategories = false,
}: Props) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // Positions by category index. Categories without a name leave holes, so `showChosen` has to
  // expect `undefined`.
  const places = useRef<number[]>([]);
  const showChosen = () => {
    const x = places.current[selectedCategoryIndex];
    // A tab at 200 is scrolled to 152, one at 30 to 0, as the offset must not become negative.
    if (x !== undefined) strip.current?.scrollTo({ x: Math.max(0, x - PEEK), animated: !prefersReducedMotion() });
  };
  useEffect(showChosen, [selectedCategoryIndex]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // Width still hidden on the right. With 1000 of content, a strip 390 wide and an offset of
    // 420, 190 are left, which is less than 195, so more is fetched. This repeats with later
    // scroll events near the end, so the handler must cope with repeated calls.
    const left = contentSize.width - contentOffset.x - layoutMeasurement.width;
    if (left < layoutMeasurement.width / 2) fetchNextCategories?.();
  };

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={showChosen}
        onScroll={onScroll}
        scrollEventThrottle={100}
      >
        <View role="tablist" style={styles.row}>
          {categories.map(({ name }, index) => {
            const isSelected = index === selectedCategoryIndex;
            // The name is also the key, so names have to be unique within the strip.
            return (
              name && (
                <ZOVTouchable
                  key={name}
                  onPress={() => onTabPress(index)}
                  onLayout={({ nativeEvent }) => {
                    // Relative to the row, which begins where the scrolled content begins, so it
                    // serves directly as a scroll offset.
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
              )
            );
          })}
        </View>
        {loadingNextCategories && <ZOVLoader size="small" style={styles.loader} />}
      </ScrollView>
    </View>
  );
}

/**
 * Unselected tabs have a transparent border as thick as the selected one's, so selecting a tab
 * doesn't shift its text.
 */
const styles = createStyles({
  strip: {
    height: 45,
    borderBottomWidth: 1,
    borderBottomColor: '$silverV2Colors',
    backgroundColor: '$secondaryBackgroundColor',
  },
  row: { flexDirection: 'row', paddingHorizontal: 8 },
  tab: {
    height: 44,
    paddingHorizontal: 12,
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selected: { borderBottomColor: '$primaryColorV2Colors' },
  name: { fontSize: 14, color: '$mutedFontColor' },
  selectedName: { color: '$graphiteV2Colors' },
  loader: { height: 44, marginHorizontal: 12 },
});

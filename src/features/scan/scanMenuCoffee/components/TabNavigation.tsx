/*
 * Links a row of tabs with a vertical list of sections, one for each category. Each section
 * records its top edge when it is laid out, and both directions use these positions: a tab press
 * scrolls to one, and scrolling by hand looks up which one was passed last. Tabs, sections and
 * positions share the index of the category, so their order must stay the same.
 */
import { type ComponentRef, type ComponentType, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';

import { isScrolledToEnd } from '@/components/lists/isScrolledToEnd';
import { Tabs } from '@/components/lists/Tabs';
import { ZOVScanGoMenuCombos } from '@/core/enums/ZOVScanGoMenuCombos';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { useUserScroll } from '@/platform/scroll/useUserScroll';

interface Props<T> {
  /** Items by category. */
  readonly data: Readonly<Record<string, readonly T[]>>;
  readonly component: ComponentType<{
    readonly category: string;
    readonly data: readonly T[];
    readonly combo: boolean;
  }>;
}

/** Height of the previous section that stays visible. */
const PEEK = 15;

/**
 * Compares only the first word, in lower case: for "Combos do dia" that is "combos". `split`
 * returns at least one element, so the assertion holds even for an empty name.
 */
const isCombo = (category: string) => category.split(' ')[0]!.toLowerCase() === ZOVScanGoMenuCombos.COMBOS;

/** Tabs above a list of sections: a tab scrolls to its section, and scrolling selects the tab. */
export function TabNavigation<T>({ data, component: Section }: Props<T>) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref, because recording a position needn't render anything.
  const tops = useRef<number[]>([]);
  const [selected, setSelected] = useState(0);
  const categories = Object.keys(data);

  const hand = useUserScroll(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>, isByHand) => {
    // Without this, the scroll that a tab press starts would select each section it passes on its
    // way.
    if (!isByHand) return;
    const { y } = nativeEvent.contentOffset;
    // The margin is twice the peek, so a section scrolled to by its tab counts as reached. With
    // tops 16, 316 and 616, tab 1 scrolls to 301; 301 + 30 = 331 is past 316 but not 616, which
    // gives index 1.
    const atTop = tops.current.findLastIndex((top) => top <= y + 2 * PEEK);
    // At the end the last tab wins, since a short last section may never reach the top. Pulling
    // the list above its start can find no section (-1), which becomes 0.
    setSelected(isScrolledToEnd(nativeEvent) ? categories.length - 1 : Math.max(0, atTop));
  });
  const open = (index: number) => {
    // Selects the tab even if its section is too close to the end to be scrolled to the top.
    setSelected(index);
    // Must come before `scrollTo`, so that the scroll events it causes aren't taken for the
    // user's.
    hand.announceProgrammaticScroll();
    // A section that hasn't been laid out yet has no position, and the list then goes to the top.
    list.current?.scrollTo({ y: Math.max(0, (tops.current[index] ?? 0) - PEEK), animated: !prefersReducedMotion() });
  };

  return (
    <View style={styles.fill}>
      <Tabs categories={categories.map((name) => ({ name }))} selectedCategoryIndex={selected} onTabPress={open} />
      <ScrollView {...hand.props} ref={list} scrollEventThrottle={50} contentContainerStyle={styles.sections}>
        {categories.map((category, index) => (
          <View
            key={category}
            onLayout={({ nativeEvent }) => {
              tops.current[index] = nativeEvent.layout.y;
            }}
          >
            <Section category={category} data={data[category] ?? []} combo={isCombo(category)} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sections: { paddingTop: 16, paddingBottom: 150 },
});

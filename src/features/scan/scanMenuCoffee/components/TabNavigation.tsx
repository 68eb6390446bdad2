import { type ComponentRef, type ComponentType, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';

import { isScrolledToEnd } from '@/components/lists/isScrolledToEnd';
import { Tabs } from '@/components/lists/Tabs';
import { ZOVScanGoMenuCombos } from '@/core/enums/ZOVScanGoMenuCombos';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { useUserScroll } from '@/platform/scroll/useUserScroll';

interface Props<T> {
  /** What there is, by category. */
  readonly data: Readonly<Record<string, readonly T[]>>;
  readonly component: ComponentType<{
    readonly category: string;
    readonly data: readonly T[];
    readonly combo: boolean;
  }>;
}

/** What stays visible of the section before the chosen one. */
const PEEK = 15;

const isCombo = (category: string) => category.split(' ')[0]!.toLowerCase() === ZOVScanGoMenuCombos.COMBOS;

/** Tabs over a list of sections: each leads to the other. */
export function TabNavigation<T>({ data, component: Section }: Props<T>) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const tops = useRef<number[]>([]);
  const [selected, setSelected] = useState(0);
  const categories = Object.keys(data);

  const hand = useUserScroll(({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>, isByHand) => {
    if (!isByHand) return;
    const { y } = nativeEvent.contentOffset;
    const atTop = tops.current.findLastIndex((top) => top <= y + 2 * PEEK);
    setSelected(isScrolledToEnd(nativeEvent) ? categories.length - 1 : Math.max(0, atTop));
  });
  const open = (index: number) => {
    // The last sections may be too short to reach the top: the tab is chosen all the same.
    setSelected(index);
    hand.announceOwnScroll();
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

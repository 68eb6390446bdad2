/*
 * Draws the tabs of a special with the selected tab's tags below them. The selection isn't stored
 * here: it is worked out from `term` on each render, so the tabs follow the state of the page
 * however the term was changed. A press only reports a term through `onTermPress`, and the line
 * under the headings glides once the new term comes back as a prop.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';

import { TabStrip } from '@/components/lists/TabStrip';
import { ZOVTabHeading } from '@/components/lists/ZOVTabHeading';
import { ZOVFilterTag } from '@/features/catalogue/products/filters/ZOVFilterTag';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStoreStyles } from '@/theme/storeColors';
import { textCapitalize } from '@/utils/texts';

import type { SpecialMenu } from '../actions';

export interface SpecialTabsStyles {
  readonly tabTitle?: StyleProp<TextStyle>;
  readonly selectedTab?: StyleProp<TextStyle>;
  readonly tabLine?: StyleProp<ViewStyle>;
  readonly tag?: StyleProp<ViewStyle>;
  readonly activeTag?: StyleProp<ViewStyle>;
  readonly tagText?: StyleProp<TextStyle>;
}

interface Props {
  readonly menus: readonly SpecialMenu[];
  /** The term whose products are shown. */
  readonly term: string | null;
  /** `category` is the tab's first tag, by which analytics identifies the tab. */
  readonly onTermPress: (term: string, category?: string) => void;
  readonly styleProps?: SpecialTabsStyles | undefined;
}

const GLIDE_MS = 250;

/** Returns the index of the tab that has the term as a tag or as its own term; 0 if there is none. */
function tabOf(menus: readonly SpecialMenu[], term: string | null) {
  // Tags are searched before the tabs' own terms. If the first tab has the term as its own and the
  // second has it as a tag, the second is selected.
  const byTag = menus.findIndex(({ submenus }) => submenus.some((tag) => tag.term === term));
  // `findIndex` gives -1 if nothing matches, which `Math.max` turns into the first tab. A null
  // term usually ends up there too.
  return Math.max(0, byTag >= 0 ? byTag : menus.findIndex((menu) => menu.term === term));
}

/** Tabs of a special, with the tags of the selected one. */
export function SpecialTabs({ menus, term, onTermPress, styleProps = {} }: Props) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const selected = tabOf(menus, term);
  // Created once, at the selected tab's position, so the line doesn't glide in from the first tab
  // on opening. With the third tab selected and a width of 400 it starts at 800.
  const [scrolled] = useState(() => new Animated.Value(selected * width));
  useEffect(() => {
    // Also runs when the width changes, for instance on rotation, since the position is counted in
    // window widths. Reduced motion gives a duration of 0, which moves the line at once.
    const animation = Animated.timing(scrolled, {
      toValue: selected * width,
      duration: prefersReducedMotion() ? 0 : GLIDE_MS,
      useNativeDriver: Platform.OS !== 'web',
    });
    animation.start();
    // Stops a glide still under way before the next one starts, and on unmount.
    return () => animation.stop();
  }, [scrolled, selected, width]);

  // Opens the tab's own term, or its first tag if it has none; a tab with neither does nothing.
  // `firstTag` is undefined for a tab without tags, and the screen then uses the term as the
  // category.
  const press = (index: number) => {
    const menu = menus[index];
    const firstTag = menu?.submenus[0]?.term;
    const next = menu?.term ?? firstTag;
    if (next) onTermPress(next, firstTag);
  };
  // Without any menus the index is still 0, so the lookup must allow for a missing tab.
  const tags = menus[selected]?.submenus ?? [];
  return (
    <View style={styles.tabs}>
      <TabStrip
        headings={menus.map(({ label }) => (
          <ZOVTabHeading
            key={label}
            v4
            semiBold
            title={textCapitalize(label)}
            style={[styles.title, styleProps.tabTitle]}
            selectedTabStyle={[styles.selected, styleProps.selectedTab]}
          />
        ))}
        selected={selected}
        scrolled={scrolled}
        pageWidth={width}
        windowWidth={width}
        centralized={false}
        onPress={press}
        onTabsMounted={undefined}
        headingIndicatorStyle={[styles.line, styleProps.tabLine]}
      />
      {tags.length > 0 && (
        <ZOVFilterTag
          filters={tags}
          selectedSubCategory={term}
          onPressFilter={(tag) => onTermPress(tag.term)}
          containerStyle={styles.tags}
          filterStyle={styleProps.tag}
          activeFilterStyle={styleProps.activeTag}
          textStyle={styleProps.tagText}
        />
      )}
    </View>
  );
}

const useStyles = createStoreStyles({
  tabs: { marginBottom: 8 },
  title: { fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  selected: { color: '$ecommercePrimaryColor' },
  line: { height: 2, backgroundColor: '$ecommercePrimaryColor' },
  tags: { paddingHorizontal: 16, paddingVertical: 8 },
});

/*
 * Shows sections of rows in one scroll view and scrolls to a row on request. Each row records its
 * vertical position when it is laid out, and the handle looks it up. Since a change of height
 * causes a new layout report, no heights have to be known in advance.
 */
import { type ComponentType, Fragment, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';

interface SectionListHandle {
  /** Scrolls a row to the top. */
  scrollToLocation: (place: { sectionIndex: number; itemIndex: number; animated?: boolean }) => void;
}

interface Section<Item> {
  readonly title?: string;
  readonly data: readonly Item[];
}

interface ZOVSectionListProps<Item, S extends Section<Item>> extends Omit<ScrollViewProps, 'ref' | 'children'> {
  sections: readonly S[];
  renderItem: (info: { item: Item; index: number; section: S }) => ReactNode;
  renderSectionHeader?: (info: { section: S }) => ReactNode;
  SectionSeparatorComponent?: ComponentType;
  ListHeaderComponent?: ReactNode;
  /**
   * Gives the parent the handle, not the scroll view itself.
   */
  ref?: Ref<SectionListHandle>;
}

/** Short list with titled sections. Rows may have any height and change it. */
export function ZOVSectionList<Item, S extends Section<Item>>({
  sections,
  renderItem,
  renderSectionHeader,
  SectionSeparatorComponent,
  ListHeaderComponent,
  ref,
  ...others
}: ZOVSectionListProps<Item, S>) {
  const view = useRef<ScrollViewInstance>(null);
  // Keyed by section and row: "2 0" is the first row of the third section. A ref suffices, as a
  // new position needs no render.
  const tops = useRef(new Map<string, number>());
  useImperativeHandle(ref, () => ({
    scrollToLocation({ sectionIndex, itemIndex, animated = !prefersReducedMotion() }) {
      // A row that hasn't been laid out has no entry, and the call then does nothing.
      const y = tops.current.get(`${sectionIndex} ${itemIndex}`);
      if (y !== undefined) view.current?.scrollTo({ y, animated });
    },
  }));
  return (
    <ScrollView {...others} ref={view}>
      {ListHeaderComponent}
      {sections.map((section, sectionIndex) => (
        <Fragment key={`${sectionIndex} ${section.title}`}>
          {sectionIndex > 0 && SectionSeparatorComponent && <SectionSeparatorComponent />}
          {renderSectionHeader?.({ section })}
          {section.data.map((item, index) => {
            // `layout.y` counts from the parent view, so rows must stay direct children of the
            // scroll content. A `View` around each section would make positions start again at its
            // top; the `Fragment` adds none.
            const place = `${sectionIndex} ${index}`;
            return (
              <View key={place} onLayout={({ nativeEvent }) => tops.current.set(place, nativeEvent.layout.y)}>
                {renderItem({ item, index, section })}
              </View>
            );
          })}
        </Fragment>
      ))}
    </ScrollView>
  );
}

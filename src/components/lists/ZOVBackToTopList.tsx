/*
 * Renders one of three kinds of list, chosen by `listType`, and lays a button over it that leads
 * back to the top. The scroll listeners come from `useBackToTop`, which also decides when the
 * button shows. When scrolling ends, the caller's handler runs first, then the rows are sorted in
 * the DOM and the place is noted for restoring it later.
 */
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { type ComponentRef, type ReactNode, useRef } from 'react';
import {
  type ScrollView,
  type ScrollViewProps,
  SectionList,
  type SectionListProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

import { ZOVBackToTopListType } from '@/core/enums/ZOVBackToTopListType';
import { focusTop } from '@/platform/focus/keepFocus';
import { prefersReducedMotion } from '@/platform/modal/Motion';

import { ZOVScrollView, type ZOVScrollViewProps } from '../layout/ZOVScrollView';
import { BackToTopButton } from './BackToTopButton';
import { sortRowsInDom } from './sortRowsInDom';
import { useBackToTop } from './useBackToTop';
import { useScrollRestoration } from './useScrollRestoration';

interface OwnProps {
  onScroll?: ScrollViewProps['onScroll'];
  /**
   * Called without an event, unlike `onScroll`.
   */
  onMomentumScrollEnd?: (() => void) | undefined;
  styleProps?: { readonly goTopButton?: StyleProp<ViewStyle> } | undefined;
}
/**
 * Replaces the list's own scroll handlers with those of `OwnProps` and leaves out `ref`, which the
 * component needs for itself.
 */
type Of<Props, Type> = Omit<Props, keyof OwnProps | 'ref'> & OwnProps & Type;

/**
 * A "FlatList" recycles its rows: a component inside keeps its state when the row shows another item, unless its `key`
 * comes from the item.
 */
export type ZOVBackToTopListProps<T, S = unknown> =
  | Of<FlashListProps<T>, { listType: typeof ZOVBackToTopListType.FLAT_LIST }>
  | Of<SectionListProps<T, S>, { listType: typeof ZOVBackToTopListType.SECTION_LIST }>
  | Of<ZOVScrollViewProps, { listType?: undefined; children?: ReactNode }>;

/** List with a button back to the top, shown when the customer scrolls up far from the start. */
export function ZOVBackToTopList<T, S = unknown>(props: ZOVBackToTopListProps<T, S>) {
  // Only the ref of the rendered list is filled. The others stay null, so `goTop` can address all
  // three and reach just the right one.
  const flat = useRef<FlashListRef<T>>(null);
  const sections = useRef<SectionList<T, S>>(null);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const place = useScrollRestoration(flat);
  const { isShown, listeners } = useBackToTop(props.onScroll, () => {
    props.onMomentumScrollEnd?.();
    // Without a "FlatList" there is no node to pass, only `undefined`.
    sortRowsInDom(flat.current?.getScrollableNode());
    place.note();
  });

  const goTop = () => {
    const animated = !prefersReducedMotion();
    flat.current?.scrollToOffset({ offset: 0, animated });
    // A section list scrolls to a row instead of an offset; `viewOffset` makes it stop up to 100
    // above the first one, so that what precedes it shows.
    sections.current?.scrollToLocation({ sectionIndex: 0, itemIndex: 0, viewOffset: 100, animated });
    scroller.current?.scrollTo({ x: 0, y: 0, animated });
    focusTop();
  };

  // The listeners are spread after the props and so win over handlers of the same name. That is
  // why the caller's handlers are passed to `useBackToTop` above.
  return (
    <View onLayout={place.onLayout} style={styles.fill}>
      {props.listType === ZOVBackToTopListType.FLAT_LIST ? (
        <FlashList {...props} {...listeners} ref={flat} />
      ) : props.listType === ZOVBackToTopListType.SECTION_LIST ? (
        <SectionList {...props} {...listeners} ref={sections} />
      ) : (
        <ZOVScrollView {...props} {...listeners} ref={scroller} />
      )}
      <BackToTopButton isShown={isShown} onPress={goTop} style={props.styleProps?.goTopButton} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

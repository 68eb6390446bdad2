import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { focusTop } from '@/platform/focus/keepFocus';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { useUserScroll } from '@/platform/scroll/useUserScroll';

import {
  CATEGORY_PADDING,
  type CategoryRow,
  FILTER_HEIGHT,
  getCategoryOffset,
  rowAt,
  TAB_VISIBLE_HEIGHT,
  tabFor,
  TABS_HEIGHT,
} from './categoryLayout';
import type { useOfferRows } from './useOfferRows';

type Rows = Pick<ReturnType<typeof useOfferRows>, 'rows' | 'groups' | 'tabs' | 'hasMore'>;

/** Above this scroll offset the filters are always visible. */
const FILTERS_OFFSET = 200;

/** Keeps the selected tab and the scroll position in sync. */
export function useCategoryTabs(
  { rows, groups, tabs, hasMore }: Rows,
  onHeaderCollapse: (isCollapsed: boolean) => void,
  areFiltersKept: boolean,
  hasFilters: boolean,
) {
  const list = useRef<FlatList<CategoryRow>>(null);
  const [selectedTab, setSelectedTab] = useState(0);
  const [isBelowHeader, setBelowHeader] = useState(false);
  const [areFiltersShown, setFiltersShown] = useState(true);
  const [hasMoved, setHasMoved] = useState(false);
  // true from a press on a tab until the customer scrolls.
  const isProgrammaticScroll = useRef(false);
  const place = useRef({ offset: 0, isAtEnd: false });

  // Tabs make sense from two rows on.
  const areTabsShown = isBelowHeader && rows.length > 1;
  useEffect(() => {
    onHeaderCollapse(areTabsShown);
    return () => onHeaderCollapse(false);
  }, [areTabsShown, onHeaderCollapse]);

  /** Selects a tab. The filters hide on the way down and return on the way up. Returns whether they are visible. */
  const select = (index: number, offset: number) => {
    const isTurning = index === selectedTab ? areFiltersShown : index < selectedTab;
    const areShown = index === 0 || offset < FILTERS_OFFSET || isTurning;
    setSelectedTab(index);
    setFiltersShown(areShown);
    return areShown;
  };

  const userScroll = useUserScroll(({ nativeEvent }, isByHand) => {
    if (isProgrammaticScroll.current && !isByHand) return;
    isProgrammaticScroll.current = false;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    setBelowHeader(contentOffset.y >= TAB_VISIBLE_HEIGHT);
    if (rows.length < 2) return;
    const isAtEnd = !hasMore && layoutMeasurement.height + contentOffset.y >= contentSize.height - CATEGORY_PADDING;
    place.current = { offset: contentOffset.y, isAtEnd };
    const row = rowAt(contentOffset.y, tabs, isAtEnd);
    select(row === undefined ? selectedTab : tabFor(row, tabs), contentOffset.y);
  });
  if (userScroll.isHeld && !hasMoved) setHasMoved(true);

  // Rows that load, open or close move the others, and a closed group loses its tab.
  const followRows = useEffectEvent(() => {
    if (rows.length < 2) return;
    const { offset, isAtEnd } = place.current;
    const row = isProgrammaticScroll.current || isAtEnd ? undefined : rowAt(offset, tabs, false);
    setSelectedTab(tabFor(row ?? Math.min(selectedTab, tabs.length - 1), tabs));
  });
  useEffect(() => followRows(), [tabs]);

  const scrollTo = (offset: number, animated = true) => {
    isProgrammaticScroll.current = true;
    userScroll.announceProgrammaticScroll();
    list.current?.scrollToOffset({ offset, animated: animated && !prefersReducedMotion() });
  };
  const reset = (animated: boolean) => {
    setBelowHeader(false);
    select(0, 0);
    scrollTo(0, animated);
  };
  return {
    list,
    scrollProps: userScroll.props,
    selectedTab,
    areTabsShown,
    areFiltersShown: areFiltersShown || rows.length < 2,
    hasMoved,
    resetMoves: () => setHasMoved(false),
    showRow(index: number) {
      setBelowHeader(true);
      // Allows loading below the selected row, which may be the last one.
      setHasMoved(true);
      // Places the title directly below the tabs, or below the filters if they are visible.
      const offset = getCategoryOffset(groups, index, rows) - TABS_HEIGHT;
      const areFiltersInSight = select(index, offset) || areFiltersKept;
      scrollTo(hasFilters && areFiltersInSight ? offset - FILTER_HEIGHT : offset);
    },
    goToTop() {
      reset(true);
      focusTop();
    },
    /** Returns to the top without an animation, for a new set of rows. */
    restart: () => reset(false),
  };
}

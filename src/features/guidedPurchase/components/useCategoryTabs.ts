/*
 * Ties the position of a list to the chosen tab, in both directions. Scroll events pick the tab
 * and show or hide the strip; a press on a tab sets both at once and then scrolls the list. The
 * ref movesAlone parts the two directions, so that rows passed during such a scroll don't change
 * the choice.
 */
import { useRef, useState } from 'react';
import type { FlatList } from 'react-native';

import { useHandScroll } from '@/components/lists/useHandScroll';
import { prefersReducedMotion } from '@/platform/modal/Motion';

import {
  CATEGORY_PADDING,
  type CategoryRow,
  getCategoryOffset,
  rowAt,
  TAB_VISIBLE_HEIGHT,
  tabFor,
  TABS_HEIGHT,
} from '../categoryLayout';
import type { useOfferRows } from './useOfferRows';

type Rows = Pick<ReturnType<typeof useOfferRows>, 'rows' | 'groups' | 'tabs' | 'hasMore'>;

/** Keeps the tabs in step with the list, and the list with the tabs. */
export function useCategoryTabs(
  { rows, groups, tabs, hasMore }: Rows,
  onHeaderCollapse: (isCollapsed: boolean) => void,
) {
  const list = useRef<FlatList<CategoryRow>>(null);
  const [selectedTab, setSelectedTab] = useState(0);
  const [areTabsShown, setTabsShown] = useState(false);
  const [hasMoved, setHasMoved] = useState(false);
  // From a press on a tab until the customer moves the list again.
  const movesAlone = useRef(false);

  const showTabs = (areShown: boolean) => {
    setTabsShown(areShown);
    onHeaderCollapse(areShown);
  };
  const hand = useHandScroll(({ nativeEvent }, isByHand) => {
    // A scroll started here is ignored until a hand takes over. With fewer than two rows there is
    // nothing to choose between.
    if (rows.length < 2 || (movesAlone.current && !isByHand)) return;
    movesAlone.current = false;
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const isBelowHeader = contentOffset.y >= TAB_VISIBLE_HEIGHT;
    // Compared first, so that onHeaderCollapse hears of changes and not of every scroll event.
    if (isBelowHeader !== areTabsShown) showTabs(isBelowHeader);
    // While more rows can still load, the bottom of the content is not the end of the list.
    const isAtEnd = !hasMore && layoutMeasurement.height + contentOffset.y >= contentSize.height - CATEGORY_PADDING;
    const row = rowAt(contentOffset.y, tabs, isAtEnd);
    if (row !== undefined) setSelectedTab(tabFor(row, tabs));
  });
  // Set while rendering; the check of hasMoved keeps this from looping.
  if (hand.isHeld && !hasMoved) setHasMoved(true);

  const scrollTo = (offset: number) => {
    // Must stand before the scroll, whose first events would otherwise choose a tab.
    movesAlone.current = true;
    hand.announceOwnScroll();
    list.current?.scrollToOffset({ offset, animated: !prefersReducedMotion() });
  };
  return {
    list,
    scrollProps: hand.props,
    selectedTab,
    areTabsShown: areTabsShown && rows.length > 1,
    hasMoved,
    forgetMoves: () => setHasMoved(false),
    showRow(index: number) {
      showTabs(true);
      setSelectedTab(index);
      // Its title stands right below the tabs.
      scrollTo(getCategoryOffset(groups, index, rows) - TABS_HEIGHT);
    },
    goToTop() {
      showTabs(false);
      setSelectedTab(0);
      scrollTo(0);
    },
  };
}

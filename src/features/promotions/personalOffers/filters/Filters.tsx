/*
 * Draws the bar from the `FILTERS` table and slides it away when the parent asks for it. An entry
 * becomes a plain button or a button with a list, and both pass a choice to the same `choose`,
 * which dispatches it. The selection is kept in the store and not here, so a button changes its
 * look once the new state arrives through the selectors.
 */
import { memo, useEffect, useRef, useState } from 'react';
import { Animated, Platform, ScrollView, View } from 'react-native';

import { titleLabel } from '@/components/text/titleLabel';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { ZOVGuidedPurchaseFilterTypeEnum } from '@/core/enums/ZOVGuidedPurchaseFilterTypeEnum';
import type { ZOVGuidedPurchaseFilterValuesEnum } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { isUsingKeyboard } from '@/platform/focus/keepFocus';
import { prefersReducedMotion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';

import { FILTER_HEIGHT } from '../categories/categoryLayout';
import type { OffersSummary } from '../categoryPromotions';
import { FILTERS, isFilterSelected, isHidden, labelOf, ON_SELECT_ACTIONS, spokenLabelOf } from './filterTable';
import { GuidedFilterButton } from './GuidedFilterButton';
import { MultipleOptionFilter } from './MultipleOptionFilter';

export interface FiltersProps {
  /** false slides the bar away under the header. */
  filterVisible: boolean;
  /** Called when the customer selects a filter, but not for a sort order. */
  onSelectFilter: () => void;
  /** Numbers of offers for the labels; null while unknown. */
  summaryInfo: OffersSummary | null;
}

/** Bar with filters and the sort order of the offers. */
export const Filters = memo(function Filters({ filterVisible, onSelectFilter, summaryInfo }: FiltersProps) {
  const dispatch = useAppDispatch();
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  const selectedFilter = useAppSelector((state) => state.guidedPurchase.selectedFilter);
  const selectedSort = useAppSelector((state) => state.guidedPurchase.selectedSort);
  const chosen = { selectedFilter, selectedSort };
  // A ref, since the offset is needed just when a list opens and scrolling shouldn't render the
  // bar again.
  const scrolled = useRef(0);

  // Set on focus only if `isUsingKeyboard` says so, so that focus from a press doesn't hold the
  // bar in place.
  const [hasKeyboardFocus, setKeyboardFocus] = useState(false);
  // A screen reader or keyboard focus overrules the parent, otherwise the customer could be on a
  // button that is out of sight.
  const isVisible = filterVisible || isReadOut || hasKeyboardFocus;
  // The initializer runs once, so all renders share one value and a slide continues from the
  // current position.
  const [shift] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // With reduced motion the duration is 0 and the bar jumps to its place.
    const slide = Animated.timing(shift, {
      toValue: isVisible ? 0 : -50,
      duration: prefersReducedMotion() ? 0 : 200,
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    // Stops a slide that is still running when the visibility changes. If the bar has got to -20
    // on its way up, the next slide starts there.
    return () => slide.stop();
  }, [shift, isVisible]);

  return (
    <Animated.View
      style={[styles.bar, { transform: [{ translateY: shift }] }]}
      onFocus={() => setKeyboardFocus(isUsingKeyboard())}
      onBlur={() => setKeyboardFocus(false)}
    >
      <View
        accessible
        accessibilityLabel={titleLabel(getText('common:filters'))}
        // Browsers ignore labels on elements without a role.
        accessibilityRole={Platform.OS === 'web' ? 'header' : undefined}
        aria-level={2}
        style={styles.heading}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // Read later by `getScrolled` to place a list under its button.
          scrolled.current = nativeEvent.contentOffset.x;
        }}
        contentContainerStyle={styles.row}
      >
        {FILTERS.filter((filter) => !isHidden(filter, summaryInfo)).map((filter) => {
          // For a plain filter the value is its own id, for a filter with a list it is the value
          // of an option. The type picks the action, so a sort order leaves the selected filter
          // alone.
          const choose = (value: ZOVGuidedPurchaseFilterValuesEnum) => {
            dispatch(ON_SELECT_ACTIONS[filter.type](value));
            if (filter.type === ZOVGuidedPurchaseFilterTypeEnum.FILTER) onSelectFilter();
          };
          // The presence of the key tells the two kinds of filter apart and narrows the type for
          // the props below.
          if ('isMultiple' in filter) {
            return (
              <MultipleOptionFilter
                key={filter.id}
                filter={filter}
                chosen={chosen}
                summaryInfo={summaryInfo}
                getScrolled={() => scrolled.current}
                onChoose={choose}
              />
            );
          }
          const isSelected = isFilterSelected(filter.id, filter.type, chosen);
          const spoken = spokenLabelOf(filter, summaryInfo);
          return (
            <GuidedFilterButton
              key={filter.id}
              text={labelOf(filter, summaryInfo)}
              isActive={isSelected}
              onPress={() => choose(filter.id)}
              accessibilityLabel={
                isSelected
                  ? `${getText('offer-filters:accessibility:selected')} ${spoken}. ${getText('offer-filters:accessibility:chosen')}`
                  : `${getText('offer-filters:accessibility:select')} ${spoken}. `
              }
            />
          );
        })}
      </ScrollView>
    </Animated.View>
  );
});

/**
 * The heading lies outside the layout and is 1 high, so it is there for screen readers without
 * moving the buttons.
 */
const styles = createStyles({
  bar: {
    height: FILTER_HEIGHT,
    borderBottomWidth: 0.5,
    borderBottomColor: '$iron',
    backgroundColor: '$softGrayWithOpacity',
  },
  heading: { position: 'absolute', top: 0, width: '100%', height: 1 },
  // Aligns the first button with the screen's margin.
  row: { alignItems: 'center', paddingHorizontal: 12 },
});

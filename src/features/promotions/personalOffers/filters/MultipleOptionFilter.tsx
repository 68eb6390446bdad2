/*
 * Draws a button of the bar together with the modal list that it opens. Opening stores the bar's
 * scroll offset, which marks the list as open and also helps to place it near the button. A pick
 * goes out through `onChoose` and comes back in `chosen`, from which the highlight, the labels and
 * the check mark follow. While a screen reader is active, the list stays open after a pick and has
 * its own close button.
 */
import { useRef, useState } from 'react';
import { type HostInstance, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { TOP_BAR_HEIGHT } from '@/components/screen/ScreenParams';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { AccessibilityInfoService } from '@/core/accessibility/AccessibilityInfoService';
import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { ZOVGuidedPurchaseFilterValuesEnum as Choice } from '@/core/enums/ZOVGuidedPurchaseFilterValuesEnum';
import { getText } from '@/core/getText';
import { useAppSelector } from '@/core/state';
import { withTheme } from '@/theme/withTheme';

import { TAB_VISIBLE_HEIGHT } from '../categories/categoryLayout';
import type { OffersSummary } from '../categoryPromotions';
import {
  FILTER_MODAL_WIDTH,
  FILTER_SCREEN_PADDING,
  isFilterSelected,
  labelOf,
  type MultipleFilter,
  spokenLabelOf,
} from './filterTable';
import { GuidedFilterButton } from './GuidedFilterButton';

interface Props {
  filter: MultipleFilter;
  chosen: Parameters<typeof isFilterSelected>[2];
  summaryInfo: OffersSummary | null;
  /** Returns the bar's scroll offset. */
  getScrolled: () => number;
  onChoose: (value: Choice) => void;
}

/**
 * Can use `SPOKEN` before its declaration, since the body runs only when a component is drawn.
 */
const say = (key: 'select' | 'selected' | 'chosen' | 'open' | 'closed') => getText(SPOKEN[key]);
const SPOKEN = {
  select: 'offer-filters:accessibility:select',
  selected: 'offer-filters:accessibility:selected',
  chosen: 'offer-filters:accessibility:chosen',
  open: 'offer-filters:accessibility:open',
  closed: 'offer-filters:accessibility:closed',
} as const;

/** Button that opens a list of options. */
export function MultipleOptionFilter({ filter, chosen, summaryInfo, getScrolled, onChoose }: Props) {
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const isReadOut = useAppSelector(selectIsScreenReaderActive);
  // Lets the close button in the list give the focus back to this button.
  const button = useRef<HostInstance>(null);
  // Measured within the scrolled row, so it doesn't change when the bar scrolls.
  const [rightEdge, setRightEdge] = useState(0);
  // The bar's scroll offset when the list was opened; undefined while it is closed.
  const [openAt, setOpenAt] = useState<number>();
  // Compared with undefined because 0 is a valid offset, that of a bar that isn't scrolled.
  const isOpen = openAt !== undefined;

  const isChosen = ({ value }: { readonly value: Choice }) => isFilterSelected(value, filter.type, chosen);
  // Undefined when the store holds a value from another filter; the button is then drawn as
  // inactive.
  const option = filter.options.find(isChosen);
  const isOrder = filter.id === Choice.ORDER_BY;
  // `MY_DISCOUNT` has no chevron while its list is closed.
  const hasIcon = isOpen || filter.id !== Choice.MY_DISCOUNT;
  // The sort button names the current order, such as "Classificar por: Menores preços". The two
  // texts are joined as they are, so the space has to come from the label.
  const text = isOrder ? getText(filter.label) + getText(option?.label) : labelOf(filter, summaryInfo);

  const open = () => {
    // Opening already selects the default, which also reaches the parent's callback. An option
    // that was picked earlier is kept, and a filter without a default, such as the sort order,
    // changes nothing here.
    if (filter.defaultOption && !option) onChoose(filter.defaultOption);
    setOpenAt(getScrolled());
  };
  const close = () => setOpenAt(undefined);
  const choose = (value: Choice) => {
    // The list stays open so that the customer can hear the new state. The timeout delays the
    // announcement until after `onChoose` below has run.
    if (isReadOut) setTimeout(() => AccessibilityInfoService.announceForAccessibility(SPOKEN.chosen));
    else close();
    onChoose(value);
  };

  // Distance from the button's right edge to that of the window. With a window of 400, an edge at
  // 500 and an offset of 200, the button ends at 300 on the screen and the gap is 100. The list
  // then gets `right` 100 - 25 = 75. A gap of 0 gives the minimum of 16, and a gap of 350 is first
  // cut to 400 - 200 = 200, which gives 175 and keeps the list's left edge on the screen.
  const gap = Math.max(window.width - rightEdge + (openAt ?? 0), 0);
  // Aligns the list with the right edge of the button, within the screen.
  const right = Math.max(Math.min(gap, window.width - FILTER_MODAL_WIDTH) - FILTER_SCREEN_PADDING, 16);
  // The middle entry is undefined without a selected option and is filtered out before the parts
  // are joined.
  const spoken = [
    spokenLabelOf(filter, summaryInfo),
    option && `${say('selected')} ${spokenLabelOf(option, summaryInfo)}`,
    say('closed'),
  ];
  return (
    <>
      <GuidedFilterButton
        getRef={button}
        text={text}
        isActive={!!option}
        icon={hasIcon ? (isOpen ? 'chevron-up' : 'chevron-down') : undefined}
        onPress={open}
        onLayout={({ nativeEvent: { layout } }) => setRightEdge(layout.x + layout.width)}
        accessibilityLabel={`${spoken.filter(Boolean).join('. ')}.`}
      />
      <ZOVModal
        isVisible={isOpen}
        backOpacity={0}
        animationIn="fadeIn"
        animationInTiming={0.1}
        onBackdropPress={close}
        accessibilityLabel={getText(filter.label)}
        style={styles.layer}
      >
        <View style={[styles.panel, { top: insets.top + TOP_BAR_HEIGHT + TAB_VISIBLE_HEIGHT - 4, right }]}>
          {filter.options.map((one) => (
            <ZOVTouchable
              key={one.value}
              onPress={() => choose(one.value)}
              accessibilityLabel={`${say('select')} ${spokenLabelOf(one, summaryInfo)}${isChosen(one) ? `. ${say('chosen')}` : ''}`}
              style={styles.option}
            >
              <ZOVText
                v4
                semiBold={isChosen(one)}
                accessible={false}
                textKey={labelOf(one, summaryInfo)}
                style={styles.text}
              />
              {isChosen(one) && <ZOVIcon name="check" size={16} style={styles.check} />}
            </ZOVTouchable>
          ))}
          {isReadOut && (
            <ZOVTouchable
              onPress={() => {
                // The list is closed before the focus moves, because the button lies behind the
                // modal.
                close();
                void setInitialFocusAccessibility(button);
              }}
              accessibilityLabel={`${getText(filter.closeAccessibilityLabel)}. ${say('open')}`}
              style={styles.close}
            />
          )}
        </View>
      </ZOVModal>
    </>
  );
}

/**
 * Only the colour of the check mark differs between the themes. The close button is 1 high because
 * it is meant for screen readers, not for the eye.
 */
const styles = withTheme(
  {
    layer: { margin: 0 },
    panel: {
      position: 'absolute',
      width: FILTER_MODAL_WIDTH,
      paddingVertical: 4,
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$secondaryBackgroundColor',
      boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
    },
    option: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
    text: { flex: 1, fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
    close: { height: 1, minWidth: FILTER_MODAL_WIDTH },
  },
  { ru: { check: { color: '$primaryColorV2Colors' } }, ke: { check: { color: '$primaryColor' } } },
);

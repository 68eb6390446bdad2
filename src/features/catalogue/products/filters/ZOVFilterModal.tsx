/*
 * Shows sort cards and collapsible filter groups in a modal and reports each press through
 * callbacks. It keeps two things itself: the index of the chosen sort card and which groups are
 * open. Selected options are not among them: a press on a checkbox goes from `FilterGroup` through
 * `toggle` to `onItemPress`, and the tick changes only when the caller passes new `filters`. The
 * state belongs to this component and not to the content of the modal, so it outlasts a period
 * with `visible` false as long as the component stays mounted.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVSafeAreaView } from '@/components/layout/ZOVSafeAreaView';
import { ZOVAccordion } from '@/components/lists/ZOVAccordion';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { FilterOption, FilterSection } from '@/core/models/FilterSection';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import { createStoreStyles } from '@/theme/storeColors';

import { FilterGroup, type TickStyles } from './FilterGroup';

/**
 * The tick styles are handed on to every `FilterGroup`; the styles added here are for the screen
 * and for the chosen sort card.
 */
interface FilterModalStyles extends TickStyles {
  /**
   * A plain object and not a style array, because it is spread into the style of the safe area.
   */
  readonly containerParent?: ViewStyle;
  readonly filterCardContainerSelected?: StyleProp<ViewStyle>;
  readonly filterCardTextSelected?: StyleProp<TextStyle>;
}

interface Props<Option extends FilterOption> {
  readonly visible: boolean;
  readonly filters?: readonly FilterSection<Option>[];
  /** Sort orders, shown as cards at the top. */
  readonly filterTypes?: readonly { readonly title: string }[];
  /**
   * Whether the sort cards are shown. The bar with the close and clear buttons stays in either
   * case.
   */
  readonly showTopSection?: boolean;
  /**
   * When true, leaves out the accordion with the filter groups. The sort cards depend on
   * `showTopSection` alone.
   */
  readonly hideFilterTypeSection?: boolean;
  /** Sort order selected at first and after clearing; -1 for none. */
  readonly defaultCheckedFilterIndex?: number;
  /** Ignored: any number of options can be selected. */
  readonly allowMultipleSelection?: boolean;
  readonly onClosePress?: () => void;
  /**
   * Called first when clearing, before the sort order is reset and `onApplyPress` runs.
   * Deselecting the options is the caller's part, since they are held there.
   */
  readonly onCleanPress?: () => void;
  /** Called when the selection should be applied. */
  readonly onApplyPress: () => void;
  /** Receives the option with its new `isSelected`. */
  readonly onItemPress?: (option: Option) => void;
  /**
   * Receives the index of the pressed card, or -1 when the press deselects the chosen card.
   * Clearing calls it too, with the default index.
   */
  readonly onFilterTypePress?: (index: number) => void;
  readonly styleProps?: FilterModalStyles;
}

/**
 * Matches no index of `filterTypes`, so no card is shown as chosen.
 */
const NONE = -1;

/**
 * Full-screen modal to sort and filter a list. Each selection applies immediately; the caller holds the selected
 * options.
 */
export function ZOVFilterModal<Option extends FilterOption>({
  visible,
  filters = [],
  filterTypes = [],
  showTopSection = true,
  hideFilterTypeSection = false,
  defaultCheckedFilterIndex = 0,
  onClosePress,
  onCleanPress,
  onApplyPress,
  onItemPress,
  onFilterTypePress,
  styleProps = {},
}: Props<Option>) {
  const styles = useStyles();
  const hasLargeText = useHasLargeText();
  // The default is read as initial state on the first render only. If the prop changes later, the
  // chosen card stays as it is until the filters are cleared.
  const [chosen, setChosen] = useState(defaultCheckedFilterIndex);
  /** Open state by section index, without entries for sections that were never opened. */
  const [opened, setOpened] = useState<Readonly<Record<number, boolean>>>({});
  // Updates the card at once and tells the caller the index. It does not call `onApplyPress`, so a
  // caller that wants to sort on the press itself has to do so in `onFilterTypePress`.
  const choose = (index: number) => {
    setChosen(index);
    onFilterTypePress?.(index);
  };
  // The order matters: the caller first drops its options and receives the default sort order, and
  // only then is asked to apply, so that it applies the cleared state. Open groups stay open.
  const clean = () => {
    onCleanPress?.();
    choose(defaultCheckedFilterIndex);
    onApplyPress();
  };
  // Passes on a copy with `isSelected` flipped and leaves the caller's object unchanged.
  // `onItemPress` has to come before `onApplyPress`, or the caller would apply a selection without
  // this option. A missing `isSelected` counts as not selected and becomes true.
  const toggle = (option: Option) => {
    onItemPress?.({ ...option, isSelected: !option.isSelected });
    onApplyPress();
  };

  return (
    <ZOVModal
      isVisible={visible}
      animationIn="slideInUp"
      onRequestClose={onClosePress}
      accessibilityLabel={getText('zovstoreheadersubtitle:filter')}
      style={styles.window}
    >
      <ZOVSafeAreaView forceInset={{ bottom: 'always' }} style={{ ...styles.screen, ...styleProps.containerParent }}>
        <View style={styles.bar}>
          <ZOVTouchable onPress={onClosePress} accessibilityLabel="accessibility:close-button" style={styles.close}>
            <ZOVIcon name="close" size={20} style={styles.white} />
          </ZOVTouchable>
          <ZOVTouchable onPress={clean} accessibilityLabel="modalfilter:cleanfilter:text" style={styles.clean}>
            <ZOVText v4 bold accessible={false} textKey="modalfilter:cleanfilter:text" style={styles.cleanText} />
          </ZOVTouchable>
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          {showTopSection && (
            <View style={styles.types}>
              {filterTypes.map(({ title }, index) => {
                // Pressing the chosen card again sends `NONE`. With card 1 chosen, a press on card
                // 1 leads to -1 and a press on card 0 leads to 0, so two cards are never chosen
                // together.
                const isChosen = index === chosen;
                return (
                  <ZOVTouchable
                    key={title}
                    onPress={() => choose(isChosen ? NONE : index)}
                    accessibilityLabel={title}
                    accessibilityState={{ selected: isChosen }}
                    style={[
                      styles.type,
                      hasLargeText && styles.whole,
                      isChosen && [styles.chosen, styleProps.filterCardContainerSelected],
                    ]}
                  >
                    <ZOVText
                      v4
                      center
                      bold={isChosen}
                      semiBold={!isChosen}
                      accessible={false}
                      textKey={title}
                      style={[styles.typeText, isChosen && [styles.chosenText, styleProps.filterCardTextSelected]]}
                    />
                  </ZOVTouchable>
                );
              })}
            </View>
          )}
          {!hideFilterTypeSection && (
            <ZOVAccordion>
              {filters.map((section, index) => (
                <FilterGroup
                  key={`${index} ${section.title}`}
                  section={section}
                  isOpen={opened[index]}
                  onHeaderPress={() => setOpened({ ...opened, [index]: !opened[index] })}
                  onToggle={toggle}
                  styleProps={styleProps}
                />
              ))}
            </ZOVAccordion>
          )}
        </ScrollView>
      </ZOVSafeAreaView>
    </ZOVModal>
  );
}

/**
 * Two cards of 48.3% fill 96.6% of a row, and `space-between` turns the other 3.4% into the gap
 * between them. With large text `whole` replaces that width, which puts each card on its own row.
 */
const useStyles = createStoreStyles({
  window: { margin: 0, justifyContent: 'flex-start' },
  screen: { backgroundColor: '$ecommercePrimaryColor' },
  bar: { height: 55, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  close: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  white: { color: '$tertiaryFontColor' },
  clean: { height: 55, justifyContent: 'center', paddingHorizontal: 16 },
  cleanText: { fontSize: 14, lineHeight: 20, color: '$tertiaryFontColor' },
  content: { paddingHorizontal: PAGE_MARGIN, paddingTop: 8, paddingBottom: 24 },
  types: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12, marginBottom: 16 },
  type: {
    width: '48.3%',
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: '$defaultBorderRadiusV2Borders',
    borderColor: '$tertiaryFontColor',
  },
  whole: { width: '100%' },
  chosen: { backgroundColor: '$tertiaryFontColor' },
  typeText: { fontSize: 14, lineHeight: 20, color: '$tertiaryFontColor' },
  chosenText: { color: '$primaryColor' },
});

/*
 * Renders one collapsible section of a filter: a header with a turning chevron, above a checkbox
 * for each enabled option. It keeps no state of its own: `isOpen` and each option's `isSelected`
 * come in as props, and presses go out through `onHeaderPress` and `onToggle`. `isOpen` has three
 * cases: undefined builds no checkboxes, true shows them, and false collapses the body but still
 * passes the checkboxes to it.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { ZOVCheckBox } from '@/components/forms/ZOVCheckBox';
import { TurningChevron } from '@/components/lists/TurningChevron';
import { ZOVAccordionItem } from '@/components/lists/ZOVAccordionItem';
import { ZOVAccordionItemBody } from '@/components/lists/ZOVAccordionItemBody';
import { ZOVAccordionItemHeader } from '@/components/lists/ZOVAccordionItemHeader';
import type { IconStyle } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { FilterOption, FilterSection } from '@/core/models/FilterSection';
import { styleText } from '@/theme/createStyles';
import { createStoreStyles } from '@/theme/storeColors';

/**
 * Extra styles for ticked options. They come last in their style arrays, so they win over the
 * built-in `ticked` and `tick` styles.
 */
export interface TickStyles {
  readonly checkedContainerFilter?: StyleProp<ViewStyle>;
  readonly checkedIconFilter?: StyleProp<IconStyle>;
}

interface Props<Option extends FilterOption> {
  readonly section: FilterSection<Option>;
  /** Undefined until the group is opened for the first time. */
  readonly isOpen: boolean | undefined;
  readonly onHeaderPress: () => void;
  /**
   * Receives the option as it was rendered, still with its old `isSelected`; working out the new
   * state is up to the caller.
   */
  readonly onToggle: (option: Option) => void;
  readonly styleProps: TickStyles;
}

/** Corrects the currency symbol, which some back-ends write in lower case. */
const textOf = ({ title, number }: FilterOption) => `${getText(title)} (${number ?? 0})`.replaceAll('r$', 'R$');

/** One group of a filter. Controlled: the caller holds the selected options. */
export const FilterGroup = <Option extends FilterOption>({
  section,
  isOpen,
  onHeaderPress,
  onToggle,
  styleProps,
}: Props<Option>) => {
  const styles = useStyles();
  return (
    <ZOVAccordionItem style={styles.group}>
      <ZOVAccordionItemHeader onPress={onHeaderPress} accessibilityLabel={section.title} style={styles.header}>
        <ZOVText v4 semiBold accessible={false} textKey={section.title} style={styles.title} />
        <TurningChevron
          name="chevron-right"
          size={24}
          color={styleText('$tertiaryFontColor')}
          degrees={90}
          isTurned={!!isOpen}
        />
      </ZOVAccordionItemHeader>
      <ZOVAccordionItemBody collapsed={!isOpen} style={styles.options}>
        {/* Options render from the first opening on, since there can be hundreds of brands. */}
        {isOpen !== undefined &&
          section.navItemList?.map((option, at) => {
            // Skipping here, rather than filtering the list first, keeps `at` the position in the
            // full list, so the keys of the other options stay the same when one is enabled or
            // disabled. The position in the key also lets two options share a title.
            if (!option.enable) return null;
            const toggle = () => onToggle(option);
            return (
              <ZOVCheckBox
                key={`${at} ${option.title}`}
                checked={!!option.isSelected}
                onPress={toggle}
                accessibilityLabel={textOf(option)}
                checkboxStyle={styles.box}
                containerCheckedStyle={[styles.ticked, styleProps.checkedContainerFilter]}
                iconCheckedStyle={[styles.tick, styleProps.checkedIconFilter]}
              >
                <ZOVText v4 medium accessible={false} textKey={textOf(option)} style={styles.text} />
              </ZOVCheckBox>
            );
          })}
      </ZOVAccordionItemBody>
    </ZOVAccordionItem>
  );
};

/**
 * A ticked box is filled with the colour of its border, so the tick needs the contrasting
 * `$primaryColor` to be visible.
 */
const useStyles = createStoreStyles({
  group: { borderTopWidth: 1, borderColor: 'rgba(255, 255, 255, 0.32)' },
  header: { minHeight: 56, borderBottomWidth: 0 },
  title: { flex: 1, fontSize: 16, lineHeight: 24, color: '$tertiaryFontColor' },
  options: { paddingBottom: 12 },
  box: { borderColor: '$tertiaryFontColor' },
  ticked: { backgroundColor: '$tertiaryFontColor' },
  tick: { color: '$primaryColor' },
  text: { flex: 1, marginLeft: 12, fontSize: 14, lineHeight: 20, color: '$tertiaryFontColor' },
});

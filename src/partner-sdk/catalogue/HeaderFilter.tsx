/*
 * Shows the two buttons above a list and tells by text and colour whether something is selected.
 * useChoiceLabels turns the shared filters and sorting into labels, which the caller passes to
 * HeaderFilter; each Pill then derives its colour from its label alone. The presses are left to
 * the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '../design-system/icons/Icon';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { useFilter } from './FilterProvider';
import { useSort } from './SortProvider';

const { brands, greys } = OrbyThemeDefault.colorsOrby;
/**
 * These texts are both the default labels and the sign that nothing is selected. A caller passing
 * its own wording for the unselected state would get the darker, selected look.
 */
const [FILTER, SORT] = ['Filtrar', 'Ordenar'];

/** Whether the label is the default one, so that nothing is selected. */
export const hasBackgroundLight = (label: string) => label === FILTER || label === SORT;

interface HeaderFilterProps {
  /**
   * Leaving a label out has the same effect as having no selection, because the default text takes
   * its place.
   */
  readonly filter?: string;
  readonly orderBy?: string;
  readonly filterOnPress: () => void;
  readonly orderByOnPress: () => void;
}

/** Buttons for filters and sorting, labelled with the current selection. */
export const HeaderFilter = ({ filter = FILTER, orderBy = SORT, filterOnPress, orderByOnPress }: HeaderFilterProps) => (
  <View style={styles.row}>
    <Pill icon="filter" label={filter} onPress={filterOnPress} testID="btn Filtrar" />
    <Pill icon="sort" label={orderBy} onPress={orderByOnPress} testID="btn Ordenar" />
  </View>
);

/** Returns the labels for the current filters and sorting. */
export function useChoiceLabels() {
  // Reads the applied filters, not the draft being edited on the filter page, so the count changes
  // only after applying.
  const { filters } = useFilter();
  const { sortType } = useSort();
  // Three filters give "Filtrado (3)" and none gives "Filtrar". A sort order with an empty value
  // counts as the default, so its name isn't shown.
  return {
    filter: filters.length > 0 ? `Filtrado (${filters.length})` : FILTER,
    orderBy: sortType.value ? sortType.name : SORT,
  };
}

interface PillProps {
  readonly icon: IconName;
  readonly label: string;
  readonly onPress: () => void;
  readonly testID: string;
}

/**
 * The darker background is the base style and the light one is laid over it, so the order in the
 * style array matters. Screen readers get the same label, including the count.
 */
const Pill = ({ icon, label, ...others }: PillProps) => (
  <Touchable {...others} accessibilityLabel={label} style={[styles.pill, hasBackgroundLight(label) && styles.light]}>
    <Icon source={icon} size={14} color={brands.secondary} />
    <Text bold type="body2" colorName="secondary" style={styles.label}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderBottomWidth: 4,
    borderColor: greys.grey1,
  },
  pill: {
    minWidth: 91,
    minHeight: 32,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: brands.primary,
  },
  light: { backgroundColor: brands.primaryLight },
  label: { flexShrink: 1 },
});

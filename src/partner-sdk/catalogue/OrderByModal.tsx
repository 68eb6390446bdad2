/*
 * Offers the sort options in a sheet, stores the choice in the sort provider and hands it to the
 * caller. The sheet neither hides itself nor reloads the list: the caller does both in onClose.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { ModalView } from '../design-system/ModalView';
import { SelectList } from '../design-system/SelectList';
import { OrbyThemeDefault } from '../design-system/theme';
import { sortOptions, type SortType, useSort } from './SortProvider';

interface OrderByModalProps {
  readonly title?: string;
  readonly visible?: boolean;
  /** Called with the selected order, or without one when the sheet was dismissed. */
  readonly onClose: (chosen?: SortType) => void;
  readonly contentEventCategory?: string;
}

/** Bottom sheet with the sort options. */
export function OrderByModal({
  title = 'Ordenação',
  visible = false,
  onClose,
  contentEventCategory = '',
}: OrderByModalProps) {
  const { sortType, setSortType } = useSort();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  // Keyed on visible because the component stays mounted while closed: each opening counts as a
  // page view, and closing doesn't.
  useEffect(() => {
    if (visible) trackScreenView('page_view', `${contentEventCategory}/ordenacao`);
  }, [visible, contentEventCategory, trackScreenView]);

  const choose = ({ name }: { readonly name: string }) => {
    // The list is built from the same options, so the lookup finds one. Names must be unique, or
    // the first match wins.
    const chosen = sortOptions.find((option) => option.name === name)!;
    setSortType(chosen);
    // Passes the order directly, since the state just set reaches the caller only with the next
    // render.
    onClose(chosen);
    trackLogEvent('ordenacao', 'clique:opcao', name);
  };
  // Marks the current order by name, so the selection follows the provider and not a state inside
  // the sheet.
  const items = sortOptions.map(({ name }) => ({ name, selected: name === sortType.name }));
  return (
    <ModalView visible={visible} titleHeader={title} closeHeader onClose={() => onClose()}>
      <SelectList
        disableSelectAll
        multiSelect={false}
        id="name"
        name="name"
        items={items}
        onChangeText={choose}
        styleContainerEachItem={styles.row}
        accessibilityLabel={title}
        testIdOrigin="modalOrdenar"
      />
    </ModalView>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderColor: OrbyThemeDefault.colorsOrby.greys.grey2,
  },
});

/*
 * Draws the subcategories as rows on a panel that glides in from above its container. The panel
 * stays mounted when closed: it is moved out of sight, made transparent, hidden from screen
 * readers and closed to touches, so it can glide both ways. Pressing a row hands the option back
 * to the parent, which decides whether to close the panel.
 */
import { ScrollView, View } from 'react-native';

import { ZOVListItem } from '@/components/lists/ZOVListItem';
import type { FilterOption } from '@/core/models/FilterSection';
import { Glide } from '@/platform/glide/Glide';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';
import type { StyleVariable } from '@/theme/styleVariables';
import { textCapitalize } from '@/utils/texts';

/**
 * Generic so that `onPress` returns the caller's own type: the list page gets its options back
 * with their `parentId`.
 */
interface Props<Option extends FilterOption> {
  readonly isOpen: boolean;
  /**
   * Titles serve as keys, so they must differ from one another. An option without a `number` is
   * shown with (0).
   */
  readonly options: readonly Option[];
  readonly onPress: (option: Option) => void;
  /** White when undefined. */
  readonly color: StyleVariable | undefined;
}

/** Far enough to be off screen on every phone. */
const AWAY = -1500;

/** Panel with the subcategories, which slides down over the list. */
export const SubcategoryPanel = <Option extends FilterOption>({ isOpen, options, onPress, color }: Props<Option>) => (
  <View style={styles.window}>
    <Glide
      y={isOpen ? 0 : AWAY}
      opacity={isOpen ? 1 : 0}
      aria-hidden={!isOpen}
      pointerEvents={isOpen ? 'auto' : 'none'}
      style={[styles.panel, color && { backgroundColor: styleText(color) }]}
    >
      <ScrollView contentContainerStyle={styles.rows}>
        {options.map((option) => (
          <ZOVListItem
            key={option.title}
            item={option}
            text={`${textCapitalize(option.title)} (${option.number ?? 0})`}
            callBackIdentifier={option.uiLink}
            onItemPress={() => onPress(option)}
            styleProps={color && { text: styles.white, arrowIcon: styles.white }}
          />
        ))}
      </ScrollView>
    </Glide>
  </View>
);

/**
 * `window` lies over the whole list and clips the panel while it is away. Its 'box-none' lets
 * touches outside the panel through, without which the closed panel's container would block the
 * list below.
 */
const styles = createStyles({
  window: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, overflow: 'hidden', pointerEvents: 'box-none' },
  panel: { flex: 1, backgroundColor: '$secondaryBackgroundColor' },
  white: { color: '$tertiaryFontColor' },
  rows: { paddingHorizontal: PAGE_MARGIN },
});

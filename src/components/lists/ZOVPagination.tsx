/*
 * Shows a label for the current page beside two arrows. An arrow only asks the parent for the
 * neighbouring page, and nothing moves until a new `currentPage` arrives. At either end the
 * matching arrow is disabled and dimmed.
 */
import { type ColorValue, View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

interface Pagination {
  readonly currentPage: number;
  /**
   * Number of the first page. Counting may start at 0 or 1, as long as the three numbers agree.
   */
  readonly initialPage: number;
  /** Number of the last page, counted like `currentPage`. For an empty list it is lower than `initialPage`. */
  readonly totalPages: number;
}

export interface ZOVPaginationProps {
  pagination: Pagination;
  /**
   * Gets the number of the wanted page, not the current one.
   */
  onNext: (page: number) => void;
  onPrevious: (page: number) => void;
  /** Returns a text or a text key. */
  getLabel: (page: Pick<Pagination, 'currentPage' | 'totalPages'>) => string;
  /**
   * Colours the arrows but not the label.
   */
  color: ColorValue;
}

/** Previous and next buttons for a paged list. Controlled: the parent holds `currentPage`. */
export function ZOVPagination({
  pagination: { currentPage, initialPage, totalPages },
  onNext,
  onPrevious,
  getLabel,
  color,
}: ZOVPaginationProps) {
  // With pages 1 to 3, page 1 has only a next, page 2 has both and page 3 only a previous. An
  // empty list counted from 1 has a `totalPages` of 0, so both are false.
  const hasPrevious = currentPage > initialPage;
  const hasNext = currentPage < totalPages;
  // Blocking, announced state and look of an arrow come from the same flag, so they can't
  // disagree.
  return (
    <View style={styles.row}>
      <ZOVText semiBold textKey={getLabel({ currentPage, totalPages })} />
      <View style={styles.arrows}>
        <ZOVTouchable
          onPress={() => onPrevious(currentPage - 1)}
          disabled={!hasPrevious}
          accessibilityLabel="accessibility:pagination:previous"
          accessibilityState={{ disabled: !hasPrevious }}
          style={!hasPrevious && styles.disabled}
        >
          <ZOVIcon name="chevron-left" color={color} />
        </ZOVTouchable>
        <ZOVTouchable
          onPress={() => onNext(currentPage + 1)}
          disabled={!hasNext}
          accessibilityLabel="accessibility:pagination:next"
          accessibilityState={{ disabled: !hasNext }}
          style={!hasNext && styles.disabled}
        >
          <ZOVIcon name="chevron-right" color={color} />
        </ZOVTouchable>
      </View>
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrows: { flexDirection: 'row', gap: 16 },
  disabled: { opacity: 0.4 },
});

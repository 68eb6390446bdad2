/*
 * Shows a department's subcategories as a list, or nine placeholder cards while they load. A press
 * reports the uiLink of the chosen entry, converted to a string, to the caller.
 */
import { SkeletonCards } from '@/components/layout/Skeleton';
import { ZOVList } from '@/components/lists/ZOVList';
import type { SubCategory } from '@/core/models/SubCategory';
import { ZOVProductListEmpty } from '@/features/catalogue/products/list/ZOVProductListEmpty';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

interface Props {
  readonly data: readonly SubCategory[];
  /**
   * Defaults to false, so a caller that leaves it out gets the empty component as soon as `data`
   * has no entries.
   */
  readonly loading?: boolean;
  readonly onItemPress: (uiLink: string) => void;
}

export const SubCategorySection = ({ data, loading = false, onItemPress }: Props) =>
  loading ? (
    <SkeletonCards isFlat count={9} lines={['55%']} cardStyle={styles.opening} />
  ) : (
    <ZOVList
      data={data}
      itemKey="title"
      callbackIdentifierKey="uiLink"
      onItemPress={(uiLink) => onItemPress(String(uiLink))}
      EmptyComponent={ZOVProductListEmpty}
      style={[styles.list, data.length > 0 && styles.filled]}
    />
  );

/**
 * The `filled` background applies only when there are entries, so the empty component is shown
 * without it.
 */
const styles = createStyles({
  opening: { height: 48, justifyContent: 'center' },
  list: { paddingHorizontal: PAGE_MARGIN },
  filled: { backgroundColor: '$secondaryBackgroundColor' },
});

/*
 * Lays out a list of links inside a `ZOVBackToTopList`, with an optional row of suggested products
 * above it. The props for the suggestions are taken out first, and the rest goes to `ZOVList`
 * unchanged, while `capitalize` and the list's style are set here.
 */
import { ZOVBackToTopList } from '@/components/lists/ZOVBackToTopList';
import { ZOVList, type ZOVListProps } from '@/components/lists/ZOVList';
import { createStyles } from '@/theme/createStyles';

import type { ListedProduct } from '../card/cardProduct';
import { SuggestedProducts } from './SuggestedProducts';

interface Props<Item extends object> extends Pick<
  ZOVListProps<Item>,
  'data' | 'itemKey' | 'callbackIdentifierKey' | 'onItemPress' | 'styleProps'
> {
  readonly shouldRenderSuggestedProducts?: boolean;
  /**
   * If the row is shown while this is empty or left out, `SuggestedProducts` displays its
   * placeholders.
   */
  readonly suggestedProducts?: readonly ListedProduct[];
  readonly onSuggestedProductsScroll?: () => void;
}

/** List of links, below the suggested products. */
export const ListSection = <Item extends object>({
  shouldRenderSuggestedProducts = false,
  suggestedProducts = [],
  onSuggestedProductsScroll,
  ...list
}: Props<Item>) => (
  <ZOVBackToTopList>
    {shouldRenderSuggestedProducts && (
      <SuggestedProducts products={suggestedProducts} onSuggestedProductsScroll={onSuggestedProductsScroll} />
    )}
    <ZOVList {...list} capitalize style={styles.list} />
  </ZOVBackToTopList>
);

const styles = createStyles({ list: { paddingHorizontal: 16, backgroundColor: '$secondaryBackgroundColor' } });

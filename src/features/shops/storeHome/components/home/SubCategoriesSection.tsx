/*
 * Lists the departments loaded so far, each with its subcategory names above its first products.
 * Below them comes a skeleton while another department loads, or a retry link after a failure. The
 * blocks come from the Redux state, and this component starts no load by itself: the screen does
 * so at the end of the page, and here only the retry link does.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { useHasFailed } from '@/components/hooks/useHasFailed';
import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVList } from '@/components/lists/ZOVList';
import { useAppSelector } from '@/core/state';
import type { CategoryBlock } from '@/features/catalogue/categories/actions';
import {
  selectCategoryBlocks,
  selectIsLoadingSubCategories,
  selectNextDepartment,
} from '@/features/catalogue/categories/selectors';
import { ZOVCardProduct } from '@/features/catalogue/products/card/ZOVCardProduct';
import { SkeletonProducts } from '@/features/catalogue/products/list/SkeletonProducts';
import { createStyles } from '@/theme/createStyles';

import { useNextDepartment } from '../../screens/useNextDepartment';

type SubCategory = CategoryBlock['subCategoriesList'][number];

interface Props {
  readonly onSubCategoryItemPress: (uiLink: string, subcategory: SubCategory) => void;
}

/**
 * A longer list is cut and a shorter one is shown whole: of 12 products, those with index 0 to 8
 * appear.
 */
const MOST_PRODUCTS = 9;

/** Subcategories and first products of a department. */
const Department = memo(function Department({ block, onSubCategoryItemPress }: Props & { block: CategoryBlock }) {
  // `memo` compares the props by identity. Departments already shown skip rendering when another
  // is added, as long as the state keeps their block objects and the parent passes the same
  // `onSubCategoryItemPress`.
  const { categoryId, subCategoriesList, productsList } = block;
  return (
    <View>
      <View style={styles.names}>
        <ZOVList
          capitalize
          data={subCategoriesList}
          itemKey="title"
          callbackIdentifierKey="uiLink"
          onItemPress={(uiLink, subcategory) => onSubCategoryItemPress(String(uiLink), subcategory)}
        />
      </View>
      <View style={styles.products}>
        {productsList.slice(0, MOST_PRODUCTS).map((product, index) => (
          <ZOVCardProduct key={product.id} product={product} testID={`store:home:product:${categoryId}:${index}`} />
        ))}
      </View>
    </View>
  );
});

/** Departments that the customer has scrolled to. */
export function SubCategoriesSection({ onSubCategoryItemPress }: Props) {
  const blocks = useAppSelector(selectCategoryBlocks);
  const isLoading = useAppSelector(selectIsLoadingSubCategories);
  const hasNext = useAppSelector((state) => !!selectNextDepartment(state));
  // Without a next department `loadNext` does nothing, so the link is hidden rather than shown
  // without effect.
  const hasFailed = useHasFailed(isLoading, blocks) && hasNext;
  // Reads the state when it is called and ignores calls while a department is loading, so the link
  // and the end of the page can share it.
  const loadNext = useNextDepartment();
  return (
    <View style={styles.section}>
      {blocks.map((block) => (
        <Department key={block.categoryId} block={block} onSubCategoryItemPress={onSubCategoryItemPress} />
      ))}
      {isLoading && <SkeletonProducts count={3} />}
      {hasFailed && <RetryLink onPress={loadNext} color="$ecommercePrimaryColor" />}
    </View>
  );
}

const styles = createStyles({
  section: { marginTop: 16 },
  names: {
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: '$lightLineSeparator',
    backgroundColor: '$secondaryBackgroundColor',
  },
  products: { gap: 20, paddingHorizontal: 16, paddingVertical: 16 },
});

/*
 * Shows one subcategory in one of three forms: its dishes when they have loaded, a retry button
 * when the request ended without them, and a skeleton otherwise. The parent tells whether the
 * dishes were requested, and the rest is read from the state. Being memoized, a row renders again
 * when its own props or selected values change, not with each render of the list.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import type { Showcase } from '@/features/catalogue/categories/actions';
import { selectCozivoCategories, selectShowcase } from '@/features/catalogue/categories/selectors';
import { ProductShowCase } from '@/features/catalogue/products/list/ProductShowCase';
import { SkeletonShowCase } from '@/features/catalogue/products/list/SkeletonShowCase';
import { cleanPagedProductsData, fetchPagedProducts } from '@/features/catalogue/search/actions';
import { createStyles } from '@/theme/createStyles';

/** Number of dishes that load with a subcategory. */
const FIRST_DISHES = 12;

interface Props {
  readonly subCategory: Showcase;
  /** Whether its dishes were requested, whatever the outcome. */
  readonly isRequested: boolean;
  /**
   * Takes no subcategory, since the list's handler covers all those requested so far.
   */
  readonly onRetry: () => void;
}

/** Subcategory with its first dishes. */
export const SubCategoryShowcase = memo(function SubCategoryShowcase({ subCategory, isRequested, onRetry }: Props) {
  const dispatch = useAppDispatch();
  const showcase = useAppSelector((state) => selectShowcase(state, subCategory));
  // The defaults serve a showcase that hasn't loaded. The footer needs more than the 12 dishes of
  // the first load: a total of 12 shows none, 13 does.
  const { name, uiLink, loaded, products = [], totalElements = 0 } = showcase;
  // Failure is derived, not stored: the dishes were requested, they aren't there and no loading is
  // under way. A row further down that wasn't requested yet therefore keeps its skeleton.
  const hasFailed = useAppSelector(
    (state) => isRequested && !loaded && !selectCozivoCategories(state).isLoadingSubCategories,
  );
  // Clears the earlier paged products before requesting this subcategory's list. In the other
  // order the clearing could hit the new request.
  const openList = () => {
    dispatch(cleanPagedProductsData());
    dispatch(fetchPagedProducts({ categoryLink: uiLink }));
  };
  return (
    <View>
      <ZOVText v4 bold accessibilityRole="header" numberOfLines={2} textKey={name} style={styles.title} />
      <View style={styles.dishes}>
        {loaded ? (
          <ProductShowCase
            products={products}
            handleSeeMoreButton={openList}
            showListFooter={totalElements > FIRST_DISHES}
          />
        ) : hasFailed ? (
          <ZOVButton
            secondary
            color="$cozivoPrimaryColor"
            text="common:try-again"
            onPress={onRetry}
            containerStyle={styles.retry}
          />
        ) : (
          <SkeletonShowCase />
        )}
      </View>
    </View>
  );
});

/**
 * The minimum height of 306 keeps a row from collapsing around the small retry button, which would
 * shift the rows below it.
 */
const styles = createStyles({
  title: {
    minHeight: 60,
    paddingTop: 24,
    paddingBottom: 8,
    paddingHorizontal: 16,
    fontSize: 18,
    lineHeight: 24,
    color: '$primaryFontColor',
  },
  dishes: { minHeight: 306, justifyContent: 'center' },
  retry: { alignSelf: 'center', minWidth: 200 },
});

/*
 * Draws the categories held in the Redux state as a wrapping grid of cards and hands the pressed
 * category to the caller. Mounting requests nothing: `fetchCategories` is dispatched here only as
 * the retry after a failed load. While the list is empty and no failure is recorded, the grid
 * simply has no cards.
 */
import { useWindowDimensions, View } from 'react-native';

import { images } from '#images';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { API } from '@/core/http/API';
import type { Category } from '@/core/models/Category';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCategories } from '@/features/catalogue/categories/actions';
import { ZOVCategoryCard } from '@/features/catalogue/categories/components/ZOVCategoryCard';
import { selectCategories, selectHaveCategoriesFailed } from '@/features/catalogue/categories/selectors';
import { createStyles } from '@/theme/createStyles';

interface ItemProps extends Pick<Category, 'icon' | 'name'> {
  readonly index: number;
  readonly onPress: () => void;
}

export function GridItem({ onPress, index, icon, name }: ItemProps) {
  // The hook renders the card again when the window changes, for example on rotation. In a window
  // 400 wide a card takes 190, so two take 380 of the 388 that the grid's padding leaves, and 8
  // remain between them.
  const { width } = useWindowDimensions();
  return (
    <ZOVTouchable
      avoidOpacityOnScroll
      onPress={onPress}
      accessibilityLabel={name ?? ''}
      style={{ width: width / 2 - 10 }}
    >
      <ZOVCategoryCard
        index={index}
        name={name}
        networkImage={!!icon}
        image={icon ? `${API.IMAGE}${icon}` : images.IC_ZOV}
      />
    </ZOVTouchable>
  );
}

/** Departments, two per row. */
export function CategoriesSection({ onPress }: { readonly onPress: (category: Category) => void }) {
  const dispatch = useAppDispatch();
  const categories = useAppSelector(selectCategories);
  const haveFailed = useAppSelector(selectHaveCategoriesFailed);
  // A failure replaces the whole grid, even if categories from an earlier load are still in the
  // state.
  if (haveFailed) return <LoadFailed onRetry={() => dispatch(fetchCategories())} />;
  return (
    <View style={styles.grid}>
      {categories.map((category, index) => (
        <GridItem
          key={category.id}
          index={index}
          icon={category.icon}
          name={category.name}
          onPress={() => onPress(category)}
        />
      ))}
    </View>
  );
}

const styles = createStyles({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 12,
    paddingHorizontal: 6,
    paddingTop: 16,
  },
});

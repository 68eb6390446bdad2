/*
 * Renders one list row at exactly the height that `categoryLayout` calculates for it. A category
 * row shows its offers directly; a group shows its strip of cards and, below that, the offers of
 * its open category. Both paths end in the same `Category` component, and `toggle` sends a press
 * on a card back to the shared group state.
 */
import { View } from 'react-native';

import { createStyles } from '@/theme/createStyles';

import { Category, type CategoryProps } from './Category';
import { type CategoryRow, getCategoryHeight, isGroup } from './categoryLayout';
import type { CategoryTabsProps } from './CategoryTabsConnected';
import { CollapsedCategories } from './CollapsedCategories';
import type { useOfferRows } from './useOfferRows';

interface Props
  extends
    Pick<ReturnType<typeof useOfferRows>, 'groups' | 'toggle'>,
    Pick<CategoryProps, 'fetchPromotionProductsResolve' | 'isGuidedPurchaseStore'>,
    Pick<
      CategoryTabsProps,
      'categoriesPromotions' | 'initialCategoryId' | 'initialPromotionCode' | 'onDidHandleDeepLink'
    > {
  readonly row: CategoryRow;
}

/** Row of the list: a category with its offers, or a group of collapsed categories. */
export function OfferRow({
  row,
  groups,
  toggle,
  categoriesPromotions,
  initialCategoryId,
  initialPromotionCode,
  onDidHandleDeepLink,
  ...common
}: Props) {
  // Null for a category row: group ids are strings and category ids numbers, so the group '3'
  // never matches the category 3.
  const openId = groups.find(({ id }) => id === row.id)?.selectedCategoryId ?? null;
  // Undefined for a closed group, which then shows the strip alone. When another category of the
  // group opens, the `key` below changes and `Category` mounts afresh.
  const shown = isGroup(row) ? row.collapsedCategories.find(({ id }) => id === openId) : row;
  return (
    <View style={[styles.row, { height: getCategoryHeight(row, isGroup(row) ? openId : row.id) }]}>
      {isGroup(row) && (
        <CollapsedCategories
          categories={row.collapsedCategories}
          onSelectCategory={toggle}
          selectedCategoryId={openId}
        />
      )}
      {shown && (
        <View style={isGroup(row) && styles.opened}>
          <Category
            key={shown.id}
            {...common}
            category={shown}
            promotions={categoriesPromotions[shown.id]?.promotions}
            {...(shown.id === initialCategoryId && {
              initialPromotion: initialPromotionCode,
              onInitialPromotionShown: onDidHandleDeepLink,
            })}
          />
        </View>
      )}
      <View style={styles.line} />
    </View>
  );
}

/**
 * The margin of -10 matches the overlap that `getCategoryHeight` subtracts for an open group. The
 * line is positioned absolutely and so adds no height.
 */
const styles = createStyles({
  row: { overflow: 'hidden' },
  opened: { marginTop: -10 },
  line: {
    position: 'absolute',
    bottom: 0,
    left: '7.5%',
    width: '85%',
    height: 1,
    backgroundColor: '$aluminumV2Colors',
  },
});

/*
 * Draws a shop's categories one below another: a pressable name, the products that came with the
 * category, then its subcategories. Presses on a name or a subcategory end in the same callback,
 * which gets the link. While loading, placeholders take the place of the whole list.
 */
import { View } from 'react-native';

import { ZOVList } from '@/components/lists/ZOVList';
import { ZOVListItem } from '@/components/lists/ZOVListItem';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import type { CategoryWithProducts } from '@/features/catalogue/categories/actions';
import type { ProductCardStyles } from '@/features/catalogue/products/card/Product';
import { ZOVCardProduct } from '@/features/catalogue/products/card/ZOVCardProduct';
import { SkeletonProducts } from '@/features/catalogue/products/list/SkeletonProducts';
import { createStyles, styleText } from '@/theme/createStyles';

interface Category extends Pick<CategoryWithProducts, 'name' | 'uiLink' | 'products' | 'subCategory'> {
  /**
   * Must be unique in the list, as it is the key. It also goes into the test ids: the first
   * product of category 7 is "department:home:product:7:0".
   */
  readonly id: number | string;
}

interface Props {
  readonly categories: readonly Category[];
  readonly loading: boolean;
  /** Receives the link of the category or subcategory. */
  readonly onCategoryPress: (uiLink: string) => void;
  /**
   * Reaches the product cards through the rest props. Any property added here and not taken out in
   * the component's signature would be passed to the cards too.
   */
  readonly styleProps?: ProductCardStyles;
}

/** Categories of a shop, each with its first products and its subcategories. */
export function CategoriesSection({ categories, loading, onCategoryPress, ...card }: Props) {
  const { primaryColor } = useDepartmentPalette();
  // Loading wins over categories that are already there. The palette hook stands above this return
  // so that it runs in every render.
  if (loading) return <SkeletonProducts count={3} />;
  // The list components hand the link back untyped, so it is turned into text for the callback.
  const open = (link: unknown) => onCategoryPress(String(link));
  const arrow = { arrowIcon: { color: styleText(primaryColor) } };
  return categories.map((category) => (
    <View key={category.id} style={styles.category}>
      <View style={styles.names}>
        <ZOVListItem
          text={category.name ?? ''}
          item={category}
          callBackIdentifier={category.uiLink}
          onItemPress={open}
          styleProps={arrow}
        />
      </View>
      <View style={styles.products}>
        {category.products.map((product, index) => (
          <ZOVCardProduct
            // oxlint-disable-next-line react/no-array-index-key -- a product may come twice
            key={index}
            {...card}
            product={product}
            testID={`department:home:product:${category.id}:${index}`}
          />
        ))}
      </View>
      <View style={styles.names}>
        <ZOVList
          capitalize
          data={category.subCategory ?? []}
          itemKey="name"
          callbackIdentifierKey="uiLink"
          onItemPress={open}
          styleProps={arrow}
        />
      </View>
    </View>
  ));
}

/**
 * The names style frames both the category's name and its subcategories, so the products between
 * them lie between two bordered blocks.
 */
const styles = createStyles({
  category: { marginTop: 16 },
  names: {
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: '$lightLineSeparator',
    backgroundColor: '$secondaryBackgroundColor',
  },
  products: { gap: 20, paddingHorizontal: 16, paddingVertical: 16 },
});

/*
 * Shows an ad banner whose unit id is built from the product's first two categories.
 */
import { View } from 'react-native';

import { ZOVGoogleBanner } from '@/components/lists/ZOVGoogleBanner';
import { ZOVAdPlacementEnum } from '@/core/enums/ZOVAdPlacementEnum';
import type { ProductFields } from '@/core/models/CategoryProduct';
import { formatCategories } from '@/core/models/products';
import { createStyles } from '@/theme/createStyles';

const PAGE = 'Product_screen';

/** Ad selected by the product's shelves. */
export function GPTBanner({ shelfList }: Pick<Partial<ProductFields>, 'shelfList'>) {
  // Defaults fill only the missing places: a single category `a` gives
  // `a/Product_screen/Product_screen`, and none gives `Product_screen` three times, so the id
  // keeps its three parts.
  const [category = PAGE, shelf = PAGE] = formatCategories(shelfList);
  return (
    <View style={styles.section}>
      <ZOVGoogleBanner unitId={`${category}/${shelf}/${PAGE}`} size="320x100" placement={ZOVAdPlacementEnum.FOOTER} />
    </View>
  );
}

const styles = createStyles({ section: { marginTop: 16, alignItems: 'center' } });

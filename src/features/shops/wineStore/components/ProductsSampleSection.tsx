/*
 * Shows a sideways scrolling row with one wine per category and a button that opens the category.
 * The samples come from the search state, while the categories state tells whether the list of
 * categories is loading or has failed. Nothing is requested on mounting; only the retry loads the
 * categories again.
 */
import { ScrollView, View } from 'react-native';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { LoadFailed } from '@/components/notices/LoadFailed';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { fetchCategoriesAdega } from '@/features/catalogue/categories/actions';
import { selectCategoriesState } from '@/features/catalogue/categories/selectors';
import { SkeletonShowCase } from '@/features/catalogue/products/list/SkeletonShowCase';
import { selectSearch } from '@/features/catalogue/search/selectors';
import { useCategorySearch } from '@/features/catalogue/search/useCategorySearch';
import { createStyles } from '@/theme/createStyles';

import { ZOVAdegaCardProductSample } from './ZOVAdegaCardProduct';

/**
 * Text key of the button. The spoken label adds the category's name, because the visible text is
 * the same in each column.
 */
const ALL = 'adega:home:productsample:seeall';

/** One wine of each category, with a button to the whole category. */
export function ProductsSampleSection() {
  const { adegaProductSamples, isLoadingAdegaProductSamples } = useAppSelector(selectSearch);
  const { adegaStatus } = useAppSelector(selectCategoriesState);
  const dispatch = useAppDispatch();
  const openCategory = useCategorySearch();
  // This check comes first, so a failed list of categories shows the notice even if samples are
  // loading or present.
  if (adegaStatus === 'failed') return <LoadFailed onRetry={() => dispatch(fetchCategoriesAdega())} />;
  if (adegaStatus === 'loading' || isLoadingAdegaProductSamples) return <SkeletonShowCase width={280} height={350} />;
  // Destructuring takes the first product of each list, and a category with an empty list is
  // dropped. From `{ Tinto: [first, second], Branco: [] }` only Tinto with `first` remains.
  const samples = Object.entries(adegaProductSamples).flatMap(([name, [product]]) =>
    product ? [{ name, product }] : [],
  );
  // Returning nothing also avoids the blank strip that the row's padding would leave.
  if (samples.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {samples.map(({ name, product }) => (
        <View key={name} style={styles.column}>
          <ZOVText v4 bold accessibilityRole="header" textKey={name} style={styles.name} />
          <ZOVAdegaCardProductSample product={product} />
          <ZOVButton
            secondary
            text={ALL}
            accessibilityLabel={`${getText(ALL)}: ${name}`}
            onPress={() => openCategory(name)}
            containerStyle={styles.all}
          />
        </View>
      ))}
    </ScrollView>
  );
}

const styles = createStyles({
  row: { gap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  column: { gap: 12 },
  name: { fontSize: 18, lineHeight: 24, color: '$adegaPrimaryColor' },
  all: { margin: 0, height: 44 },
});

/*
 * Shows two pages built from editorial content inside one shared `Frame`. Each page loads its
 * content through a hook and passes the loading and retry state to `Frame`, which decides whether
 * the children are visible. The recommendation page turns the products of one content block into
 * grid prizes itself, while the promotional page leaves all its blocks to `CommerceContent`.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ErrorApi } from '../components/ErrorApi';
import { LoadingSticks } from '../components/LoadingSticks';
import { CommerceContent } from '../content/CommerceContent';
import { useContent, useContentPage } from '../content/ProductOptionsProvider';
import { Header } from '../design-system/Header';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { type PrizeStamp, previewOf } from '../providers/prizeRecord';
import { goBackOrHome, navigate, type PageProps, push } from '../services/navigation';
import { contentPage } from '../utils/content';
import { priceOf, stampOf, wholePoints } from './listedPrize';
import { PrizeGrid } from './PrizeGrid';

declare module '../services/navigation' {
  interface RouteParams {
    ManualProductRecommendation: { readonly contentId?: string } | undefined;
  }
}

/**
 * `onRetry` doubles as the error flag: a function means that loading failed with nothing to show,
 * and `false` means that the children can be rendered.
 */
interface FrameProps {
  readonly title: string;
  readonly hasSearch?: boolean;
  readonly isLoading: boolean;
  readonly onRetry: (() => void) | false;
  readonly children: ReactNode;
}

/**
 * Loading wins over the error, and the error over the children. During a retry the spinner
 * therefore replaces the error as soon as `isLoading` is true.
 */
const Frame = ({ title, hasSearch = false, isLoading, onRetry, children }: FrameProps) => (
  <View style={styles.page}>
    <Header
      titleCenter={title}
      iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }}
      iconRight={
        hasSearch
          ? {
              iconSource: 'search',
              // `startsEmpty` makes the search page focus its field, and the category becomes the
              // list name under which its results are reported.
              onPress: () => navigate('Search', { analyticsCategory: 'produtos-recomendados', startsEmpty: true }),
            }
          : undefined
      }
    />
    {isLoading ? (
      <LoadingSticks />
    ) : onRetry ? (
      <ErrorApi hasButton buttonTitle="Tentar novamente" buttonAction={onRetry} />
    ) : (
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    )}
  </View>
);

/** Prizes that an editor has selected for a content page. */
export function ManualProductRecommendationPage({ route }: PageProps<'ManualProductRecommendation'>) {
  const { productsUrl } = useApiConfig().config;
  const { productOptions, loading, hasFailed, reload } = useContent(route.params?.contentId);
  // Takes the first block of this name. Without one, for example while loading, the empty object
  // below lets the defaults for title and products apply.
  const block = productOptions.find(({ name }) => name === '_OrbyManualProductRecommendation');
  const { displayCollectionName = '', products = [] } = (block?.configuration ?? {}) as {
    readonly displayCollectionName?: string;
    readonly products?: readonly (PrizeStamp & {
      readonly id: string;
      readonly displayName?: string;
      readonly thumbImageURLs?: string;
      readonly minActivePrice?: number | string | null;
      readonly maxActivePrice?: number | string | null;
    })[];
  };
  // Products without a positive price are dropped. The maximum price counts as the old price only
  // if `wholePoints(minActivePrice)` isn't 0: with 3000 and 3990 the old price is 3990, but with 0
  // and 3990 there is none. The grid gets the image path with `productsUrl` in front, the preview
  // gets the bare path, and a missing path stays missing instead of becoming just the base URL.
  const prizes = products
    .filter((prize) => priceOf(prize) > 0)
    .map(({ id, thumbImageURLs, minActivePrice, maxActivePrice, ...prize }) => ({
      id,
      name: prize.displayName,
      price: priceOf({ minActivePrice, maxActivePrice }),
      oldPrice: wholePoints(minActivePrice) ? (maxActivePrice ?? undefined) : undefined,
      imageUrl: thumbImageURLs && productsUrl + thumbImageURLs,
      ...stampOf(prize),
      onPress: () => push('ProductDetail', { id, preview: previewOf(prize, thumbImageURLs) }),
    }));
  // A failed load shows the error only if there is no block. With a block from an earlier load the
  // prizes stay visible.
  return (
    <Frame hasSearch title={displayCollectionName} isLoading={loading} onRetry={hasFailed && !block && reload}>
      {products.length === 0 && (
        <Text align="center" colorName="grey5" style={styles.empty}>
          As buscas que você fizer aparecerão aqui
        </Text>
      )}
      <PrizeGrid prizes={prizes} />
    </Frame>
  );
}

/** The host's page of special offers. */
export function PromotionalCategoryPage() {
  const { productOptions, displayName, loading, hasFailed, reload } = useContentPage(
    contentPage.PROMOTIONAL_CATEGORY,
    true,
  );
  // As above, a failure is shown only when there are no options to display.
  return (
    <Frame title={displayName} isLoading={loading} onRetry={hasFailed && productOptions.length === 0 && reload}>
      <CommerceContent
        productOptions={productOptions}
        isLoading={loading}
        contentPage={contentPage.PROMOTIONAL_CATEGORY}
      />
    </Frame>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { paddingVertical: 16 },
  empty: { margin: 32 },
});

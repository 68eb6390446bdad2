import { type ReactElement, useCallback } from 'react';
import type { ScrollViewProps } from 'react-native';

import { ZOVGoogleBanner } from '@/components/lists/ZOVGoogleBanner';
import { ZOVLoader } from '@/components/screen/ZOVLoader';
import { ZOVAdPlacementEnum } from '@/core/enums/ZOVAdPlacementEnum';
import type { ListedProduct } from '@/features/products/components/cardProduct';
import { ZOVCardProduct } from '@/features/products/components/ZOVCardProduct';
import { type ProductListStyles, type ProductRow, ZOVProductList } from '@/features/products/components/ZOVProductList';
import { sheet } from '@/theme/sheet';

export interface ProductSectionStyles extends ProductListStyles {
  /** A colour or the name of a style variable. */
  readonly loader?: string;
}

interface Props {
  readonly data: readonly ListedProduct[];
  readonly isLoading: boolean;
  readonly isLoadingSponsored?: boolean;
  /** The page to be asked for next, counted from 1. */
  readonly currentPage: number;
  /** Stands over the products. */
  readonly renderNoSearchResult?: () => ReactElement | null;
  /** Stands under them, unless more are on their way. */
  readonly footer?: ReactElement | null;
  readonly onScroll: ScrollViewProps['onScroll'];
  readonly styleProps?: ProductSectionStyles | undefined;
}

const ADS_EVERY = 7;
const LAST_AD = 28;
const none: readonly ListedProduct[] = [];

/** Whether an ad follows the row in that place, counted from 1. A short list has one at its end. */
const hasAdBelow = (place: number, count: number) =>
  count < ADS_EVERY ? place === count : place % ADS_EVERY === 0 && place <= LAST_AD;

/** The products of a result, with ads between them. */
export function ProductSection({
  data,
  isLoading,
  isLoadingSponsored = false,
  currentPage,
  renderNoSearchResult,
  footer = null,
  onScroll,
  styleProps,
}: Props) {
  const rows = isLoading && currentPage === 1 ? none : data;
  const renderRow = useCallback(
    ({ item, index, ...card }: ProductRow) => (
      <>
        <ZOVCardProduct
          {...card}
          product={item}
          isSponsored={!!item.isSponsored}
          testID={`checkout:product-list:${index}`}
        />
        {hasAdBelow(index + 1, rows.length) && (
          <ZOVGoogleBanner
            key={`ad ${index}`}
            unitId="research/research/research"
            size="320x100"
            placement={ZOVAdPlacementEnum.INLINE}
            customStyle={styles.ad}
          />
        )}
      </>
    ),
    [rows.length],
  );
  return (
    <ZOVProductList
      data={rows}
      loading={isLoading}
      customRenderItem={renderRow}
      ListHeaderComponent={
        <>
          {renderNoSearchResult?.()}
          {isLoadingSponsored && !isLoading && <ZOVLoader color={styleProps?.loader} />}
        </>
      }
      ListFooterComponent={
        isLoading ? <ZOVLoader color={styleProps?.loader} style={rows.length === 0 && styles.first} /> : footer
      }
      onScroll={onScroll}
      {...(styleProps && { styleProps })}
    />
  );
}

const styles = sheet({
  ad: { alignSelf: 'center', marginTop: 4, marginBottom: 12 },
  first: { marginTop: 96 },
});

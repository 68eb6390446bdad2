/*
 * Shows the banner of an offer above its products and lets the customer narrow them down by text,
 * scanned barcode or typed barcode. Typed text waits for a pause before onFilterChange is called,
 * while a scan calls it at once. Results come back through props, and the rows switch from
 * products to filteredProducts when those exist. Purchases pass through here so that the pressed
 * row can be marked as busy while the offer is being activated.
 */
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVContainedInput } from '@/components/forms/ZOVContainedInput';
import { Bone, Skeleton } from '@/components/layout/Skeleton';
import { RetryLink } from '@/components/lists/RetryLink';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVNoPromotions } from '@/components/notices/ZOVNoPromotions';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import type { OfferProduct } from '@/core/models/Offer';
import { useAppSelector } from '@/core/state';
import { withTheme } from '@/theme/withTheme';

import { needsActivation } from '../card/offerKind';
import { OfferProductRow } from './OfferProductRow';
import { ProductScanner } from './ProductScanner';
import { useProductScan } from './useProductScan';
import { ZOVPromotionDetailBanner, type ZOVPromotionDetailBannerProps } from './ZOVPromotionDetailBanner';

export interface ZOVMultipleProductPromotionDetailProps extends ZOVPromotionDetailBannerProps {
  readonly activated: boolean;
  /** undefined before the first page has loaded, empty if the offer has no products. */
  readonly products: readonly OfferProduct[] | undefined;
  /**
   * May be true while rows are on screen, when a further page loads. The loader then appears below
   * them.
   */
  readonly fetchingProducts: boolean;
  /** Search results. */
  readonly filteredProducts: readonly OfferProduct[] | undefined;
  readonly loadingPromotionProductsFiltered: boolean;
  readonly hasSearchFailed: boolean;
  /** Number of rows to render. */
  readonly rowLimit: number;
  /**
   * useOfferProducts ignores an empty text if there is no earlier search to undo.
   */
  readonly onFilterChange: (isEanSearch: boolean, text: string) => void;
  readonly resetPromotionsProductsFilter: () => void;
  readonly onPressPurchase: (addToCart: () => void) => void;
}

/**
 * Typing "mi" and then "mil" within this time sends one request, for "mil".
 */
const SEARCH_PAUSE_MS = 300;

/** Details of an offer for several products, which can be searched by name or barcode. */
export function ZOVMultipleProductPromotionDetail({
  products,
  fetchingProducts,
  filteredProducts,
  loadingPromotionProductsFiltered: isFiltering,
  hasSearchFailed,
  rowLimit,
  onFilterChange,
  resetPromotionsProductsFilter,
  onPressPurchase,
  ...banner
}: ZOVMultipleProductPromotionDetailProps) {
  // isEan selects both the kind of search and the number pad. isDone means that no timed request
  // is due: nothing was typed yet, the search was reset, or a scan has already sent its own.
  const [search, setSearch] = useState({ text: '', isEan: false, isDone: true });
  const isReadOut = useAppSelector(selectIsScreenReaderActive);

  // The first purchase activates the offer. Others must wait, or they would be dropped.
  const isActivating = useAppSelector(({ guidedPurchase }) => guidedPurchase.discountActivating !== null);
  // All three conditions are needed. Once the offer no longer needs activation, its rows are
  // released, even if another activation is still running.
  const isWaiting = banner.guidedPurchaseStore && isActivating && needsActivation(banner.promotion);
  // Code of the product pressed last. It is not cleared afterwards, which does no harm, since a
  // row is busy only while isWaiting holds too.
  const [bought, setBought] = useState<OfferProduct['plu']>();
  // Kept stable because OfferProductRow is memoized: a new function on each keystroke would render
  // all the rows again.
  const buy = useCallback(
    ({ plu }: OfferProduct, addToCart: () => void) => {
      setBought(plu);
      onPressPurchase(addToCart);
    },
    [onPressPurchase],
  );

  // Reads the current onFilterChange without making it a dependency of the effect. As a
  // dependency, it would restart the pause whenever the parent passes a new function.
  const filter = useEffectEvent(() => onFilterChange(search.isEan, search.text));
  useEffect(() => {
    if (search.isDone) return undefined;
    const timer = setTimeout(() => filter(), SEARCH_PAUSE_MS);
    // Runs before the next effect and on unmount, so an outdated text is never sent once a newer
    // one has been typed or the modal has closed.
    return () => clearTimeout(timer);
  }, [search]);

  // Sets isDone because the reset action takes the place of a search for the empty text. Without
  // it, a needless timed call would follow.
  const endCodeSearch = () => {
    setSearch({ text: '', isEan: false, isDone: true });
    resetPromotionsProductsFilter();
  };
  const scan = useProductScan({
    products,
    filteredProducts,
    isFiltering,
    // Marks the search as done since the request goes out right here; otherwise the effect would
    // send the same code again 300 ms later.
    onRead(text) {
      setSearch({ text, isEan: true, isDone: true });
      // The loaded products may be incomplete, so the back-end searches.
      onFilterChange(true, text);
    },
    onReset: endCodeSearch,
  });
  // Switches from the camera to typing the code. isDone is false, so after the pause an empty
  // barcode search runs, which clears earlier results if there were any and otherwise does
  // nothing.
  const typeCode = () => {
    scan.close();
    setSearch({ text: '', isEan: true, isDone: false });
  };

  // These early returns must stay below all hooks, whose order may not change between renders. The
  // undefined check comes first, since an empty list means that loading is over.
  if (!products) return <OpeningDetail />;
  if (products.length === 0) {
    return (
      <View style={styles.none}>
        <ZOVNoPromotions
          size={ZOVNoPromotions.SIZES.SMALL}
          icon="offer"
          subtitle="fidelity:guided-purchase:category:no-promotions"
        />
      </View>
    );
  }

  // An empty filteredProducts is not undefined, so `??` keeps it and the "none" message appears
  // instead of the full list. During a search or after a failed one the rows are emptied, so that
  // old products aren't taken for its results.
  const rows = isFiltering || hasSearchFailed ? [] : (filteredProducts ?? products);
  // The three notices below the rows exclude one another: the loader wins, then the failure with
  // its retry link, then the empty result.
  const isLoading = fetchingProducts || isFiltering;
  return (
    <View style={styles.body}>
      <ZOVPromotionDetailBanner {...banner} />
      <ZOVText
        v4
        semiBold
        accessibilityRole="header"
        textKey="fidelity:guided-purchase:promotion-detail:product-list:label"
        style={styles.title}
      />
      {search.isEan && (
        <View style={styles.code}>
          <ZOVText v4 textKey="my-discount:offer-detail:bar-code:label" style={styles.codeText} />
          <ZOVTouchable onPress={endCodeSearch} accessibilityLabel="accessibility:close-button" hitSlop={16}>
            <ZOVIcon name="close" size={12} style={styles.codeIcon} />
          </ZOVTouchable>
        </View>
      )}
      <ZOVContainedInput
        value={search.text}
        onChangeText={(text) => setSearch({ text, isEan: search.isEan, isDone: false })}
        placeholder={
          isReadOut ? 'fidelity:guided-purchase:accessibility:detail:product-search' : 'common:what-you-looking-for'
        }
        keyboardType={search.isEan ? 'number-pad' : 'default'}
        leftIcon={
          <View
            aria-hidden={isReadOut}
            importantForAccessibility={isReadOut ? 'no-hide-descendants' : 'auto'}
            style={styles.icons}
          >
            <ZOVTouchable onPress={scan.open} accessibilityLabel="common:bar-code-reader" hitSlop={11}>
              <ZOVIcon name="bar-code" size={22} style={styles.barCode} />
            </ZOVTouchable>
            <ZOVIcon name="search" size={20} style={styles.searchIcon} />
          </View>
        }
        containerStyle={styles.field}
      />
      {rows.slice(0, rowLimit).map((product, i) => (
        <OfferProductRow
          key={product.plu}
          product={product}
          isFirst={i === 0}
          isInShop={banner.guidedPurchaseStore}
          isBusy={isWaiting && product.plu === bought}
          isWaiting={isWaiting}
          onPressPurchase={buy}
        />
      ))}
      {isLoading && <ZOVLoader color="$primaryColorV2Colors" size="small" />}
      {!isLoading && hasSearchFailed && (
        <View accessibilityRole="alert" style={styles.failed}>
          <ZOVText v4 center textKey="screen-loading:failed:title" style={styles.failedText} />
          <RetryLink onPress={() => onFilterChange(search.isEan, search.text)} />
        </View>
      )}
      {!isLoading && !hasSearchFailed && rows.length === 0 && (
        <ZOVText v4 center textKey="common:product-search-result:none" style={styles.nothing} />
      )}
      <ProductScanner {...scan} onTypeCode={typeCode} />
    </View>
  );
}

/**
 * Placeholder with the outline of the banner and five rows. The list is constant and never
 * reordered, so its numbers can serve as keys.
 */
const OpeningDetail = () => (
  <Skeleton style={styles.opening}>
    <Bone width={88} height={24} />
    <View style={styles.openingRow}>
      <Bone width={104} height={104} />
      <View style={styles.openingTexts}>
        <Bone width="90%" />
        <Bone width="60%" />
        <Bone width="40%" />
      </View>
    </View>
    <Bone height={88} />
    {[0, 1, 2, 3, 4].map((at) => (
      <View key={at} style={styles.openingRow}>
        <Bone width={40} height={40} />
        <Bone width="60%" />
      </View>
    ))}
  </Skeleton>
);

/**
 * codeIcon and searchIcon are empty in the base set, and their colours stand in the regional sets
 * below.
 */
const styles = withTheme(
  {
    // As tall as the sheet with its products, so that it doesn't grow when they arrive.
    opening: { height: 720, gap: 20, padding: 16 },
    openingRow: { flexDirection: 'row', alignItems: 'center', gap: 16 },
    openingTexts: { flex: 1, gap: 12 },
    none: { height: 240 },
    body: { marginHorizontal: 16, marginBottom: 24 },
    title: { marginTop: 20, lineHeight: 20, color: '$graphiteV2Colors' },
    code: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 },
    codeText: { fontSize: 14, lineHeight: 20 },
    codeIcon: {},
    field: { marginTop: 12, marginBottom: 4, flexGrow: 0 },
    icons: { flexDirection: 'row', alignItems: 'center', gap: 14, marginLeft: 4 },
    barCode: { color: '$leadV2Colors' },
    searchIcon: {},
    failed: { alignItems: 'center', marginTop: 24, marginBottom: 8 },
    failedText: { fontSize: 14, color: '$leadV2Colors' },
    nothing: { marginVertical: 32, fontSize: 14, color: '$mutedFontColor' },
  },
  {
    ru: {
      codeText: { fontFamily: '$primaryFontMediumV2Fonts', color: '$gunPowderV2Colors' },
      codeIcon: { color: '$errorRed' },
      searchIcon: { color: '$gunPowderV2Colors' },
    },
    ke: {
      codeText: { color: '$darkGrayV2Colors' },
      codeIcon: { color: '$primaryColorV2Colors' },
      searchIcon: { color: '$primaryColorV2Colors' },
    },
  },
);

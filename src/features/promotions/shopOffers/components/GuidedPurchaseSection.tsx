/*
 * Shows the offers on the shop's home: a banner, a strip of cards and a button to the full list. A
 * feature toggle chooses between two variants, each with its own texts, request and way to pick
 * the cards from the loaded categories. Data is requested whenever the section gains focus or the
 * store or variant changes, and arrives through the slice that the toggle passes in as `offers`.
 * During the campaign the inner section isn't mounted at all, so it requests nothing either.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo } from 'react';
import { View } from 'react-native';
import type { Action } from 'redux';

import { ZOVButton } from '@/components/buttons/ZOVButton';
import { getErpCode } from '@/core/models/delivery';
import { pushToGuidedPurchaseStore } from '@/core/navigation/ecomStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { SPECIAL_CATEGORY_ID, WHOLESALE_CATEGORY_ID } from '@/features/promotions/personalOffers/actions';
import type { CategoriesPromotions } from '@/features/promotions/personalOffers/categoryPromotions';
import type { StoreId } from '@/features/promotions/personalOffers/GuidedPurchaseService';
import { selectGuidedPurchase } from '@/features/promotions/personalOffers/selectors';
import { createStyles } from '@/theme/createStyles';

import { fetchProductsSummary, oldStoreOffers } from '../actions';
import { getSummaryProducts, getValidCategories } from '../summary';
import { SummaryBanner } from './SummaryBanner';
import { SummaryPromotions } from './SummaryPromotions';
import { type ShopOffersProps, withMyFavoritesFeatureToggle } from './withMyFavoritesFeatureToggle';

/**
 * What differs between the variants. The section itself doesn't ask which one it shows.
 */
interface Variant {
  readonly title: string;
  readonly text: string;
  /**
   * Only creates the action; the section dispatches it.
   */
  readonly fetch: (storeId: StoreId) => Action;
  readonly getItems: typeof getSummaryProducts;
  /** Whether the loaded categories are too few to call the strip empty. */
  readonly isIncomplete?: (loaded: CategoriesPromotions) => boolean;
}

/** Products that the customer often buys. */
const favorites: Variant = {
  title: 'guided-purchase-store:discount-banner:title',
  text: 'guided-purchase-store:discount-banner:text',
  fetch: fetchProductsSummary,
  getItems: getSummaryProducts,
};
/** One offer of each category. */
const showcase: Variant = {
  title: 'discount-banner:title',
  text: 'discount-banner:text',
  // The variants are constants of the module, so `fetch` keeps its identity between renders and
  // doesn't restart the effect that depends on it.
  fetch: (storeId) => oldStoreOffers.fetchInitialData(storeId),
  getItems: getValidCategories,
  // The special categories answer first and are often empty.
  isIncomplete: (loaded) =>
    Object.keys(loaded).every((id) => [SPECIAL_CATEGORY_ID, WHOLESALE_CATEGORY_ID].includes(Number(id))),
};

function GuidedPurchaseStoreSection({ areFavoritesOff, offers }: ShopOffersProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const store = useAppSelector(getErpCode);
  const { categories, isLoadingCategories } = useAppSelector(selectGuidedPurchase);
  const { title, text, fetch, getItems, isIncomplete } = areFavoritesOff ? showcase : favorites;
  const { categoriesPromotions, isLoadingInitialData, storeId } = offers;

  // Skips a running request: the home remounts this section when its page content arrives.
  const load = useEffectEvent(() => {
    // Without a store there is nothing to request. A request still running for another store
    // doesn't count: the new store gets its own.
    if (store && !(isLoadingInitialData && storeId === store)) dispatch(fetch(store));
  });
  // `load` reads the latest loading state without being a dependency. If that state were one, the
  // end of each request would start the next.
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, store, fetch]);

  // Keeps the same array until the categories or offers change, which spares the strip needless
  // work.
  const items = useMemo(() => getItems(categories, categoriesPromotions), [getItems, categories, categoriesPromotions]);
  // Decides between placeholders and nothing while there are no cards. A slice that still belongs
  // to another store counts as waiting, which also covers the first render, before the request has
  // been dispatched. `isIncomplete` is true for no loaded category at all, too, because `every`
  // holds for an empty list; the check for `categories.length` keeps that from waiting forever
  // when there are no categories.
  const isWaiting =
    !!store &&
    (storeId !== store ||
      isLoadingInitialData ||
      isLoadingCategories ||
      (categories.length > 0 && !!isIncomplete?.(categoriesPromotions)));
  return (
    <View style={styles.section}>
      <SummaryBanner title={title} text={text} />
      <SummaryPromotions items={items} isWaiting={isWaiting} />
      <ZOVButton
        large
        text="guided-purchase-store:see-all"
        rightIcon="chevron-right"
        onPress={() => pushToGuidedPurchaseStore()}
        containerStyle={styles.button}
      />
      <View style={styles.line} />
    </View>
  );
}
declare module '@/core/appSettings/types' {
  interface AppSettings {
    /** Hides the personal offers on the shop's home during the campaign. */
    readonly black_friday?: boolean;
  }
}

/**
 * Wrapped once, outside any component: wrapping during render would create a new component type
 * each time and remount the section.
 */
const ToggledSection = withMyFavoritesFeatureToggle(GuidedPurchaseStoreSection);

/** Section on the shop's home with the customer's offers and a button that opens all of them. */
export const GuidedPurchaseSection = () =>
  useAppSelector(({ appSettings }) => !!appSettings.settings?.black_friday) ? null : <ToggledSection />;

const styles = createStyles({
  section: { paddingTop: 16 },
  button: { marginHorizontal: 16, marginTop: 8, marginBottom: 24 },
  line: { height: 1, backgroundColor: '$aluminumV2Colors' },
});

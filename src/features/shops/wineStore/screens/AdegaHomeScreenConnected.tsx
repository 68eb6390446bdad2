/*
 * Puts together the home of the wine store: a search bar with a greeting, a row of shortcuts, and
 * the content that `ContentHome` lays out from the blocks given to it. On mount the screen asks
 * for two kinds of banners and the categories, and reaching the end of the content asks for
 * products by category. The results come back through the Redux state, not through props. While a
 * category is being opened, a skeleton of the product list covers the home.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

import settings from '#settings';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { adegaTopBar } from '@/components/shop/storeTopBar';
import { ZOVStoreHeaderSearch } from '@/components/shop/ZOVStoreHeaderSearch';
import { ZOVEcomTypeEnum } from '@/core/enums/ZOVEcomTypeEnum';
import { getText } from '@/core/getText';
import { pushToSearchAdega } from '@/core/navigation/adegaStack';
import { pushToWebView } from '@/core/navigation/openPage';
import type { ShopHomeParams } from '@/core/navigation/shopParams';
import type { ShortcutConfig } from '@/core/shop/shortcut';
import { type RootState, useAppDispatch, useAppSelector } from '@/core/state';
import { brandSelect } from '@/environments/brand';
import { selectCalledName } from '@/features/account/customer/selectors';
import { fetchBoughtProducts } from '@/features/catalogue/bought/actions';
import { fetchCategoriesAdega } from '@/features/catalogue/categories/actions';
import { OpeningListSkeleton, useCancelOnLeave } from '@/features/catalogue/products/list/OpeningListOverlay';
import { cleanSearchResultData, fetchProductByCategory } from '@/features/catalogue/search/actions';
import { selectSearch } from '@/features/catalogue/search/selectors';
import { LiveCart } from '@/features/checkout/cart/live/LiveCart';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { remountOnStoreChange } from '@/features/shops/department/home/remountOnStoreChange';
import { useDepartmentOrderButton } from '@/features/shops/department/useDepartmentOrderButton';
import { fetchAdegaBlockBanners, fetchAdegaDiffsBanners } from '@/features/shops/shopBanners/actions';
import { ActionButtonSection } from '@/features/shops/shortcuts/ActionButtonSection';
import { ContentHome } from '@/features/shops/storeHome/components/home/ContentHome';
import { usePendingRepurchase } from '@/features/shops/storeHome/usePendingRepurchase';

import { ProductsSampleSection } from '../components/ProductsSampleSection';
import { ProductsSection } from '../components/ProductsSection';

/** Search bar that greets the customer. `userName` is missing when a link has opened the home. */
function GreetingSearch({ userName }: ShopHomeParams) {
  const known = useAppSelector(selectCalledName);
  // `brandSelect` gets functions and the chosen one is called afterwards, so the greeting is put
  // together just for the brand that uses it. One brand yields finished text, the other a text
  // key.
  const placeholder = brandSelect({
    // `||` also passes over an empty `userName`, so the name from the customer's account is used
    // then too.
    ru: () => getText('adega:home:searchbar', { name: userName || known }),
    ke: () => 'store:home:searchbar',
  })();
  return <ZOVStoreHeaderSearch searchBarPlaceHolder={placeholder} onPress={() => pushToSearchAdega()} />;
}

function Shortcuts() {
  const dispatch = useAppDispatch();
  // These buttons keep their icon and action from the hook. Title and colour are written after the
  // spread below, so that the wine store's own values win.
  const { orderButtonConfigs } = useDepartmentOrderButton();
  const buttons: readonly ShortcutConfig[] = [
    {
      title: 'adega:actionbuttonsection:vinorra',
      iconName: 'vinorra',
      buttonColor: '$adegaSecondaryColor',
      iconColor: '$adegaPrimaryColor',
      onPress: () => pushToWebView(settings.URL_VINORRA, 'wine-club-webview:title'),
    },
    {
      title: 'adega:actionbuttonsection:already-bought',
      iconName: 'paper2',
      buttonColor: '$adegaPrimaryColor',
      onPress: () => dispatch(fetchBoughtProducts()),
    },
    ...orderButtonConfigs.map((button): ShortcutConfig => ({
      ...button,
      title: 'adega:actionbuttonsection:orders',
      buttonColor: '$adegaPrimaryColor',
    })),
  ];
  return <ActionButtonSection buttons={buttons} />;
}

/**
 * Created once, outside the component, so the elements keep their identity when the home renders
 * again and React can skip them. This works because none of them needs props from the screen.
 */
const blocks = {
  actionButton: <Shortcuts />,
  productSampleSection: <ProductsSampleSection />,
  productsSection: <ProductsSection />,
};

/**
 * One selector serves both the skeleton and `useCancelOnLeave`, so what is shown and what is
 * cancelled depend on the same flag.
 */
const selectIsOpeningCategory = (state: RootState) => selectSearch(state).isLoadingSearch;

/** Home of the wine store. */
function AdegaHomeScreen({ sendToAnalytics }: ScreenProps<ShopHomeParams>) {
  const dispatch = useAppDispatch();
  const isOpeningCategory = useAppSelector(selectIsOpeningCategory);
  useCancelOnLeave(selectIsOpeningCategory, cleanSearchResultData);
  // The loading flag belongs to the shared search state. Without the focus check, a search started
  // from a screen on top of this one would draw the skeleton here as well.
  const isFocused = useIsFocused();
  usePendingRepurchase(ZOVEcomTypeEnum.ADEGA);
  // Runs on mount and not at each focus, since `dispatch` stays the same: coming back from a
  // product list doesn't send these requests again.
  useEffect(() => {
    dispatch(fetchAdegaBlockBanners());
    dispatch(fetchAdegaDiffsBanners());
    dispatch(fetchCategoriesAdega());
  }, [dispatch]);

  return (
    <>
      <LiveCart />
      <ContentHome
        ecomType="adega"
        blocks={blocks}
        onEnd={() => dispatch(fetchProductByCategory())}
        sendToAnalytics={sendToAnalytics}
      />
      {isFocused && isOpeningCategory && <OpeningListSkeleton />}
    </>
  );
}

/**
 * The configuration is a function because the greeting needs `userName` from the screen's
 * parameters. `title` follows the spread, so it replaces the one in `adegaTopBar`.
 * `remountOnStoreChange` wraps just the body and leaves the top bar and the cart outside.
 */
export const AdegaHomeScreenConnected = withCart(
  withBaseScreen<ShopHomeParams>(remountOnStoreChange(AdegaHomeScreen), ({ userName }) => ({
    shouldRenderAbsoluteNoLocationStripe: false,
    topBar: { ...adegaTopBar, title: { component: () => <GreetingSearch userName={userName} /> } },
    layout: { hasTabBar: false },
  })),
);

/*
 * Connects the store's product page to the state: it selects product, instalments, cart and
 * settings and hands them to `ProductDetailScreen`. The route parameters identify the product and
 * also feed the opening report and a retry. While loading, the page is drawn with `loading` set;
 * once loading has ended without a product, a failure notice replaces it.
 */
import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ECOM_STACK } from '@/core/navigation/ecomStack';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { searchStoreProductById } from '@/core/shop/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { createStyles } from '@/theme/createStyles';

import { ProductDetailScreen } from '../components/ProductDetailScreen';
import { ProductTitle } from '../components/ProductTitle';
import { selectCardStamp, selectProductDetail, selectQuotesSellersAtOnce } from '../selectors';
import { usePageOpenedReport } from '../usePageOpenedReport';

/** Product page of the grocery store. */
function StoreProductDetailScreen({ route, sendToAnalytics }: ScreenProps<ProductDetailParams>) {
  const dispatch = useAppDispatch();
  // Each selector returns a single field, so changes to other fields of the product detail state
  // don't render this page again.
  const storeProduct = useAppSelector((state) => selectProductDetail(state).storeProduct);
  const isLoadingStoreProduct = useAppSelector((state) => selectProductDetail(state).isLoadingStoreProduct);
  const productInstallmentOptions = useAppSelector((state) => selectProductDetail(state).productInstallmentOptions);
  const isLoadingInstallmentOptions = useAppSelector((state) => selectProductDetail(state).isLoadingInstallmentOptions);
  const cart = useAppSelector(selectBasketGroup);
  const cardStamp = useAppSelector(selectCardStamp);
  const quotesSellersAtOnce = useAppSelector(selectQuotesSellersAtOnce);
  const { sku, name } = storeProduct;
  const productId = route.params?.productId;

  // The report goes out once, so `data` stays undefined during loading; otherwise it would be sent
  // without the loaded `sku` and `name`. As a hook, this call has to stay above the early return
  // below.
  usePageOpenedReport({
    params: route.params,
    cartRoute: ECOM_STACK.SCREEN.CART,
    data: isLoadingStoreProduct ? undefined : { analyticParams: { sku, name } },
    sendToAnalytics,
  });

  // Loading failed while the customer was on another screen.
  if (!isLoadingStoreProduct && productId !== undefined && storeProduct.id === undefined) {
    // Repeats the request with the parameters the page was opened with. The page is already
    // showing, hence `shouldNavigateToScreen: false`.
    const reload = () =>
      dispatch(searchStoreProductById({ ...route.params, productId, shouldNavigateToScreen: false }));
    return <LoadFailed onRetry={reload} />;
  }
  return (
    <ProductDetailScreen
      loading={isLoadingStoreProduct}
      opened={route.params}
      product={storeProduct}
      cart={cart}
      style={styles}
      nurStamp={cardStamp}
      canDeliveryOptions3PCallAPIWhenOpenScreen={quotesSellersAtOnce}
      productInstallmentOptions={productInstallmentOptions}
      isLoadingInstallmentOptions={isLoadingInstallmentOptions}
    />
  );
}

const styles = createStyles({
  closeIcon: { color: '$primaryColor' },
  offerText: { color: '$primaryColorV2Colors' },
});

/**
 * The title receives `productDescription` from the opening parameters, so it has a text to show
 * before the product has loaded.
 */
export const StoreProductDetailScreenConnected = withCart(
  withBaseScreen<ProductDetailParams>(StoreProductDetailScreen, ({ productDescription }) => ({
    topBar: { title: { component: () => <ProductTitle opened={productDescription} /> } },
  })),
);

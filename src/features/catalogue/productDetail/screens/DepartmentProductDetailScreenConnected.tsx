/*
 * Connects the shared product page to the state for the smaller shops, and wraps it with the cart
 * and a top bar. The product comes from the state the product saga fills and passes through
 * `useSellInfoFilter`; what differs between shops comes from `departmentPropsOf` and the palette.
 * If loading has ended without a product, a retry takes the place of the page.
 */
import { useMemo } from 'react';

import { LoadFailed } from '@/components/notices/LoadFailed';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { departmentPropsOf } from '@/core/shop/DEPARTMENT_PROPS';
import { searchStoreProductById } from '@/core/shop/requests';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { useDepartmentActions } from '@/core/shop/useDepartmentActions';
import { useDepartmentPalette } from '@/core/shop/useDepartmentPalette';
import { useSellInfoFilter } from '@/core/shop/useSellInfoFilter';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { selectBasketGroup } from '@/features/checkout/cart/selectors';
import { withCart } from '@/features/checkout/cart/sheet/withCart';
import { styleText } from '@/theme/createStyles';

import { ProductDetailScreen } from '../components/ProductDetailScreen';
import { ProductTitle } from '../components/ProductTitle';
import { selectProductDetail, selectQuotesSellersAtOnce } from '../selectors';
import { usePageOpenedReport } from '../usePageOpenedReport';

/**
 * Defined outside the component, so the report hook gets the same object on each render.
 */
const noData = {};

/** Product page of the smaller shops. */
function DepartmentProductDetailScreen({ route, sendToAnalytics }: ScreenProps<ProductDetailParams>) {
  const dispatch = useAppDispatch();
  const { storeProduct, isLoadingStoreProduct } = useAppSelector(selectProductDetail);
  const product = useSellInfoFilter(storeProduct);
  const cart = useAppSelector(selectBasketGroup);
  const { fastSelectionQuantities, tagText, hideDeliveryOptions } = departmentPropsOf(
    useAppSelector(selectCurrentRunning),
  );
  const quotesSellersAtOnce = useAppSelector(selectQuotesSellersAtOnce);
  const { ecomTypeStack } = useDepartmentActions();
  const { primaryColor } = useDepartmentPalette();
  // Kept until the shop's colour changes, so the page doesn't get a new style object with each
  // render.
  const style = useMemo(() => ({ closeIcon: { color: styleText(primaryColor) } }), [primaryColor]);
  const productId = route.params?.productId;

  // Has to stay above the early return below, as React requires hooks to run in the same order on
  // each render.
  usePageOpenedReport({
    params: route.params,
    cartRoute: ecomTypeStack?.SCREEN.CART,
    data: noData,
    sendToAnalytics,
  });

  // Loading failed while the customer was on another screen.
  if (!isLoadingStoreProduct && productId !== undefined && product.id === undefined) {
    // The two values after the spread override those in the params. With `shouldNavigateToScreen`
    // false the saga loads into this page instead of pushing a second one.
    const reload = () =>
      dispatch(searchStoreProductById({ ...route.params, productId, shouldNavigateToScreen: false }));
    return <LoadFailed onRetry={reload} />;
  }
  // A product without an id also counts as loading, so the page never gets an empty product as if
  // it were complete.
  return (
    <ProductDetailScreen
      loading={!product.id || isLoadingStoreProduct}
      opened={route.params}
      product={product}
      cart={cart}
      style={style}
      fastSelectionQuantities={fastSelectionQuantities}
      tagText={tagText}
      hideDeliveryOptions={hideDeliveryOptions}
      canDeliveryOptions3PCallAPIWhenOpenScreen={quotesSellersAtOnce}
    />
  );
}

/**
 * The title is built from the description in the route's params, so it doesn't depend on the
 * loaded product.
 */
export const DepartmentProductDetailScreenConnected = withCart(
  withBaseScreen<ProductDetailParams>(DepartmentProductDetailScreen, ({ productDescription }) => ({
    topBar: {
      backButtonIcon: 'close',
      backButtonIconSize: 16,
      title: { component: () => <ProductTitle opened={productDescription} /> },
    },
  })),
);

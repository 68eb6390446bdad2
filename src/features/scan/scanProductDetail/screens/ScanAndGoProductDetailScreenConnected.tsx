/*
 * Shows a scanned product on the catalogue's product page, fed from the `scanProductDetail` state
 * instead of the catalogue's own. The route's parameters describe what was opened, while the
 * loaded product arrives through the store. The top bar has its own title component that reads the
 * same state.
 */
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import type { ProductFields } from '@/core/models/CategoryProduct';
import type { ProductDetailParams } from '@/core/navigation/shopParams';
import { useAppSelector } from '@/core/state';
import { ProductDetailScreen } from '@/features/catalogue/productDetail/components/ProductDetailScreen';
import { selectScanCart } from '@/features/scan/scanCart/selectors';
import { createStyles } from '@/theme/createStyles';

/** Product page outside a visit, without a way to add the product to the cart. */
function ScanAndGoProductDetailScreen({ route }: ScreenProps<ProductDetailParams>) {
  // The initial `storeProduct` is an empty object, hence the `Partial` type that is passed on.
  const { storeProduct, isLoadingStoreProduct } = useAppSelector((state) => state.scanProductDetail);
  return (
    <ProductDetailScreen
      loading={isLoadingStoreProduct}
      opened={route.params}
      product={storeProduct as Partial<ProductFields>}
      cart={useAppSelector(selectScanCart)}
      showCounter={false}
      hideDeliveryOptions
    />
  );
}

/**
 * Subscribes to the store itself, because the screen's options receive just the route's
 * parameters. The description from the route wins; the loaded name replaces it when there is none.
 */
function Title({ productDescription }: Partial<ProductDetailParams>) {
  const name = useAppSelector((state) => state.scanProductDetail.storeProduct.name);
  return <ZOVText v4 numberOfLines={1} textKey={productDescription ?? name ?? ''} style={styles.title} />;
}

const styles = createStyles({ title: { paddingRight: 16, fontSize: 17, color: '$topBar.textColor' } });

export const ScanAndGoProductDetailScreenConnected = withBaseScreen<ProductDetailParams>(
  ScanAndGoProductDetailScreen,
  ({ productDescription }) => ({
    topBar: {
      backButtonIcon: 'close',
      backButtonIconSize: 16,
      title: { component: () => <Title productDescription={productDescription} /> },
    },
  }),
);

/*
 * Frames the details of an offer in a floating modal and picks the body by isMultiplePlu: a
 * searchable product list or a single product. useOfferProducts supplies the products and the
 * search state, which feed both the list and the footer. The modal owns the scroll view, so the
 * modal rather than the list notices when the end is near and asks the hook for more rows.
 * Activating and buying are left to the callbacks of the parent.
 */
import { type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';

import { ZOVBuyOnline } from '@/components/buttons/ZOVBuyOnline';
import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import type { OfferLabelProductType } from '@/core/enums/ZOVOfferLabelProductTypeEnum';
import type { Offer } from '@/core/models/Offer';
import { createStyles } from '@/theme/createStyles';

import { isActivated } from '../card/offerKind';
import { DetailModalFooter } from './DetailModalFooter';
import type { OfferProductsActions } from './OfferProductsActions';
import { useOfferProducts } from './useOfferProducts';
import { ZOVMultipleProductPromotionDetail } from './ZOVMultipleProductPromotionDetail';
import { ZOVSingleProductPromotionDetail } from './ZOVSingleProductPromotionDetail';

export interface ZOVDiscountDetailModalProps extends OfferProductsActions {
  readonly visible: boolean;
  readonly promotion: Offer;
  readonly productType: OfferLabelProductType;
  readonly isGuidedPurchaseStore: boolean;
  readonly onClose: () => void;
  readonly onPressActivate: () => void;
  /**
   * Receives no product, just the callback that adds it to the cart.
   */
  readonly onPressPurchase: (addToCart: () => void) => void;
  readonly navigateToEcom: () => void;
}

const backButton = {
  accessibilityLabel: 'fidelity:guided-purchase:accessibility:detail:back-button',
  accessibilityRole: 'link',
} as const;

const NEAR_END = 400;
/**
 * Measures what is left below the visible part. With a content height of 2000 and a view of 700,
 * an offset of 900 leaves exactly 400 and is not near yet, while 901 is. Content shorter than the
 * view gives a negative rest and counts as near.
 */
const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR_END;

/** Modal with the details of an offer. Mount it only while it is open. */
export function ZOVDiscountDetailModal({
  visible,
  promotion,
  productType,
  isGuidedPurchaseStore,
  onClose,
  onPressActivate,
  onPressPurchase,
  navigateToEcom,
  ...productsActions
}: ZOVDiscountDetailModalProps) {
  // Called for single-product offers as well, because hooks can't be conditional. The hook itself
  // sends no opening request unless isMultiplePlu is set.
  const products = useOfferProducts(promotion, isGuidedPurchaseStore, productsActions);
  const common = { promotion, productType, guidedPurchaseStore: isGuidedPurchaseStore, onPressActivate };
  // Closes the details before navigating, so that the modal doesn't stay open over the online
  // shop.
  const openInShop = () => {
    onClose();
    navigateToEcom();
  };
  // Fires repeatedly while the customer lingers near the end. That is fine because showMore
  // returns early while a page or a search is loading.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isNearEnd(nativeEvent)) products.showMore();
  };

  return (
    <ZOVFloatingModal
      isFloatingModalVisible={visible}
      hideFloatingModal={onClose}
      title="my-discount:offer-detail:title"
      padding={0}
      fixedHeight={false}
      backButtonAccessibilityProps={backButton}
      customModalBoxStyle={styles.box}
      headerRight={
        promotion.isOnlineSellingAllowed ? (
          <ModalHeaderButtons navigateToEcom={openInShop} isGuidedPurchaseStore={isGuidedPurchaseStore} />
        ) : undefined
      }
      scrollViewProps={{ onScroll, scrollEventThrottle: 100, keyboardShouldPersistTaps: 'handled' }}
      footer={
        <DetailModalFooter
          promotion={promotion}
          productType={productType}
          isGuidedPurchaseStore={isGuidedPurchaseStore}
          hasProducts={!!products.products?.length}
          onPressActivate={onPressActivate}
          onPressPurchase={onPressPurchase}
        />
      }
    >
      {promotion.isMultiplePlu ? (
        <ZOVMultipleProductPromotionDetail
          {...common}
          {...products}
          activated={isActivated(promotion)}
          onPressPurchase={onPressPurchase}
          resetPromotionsProductsFilter={productsActions.resetPromotionsProductsFilter}
        />
      ) : (
        <ZOVSingleProductPromotionDetail {...common} />
      )}
    </ZOVFloatingModal>
  );
}

interface ModalHeaderButtonsProps {
  readonly navigateToEcom: () => void;
  readonly isGuidedPurchaseStore: boolean;
}

/**
 * Renders nothing in a guided purchase store, where the rows have their own cart controls. The
 * modal also leaves the header empty if the offer can't be sold online.
 */
export const ModalHeaderButtons = ({ navigateToEcom, isGuidedPurchaseStore }: ModalHeaderButtonsProps) =>
  isGuidedPurchaseStore ? null : (
    <View style={styles.buyOnline}>
      <ZOVBuyOnline onPress={navigateToEcom} />
    </View>
  );

const styles = createStyles({
  buyOnline: { marginRight: 8 },
  box: {
    borderTopLeftRadius: '$defaultBorderRadiusV2Borders',
    borderTopRightRadius: '$defaultBorderRadiusV2Borders',
  },
});

/*
 * Draws one seller's basket as a card that folds and unfolds. The provider puts the basket's id
 * into the context, the wrapper made by `withSellerContext` adds the fields picked by `select` as
 * props, and the card hands its own state down to the section cards. Two local flags drive it: one
 * for the unfolded body, one for the question asked before the products are deleted. Prices need
 * an available product as well as an unfolded card, while delivery and the product list need only
 * the latter.
 */
import { memo, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { Basket } from '@/core/models/Basket';
import { usePaymentVersions } from '@/core/shop/usePaymentVersions';
import { useAppDispatch } from '@/core/state';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

import { deleteBasketProducts } from '../actions';
import { SellerCardContext, withSellerContext } from '../contexts';
import { useStoreColor } from '../useStoreColor';
import { AddMoreProducts } from './AddMoreProducts';
import { SellerAvailabilityInformationCard } from './SellerAvailabilityInformationCard';
import { SellerDeliveryInformationCard } from './SellerDeliveryInformationCard';
import { SellerHeaderCard } from './SellerHeaderCard';
import { SellerPaymentSelected } from './SellerPaymentSelected';
import { SellerPricingInformationCard } from './SellerPricingInformationCard';
import { SellerProductListCard } from './SellerProductListCard';
import { sellerStyles as common } from './sellerStyles';

/**
 * A missing basket or product list counts as empty, and `some` is false for an empty list, so the
 * card then shows the availability notice and no prices. Products with availability [false, true]
 * give true, [false, false] give false.
 */
const select = (basket: Basket | undefined) => ({
  sellerId: basket?.sellerId,
  sellerName: basket?.sellerName,
  description: basket?.description,
  hasAvailable: (basket?.productList ?? []).some(({ available }) => available),
});

interface Own {
  readonly basketId: string | number;
  readonly closeCart?: () => void;
  readonly isReadOnly?: boolean;
  readonly isShowingDeliveryScheduleInfoMissingAlert?: boolean;
  readonly isInitiallyExpanded?: boolean;
  readonly wrapperStyle?: StyleProp<ViewStyle>;
}

/**
 * Kept outside the component so that a card without `closeCart` passes the same function down on
 * every render.
 */
const ignore = () => {};

/** Basket of one seller with prices, delivery and products. */
export const ZOVSellerCard = withSellerContext<ReturnType<typeof select>, Own>(function SellerCard({
  sellerId,
  sellerName,
  description,
  hasAvailable,
  basketId,
  closeCart = ignore,
  isReadOnly = false,
  isShowingDeliveryScheduleInfoMissingAlert = false,
  isInitiallyExpanded = true,
  wrapperStyle,
}) {
  const dispatch = useAppDispatch();
  const color = useStoreColor();
  const { isLegacy } = usePaymentVersions();
  // Reads the prop on the first render only: a later change of `isInitiallyExpanded` doesn't fold
  // or unfold a mounted card.
  const [isExpanded, setIsExpanded] = useState(isInitiallyExpanded);
  const [isAsking, setIsAsking] = useState(false);
  const hasLargeText = useHasLargeText();
  // Needs both the id and the name: a basket without a seller id shows the store's brand even if
  // it has a seller name, and so does a seller whose name is empty.
  const name = (sellerId && sellerName) || getText('common:brand');
  const empty = () => {
    setIsAsking(false);
    dispatch(deleteBasketProducts({ sellerId, basketId }));
  };
  // One element serves for all the separators. It stands before each section instead of after it,
  // so a section left out here takes its line along.
  const line = <View style={common.line} />;
  return (
    <View style={wrapperStyle}>
      <ZOVText v4 bold accessibilityRole="header" textKey={description} style={styles.description} />
      <ZOVCard base style={styles.card}>
        <ZOVAlert
          v4
          isVisible={isAsking}
          title="cart:alert:delete-basket-products:title"
          text="cart:alert:delete-basket-products:text"
          textParams={{ sellerName: name }}
          actionsTextStyle={{ color }}
          onConfirm={empty}
          onCancel={() => setIsAsking(false)}
        />
        <SellerHeaderCard
          sellerName={name}
          basketId={basketId}
          cardIsExpanded={isExpanded}
          isReadOnly={isReadOnly}
          toggleExpand={() => setIsExpanded(!isExpanded)}
          closeCart={closeCart}
          isShowingDeliveryScheduleInfoMissingAlert={isShowingDeliveryScheduleInfoMissingAlert}
        />
        {!hasAvailable && (
          <>
            {line}
            <SellerAvailabilityInformationCard />
          </>
        )}
        {isExpanded && (
          <>
            {hasAvailable && (
              <>
                {line}
                <SellerPricingInformationCard
                  isReadOnly={isReadOnly}
                  isShowingAlert={isShowingDeliveryScheduleInfoMissingAlert}
                />
                {isReadOnly && !isLegacy && (
                  <>
                    {line}
                    <SellerPaymentSelected />
                  </>
                )}
              </>
            )}
            {line}
            <SellerDeliveryInformationCard isReadOnly={isReadOnly} />
            {line}
            <SellerProductListCard isReadOnly={isReadOnly} />
            {line}
            <View style={[common.row, hasLargeText && styles.stacked]}>
              {isReadOnly ? (
                <View />
              ) : (
                <ZOVTouchable
                  onPress={() => setIsAsking(true)}
                  accessibilityLabel={`${getText('common:remove')} ${name}`}
                  style={styles.empty}
                >
                  <ZOVText v4 semiBold accessible={false} textKey="common:remove" style={styles.warning} />
                  <ZOVIcon name="lixeira" size={18} style={styles.warning} />
                </ZOVTouchable>
              )}
              <AddMoreProducts closeCart={closeCart} />
            </View>
          </>
        )}
      </ZOVCard>
    </View>
  );
}, select);

/** Provides a seller's card with its basket's id. */
export const SellerProviderMemoized = memo(function SellerProvider({
  id,
  ...card
}: Omit<Own, 'basketId'> & { readonly id: string | number }) {
  // The same id goes into the context and into the prop that the header and the deletion use, so
  // both refer to one basket. `memo` compares the props shallowly, so a new `closeCart` on each
  // render of the parent would defeat it.
  return (
    <SellerCardContext.Provider value={id}>
      <ZOVSellerCard {...card} basketId={id} />
    </SellerCardContext.Provider>
  );
});

/**
 * The remove button is 44 high for the finger, but its margins of -12 above and below give back
 * 24, so it takes up 20 in the row, the line height of its text.
 */
const styles = createStyles({
  description: { marginBottom: 8, fontSize: 16, lineHeight: 24, color: '$graphiteV2Colors' },
  card: { padding: 16 },
  empty: { minHeight: 44, marginVertical: -12, flexDirection: 'row', alignItems: 'center', gap: 6 },
  stacked: { flexDirection: 'column', alignItems: 'flex-start', gap: 20 },
  warning: { fontSize: 14, lineHeight: 20, color: '$warningDefaultColor' },
});

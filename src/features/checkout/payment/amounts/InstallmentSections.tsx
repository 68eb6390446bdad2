/*
 * Renders the choice of installments on the payment screens: a dropdown for each basket, with an
 * optional heading that names the delivery. The group sections read the offered installments from
 * the payment state and show a loader while amounts or options are being loaded. Each dropdown
 * reads its basket's choice from the same state and dispatches changes to it, so nothing is kept
 * locally. The heading and the dropdown are tied together only by the basket id.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { ZOVDropdown } from '@/components/forms/ZOVDropdown';
import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { ZOVImage } from '@/components/media/ZOVImage';
import { ZOVText } from '@/components/text/ZOVText';
import { selectCurrentRunning } from '@/core/shop/selectors';
import { getStoreColor } from '@/core/shop/storeTheme';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { createStyles, styleText } from '@/theme/createStyles';
import { ImageManagerService } from '@/utils/ImageManagerService';

import { selectInstallment } from '../actions';
import { installmentText, useInstallment, useIsSplitFetching, useSplitDescription } from './installmentHooks';
import type { BasketInstallments } from './installments';

/**
 * Fills the inside of a circle exactly: 48 wide less a border of 3 on both sides leaves 42.
 */
const PRODUCT_THUMB_SIZE = 42;
const SHOWN_PRODUCTS = 2;
/** With their margins. */
const HEADING_HEIGHT = 64;
/**
 * These heights only size the loaders. The heading's 64 is its top margin of 16 plus a circle of
 * 48, so it has to follow the styles below, or the screen jumps when the options arrive.
 */
const DROPDOWN_HEIGHT = 60;
/** `ZOVDropdown` accepts no null as a value. */
const SINGLE = 'single';

const useInstallments = () => useAppSelector(({ payment }) => payment.installment.installments);
/**
 * A null store becomes undefined before it is passed on.
 */
const useStoreColor = () => getStoreColor(useAppSelector(selectCurrentRunning) ?? undefined);
const Loader = ({ height }: { readonly height: number }) => <ZOVLoader color={useStoreColor()} style={{ height }} />;

/** Dropdown with the installment options of one basket. */
export function InstallmentDropdownSection({ basketId, installmentOptions }: BasketInstallments) {
  const dispatch = useAppDispatch();
  const { selectedByBasketId } = useInstallment({ basketId });
  // Undefined means that nothing was chosen yet, whereas null is a real choice: the single
  // payment. A plain truthiness test would mix them up.
  const isChosen = selectedByBasketId !== undefined;
  useEffect(() => {
    // Preselects the single payment once options exist. This also runs again when the reducer
    // drops a choice that is no longer offered, for example 6 installments after the amount has
    // fallen.
    if (installmentOptions.length > 0 && !isChosen) dispatch(selectInstallment({ id: null, basketId }));
  }, [dispatch, basketId, installmentOptions, isChosen]);
  return (
    <ZOVDropdown
      storeColor={useStoreColor()}
      hasScrollIndicatorAnimation
      options={installmentOptions.map((option) => ({ value: option.id ?? SINGLE, label: installmentText(option) }))}
      selectedValue={selectedByBasketId ?? SINGLE}
      onChange={({ value }) => dispatch(selectInstallment({ id: value === SINGLE ? null : value, basketId }))}
      wrapperStyle={styles.dropdown}
      testID="checkout:payment:installments"
    />
  );
}

/** Names the delivery that the installments below belong to. */
export function InstallmentHeadingSection({ basketId }: Pick<BasketInstallments, 'basketId'>) {
  // Both hooks have to run before the early return below, so that their order stays the same on
  // every render.
  const color = styleText(useStoreColor());
  // Strict comparison: the id must have the same type as in the cart, which the saga ensures by
  // mapping the response's ids back to the cart's.
  const basket = useSplitDescription().basketsWithDescriptions.find(({ id }) => id === basketId);
  if (!basket) return null;
  // Three products give two thumbnails and the dots; two products give no dots.
  const products = basket.productList ?? [];
  return (
    <View style={styles.heading}>
      <View style={styles.names}>
        <ZOVText v4 textKey={basket.deliveryOrder} style={[styles.name, { color }]} />
        <ZOVText v4 bold textKey={basket.deliverySeller} style={[styles.name, { color }]} />
      </View>
      {products.slice(0, SHOWN_PRODUCTS).map(({ id, thumbPath }, i) => (
        <View key={id} style={[styles.circle, { zIndex: SHOWN_PRODUCTS - i }]}>
          <ZOVImage
            source={{ uri: ImageManagerService.resolvePath(thumbPath ?? '') }}
            resizeMode="contain"
            style={styles.product}
          />
        </View>
      ))}
      {products.length > SHOWN_PRODUCTS && (
        <View style={styles.circle}>
          <ZOVText v4 accessible={false} textKey="•••" style={{ color }} />
        </View>
      )}
    </View>
  );
}

/** For the department stores: one choice for the whole cart. */
export function InstallmentGroupLegacySection() {
  // The list has one entry here, for the whole cart. It is empty after a reset, and then the
  // loader stays.
  const [first] = useInstallments();
  if (useIsSplitFetching() || !first) return <Loader height={DROPDOWN_HEIGHT} />;
  return <InstallmentDropdownSection {...first} />;
}

/** For the grocery store: one choice for each delivery. */
export function InstallmentGroupSection() {
  const installments = useInstallments();
  // Reserves the room of one delivery, 64 + 60 = 124, since the number of deliveries may still
  // change.
  if (useIsSplitFetching()) return <Loader height={HEADING_HEIGHT + DROPDOWN_HEIGHT} />;
  return installments.map((basket) => (
    <View key={basket.basketId}>
      <InstallmentHeadingSection basketId={basket.basketId} />
      <InstallmentDropdownSection {...basket} />
    </View>
  ));
}

/**
 * Each circle pulls the next one 18 over itself, and the falling zIndex keeps the first on top.
 * The heading's right padding of 18 makes up for the last circle's negative margin.
 */
const styles = createStyles({
  dropdown: { marginTop: 8, paddingVertical: 4, paddingHorizontal: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', marginTop: 16, paddingRight: 18 },
  names: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20 },
  circle: {
    width: 48,
    height: 48,
    marginRight: -18,
    borderWidth: 3,
    borderRadius: 24,
    borderColor: '$silverV2Colors',
    backgroundColor: '$white',
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  product: { width: PRODUCT_THUMB_SIZE, height: PRODUCT_THUMB_SIZE },
});

/*
 * Shows the paid order as a receipt and decides on leaving whether its state is kept or cleared.
 * Date and time come from the finished payment, the products and totals from the cart, and the
 * heading depends on whether the coffee order has returned a number. The button at the foot and
 * the hardware back button share one callback, so neither can skip the clean-up. All of it reads
 * live state, which is why the resets belong to leaving and not to opening the screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { BackHandler, Image, View } from 'react-native';

import { images } from '#images';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVScanGoModes } from '@/core/enums/ZOVScanGoModes';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import type { OrderInProgressParams } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { resetCoffeeOrder, setAlcoholicBeverageFlag } from '@/features/scan/scanCart/actions';
import { selectScanCart, selectScanCartState } from '@/features/scan/scanCart/selectors';
import { selectScanStore } from '@/features/scan/scanStore/selectors';
import { ZOVOrderResume } from '@/features/scan/summary/ZOVOrderResume';
import { ZOVProductsListCard } from '@/features/scan/summary/ZOVProductsListCard';
import { createStyles, styleText } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import { postponeOrder, resetPayment, setOrderStage } from '../actions';
import { useConclusionReport } from './checkoutReports';
import { CoffeeOrderNotice } from './CoffeeOrderNotice';

const TEXTS = 'scan-and-go:order-finish';

/** The receipt, which an employee checks at the exit. */
function ScanAndGoOrderDetailScreen({ route, sendToAnalytics }: ScreenProps<OrderInProgressParams>) {
  const dispatch = useAppDispatch();
  const cart = useAppSelector(selectScanCart);
  const { storeInfo, currentMode } = useAppSelector(selectScanStore);
  const { coffeeOrder, hasCoffeeOrderFailed } = useAppSelector(selectScanCartState);
  // finishedOrder may lack the sale's date and time; the summary then gets empty strings instead
  // of undefined.
  const { soldDate = '', soldTime = '' } = useAppSelector(({ scanPayment }) => scanPayment.finishedOrder);
  useConclusionReport(sendToAnalytics);

  // Outside the store the paid coffee can't be ordered: the next store's code leads back to it.
  const isCoffeeLeft = !!route.params?.isReopened && hasCoffeeOrderFailed;
  // Both conditions of isCoffeeLeft are needed to keep the order: a receipt that was reopened and
  // a coffee order marked as failed. The stage then stays set, and findOrderScreen answers the
  // next scan of a store's code with showReceipt. In the other cases the purchase ends here.
  const leave = useCallback(() => {
    if (isCoffeeLeft) dispatch(postponeOrder());
    else {
      // saveOrder drops the stored order only when the stage is empty and sentOptionCodes has no
      // entries, so clearing the stage alone doesn't suffice while codes remain.
      dispatch(setOrderStage(null));
      dispatch(resetCoffeeOrder());
      dispatch(resetPayment());
    }
    // Shows the warning about alcoholic beverages again in the next purchase.
    if (currentMode !== ZOVScanGoModes.VIRTUAL_MENU) dispatch(setAlcoholicBeverageFlag(false));
    replaceToHome();
    // Tells BackHandler that the press is handled, so the default navigation doesn't run on top of
    // replaceToHome. The button ignores the value.
    return true;
  }, [dispatch, currentMode, isCoffeeLeft]);
  // Listens only while the receipt has focus, and registers again when leave changes, so a press
  // acts on the current isCoffeeLeft and currentMode.
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', leave);
      return () => subscription.remove();
    }, [leave]),
  );

  // coffeeOrder has a `data` key only in some of its states, hence the check before reading it.
  // With an orderId of 57, the heading uses scan-and-go:order-finish:order-id and receives 57 as
  // its parameter; without one, the general title and subtitle appear.
  const orderId = 'data' in coffeeOrder ? coffeeOrder.data?.orderId : undefined;
  const products = cart?.productList ?? [];
  return (
    <StepPage style={styles.page} foot={<MainButton text="common:back-to-home" onPress={leave} />}>
      <View style={styles.done}>
        <View style={styles.badge}>
          <ZOVIcon name="checked2" size={40} color={styleText('$white')} />
        </View>
        <ZOVText
          v4
          bold
          center
          accessibilityRole="header"
          textKey={orderId ? `${TEXTS}:order-id` : `${TEXTS}:general-title`}
          textParams={{ orderId }}
          style={styles.title}
        />
        <ZOVText
          v4
          center
          textKey={orderId ? `${TEXTS}:order-description` : `${TEXTS}:general-subtitle`}
          style={styles.subtitle}
        />
      </View>
      <ZOVCard base style={styles.coupon}>
        <Image source={images.QRCODE_FINISH} resizeMode="contain" style={styles.picture} />
      </ZOVCard>
      <CoffeeOrderNotice />
      <ZOVOrderResume
        storeName={storeInfo.name}
        orderDate={soldDate}
        orderTime={soldTime}
        itemQuantity={products.length}
        totalPrice={cart?.totalPrice}
        discount={cart?.totalDiscount}
        totalPricePromotion={cart?.totalPricePromotion}
      />
      <ZOVProductsListCard title="scan-and-go:order-sumary:title:items-details" products={products} />
    </StepPage>
  );
}

export const ScanAndGoOrderDetailScreenConnected = withBaseScreen<OrderInProgressParams>(ScanAndGoOrderDetailScreen, {
  hasFlagSecure: true,
});

/**
 * Some numbers belong together. coupon moves up by 96 into the bottom padding of 104 in done, so
 * the card overlaps the coloured band without reaching the subtitle. In done, the negative margin
 * widens the background by PAGE_MARGIN on both sides, and the equal padding puts the text back in
 * place. The badge is a circle because its radius of 36 is half of 72.
 */
const styles = createStyles({
  page: { gap: 12, paddingTop: 0 },
  // Large enough for an employee to read it from two steps away.
  done: {
    alignItems: 'center',
    marginHorizontal: -PAGE_MARGIN,
    paddingTop: 24,
    paddingHorizontal: PAGE_MARGIN,
    paddingBottom: 104,
    backgroundColor: '$primaryDarkColorV2Colors',
  },
  badge: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 12,
    borderRadius: 36,
    borderWidth: 4,
    borderColor: '$white',
    backgroundColor: '$primaryColorV2Colors',
  },
  title: { fontSize: 26, lineHeight: 32, color: '$white' },
  subtitle: { marginTop: 4, fontSize: 16, lineHeight: 24, color: '$white' },
  coupon: { alignSelf: 'center', marginTop: -96, padding: 16 },
  picture: { width: 170, height: 170 },
});

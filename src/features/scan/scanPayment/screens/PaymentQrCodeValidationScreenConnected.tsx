/*
 * Guides a customer who has paid through the check at the exit: numbered steps, and a camera whose
 * result is dispatched as validateQrCodePayment. The screen opens locked, with the hardware back
 * button swallowed. Once it counts as reopened, through its route parameter or the app's return to
 * the foreground, both the top bar and the hardware button lead to the home and postpone the
 * order. The order's stage isn't touched here, so the saga that looks for unfinished orders can
 * still find the check.
 */
import { useFocusEffect } from '@react-navigation/native';
import { Fragment, useCallback, useEffect, useLayoutEffect, useState } from 'react';
import { AppState, BackHandler, View } from 'react-native';

import { ZOVCameraModal } from '@/components/popups/ZOVCameraModal';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import { replaceToHome } from '@/core/navigation/fidelityStack';
import type { OrderInProgressParams } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { selectScanCart } from '@/features/scan/scanCart/selectors';
import { createStyles } from '@/theme/createStyles';

import { postponeOrder, validateQrCodePayment } from '../actions';
import { ZOVValidatePaymentStep } from '../ZOVValidatePaymentStep';
import { useConclusionReport } from './checkoutReports';
import { CoffeeOrderNotice } from './CoffeeOrderNotice';

const TEXTS = 'scan-and-go:payment-qrcode-validation';
/**
 * The order sets the numbers on the screen, since the position plus one is shown: the first entry
 * is step 1. Titles also serve as React keys and must stay unique.
 */
const steps = [
  {
    title: 'scan-and-go:payment-qrcode-validation:subtitle1',
    text: 'scan-and-go:payment-qrcode-validation:description1',
  },
  {
    title: 'scan-and-go:payment-qrcode-validation:subtitle2',
    text: 'scan-and-go:payment-qrcode-validation:description2',
  },
  {
    title: 'scan-and-go:payment-qrcode-validation:subtitle3',
    text: 'scan-and-go:payment-qrcode-validation:description3',
  },
] as const;

/**
 * Lets the customer close the screen once the app is opened again: without the code at the exit, a customer who has left
 * the store would find nothing else in the app.
 */
function useWayOut({ navigation, route }: Pick<ScreenProps<OrderInProgressParams>, 'navigation' | 'route'>) {
  const dispatch = useAppDispatch();
  // Goes from false to true but never back while the screen is mounted, so a way out that has been
  // offered isn't withdrawn.
  const [isReopened, setReopened] = useState(!!route.params?.isReopened);
  // Postpones before navigating, so the order is already marked when the home opens.
  // isLastOrderOver reads that mark to ask whether the customer wants a new purchase instead of
  // opening this check again.
  const leave = useCallback(() => {
    dispatch(postponeOrder());
    replaceToHome();
  }, [dispatch]);
  useEffect(() => {
    // Returning from the background is enough to unlock the screen; it doesn't have to be mounted
    // again.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === ZOVAppStateEnum.ACTIVE) setReopened(true);
    });
    return () => subscription.remove();
  }, []);
  useLayoutEffect(() => {
    // Until the screen is reopened, the top bar keeps the parameters it was opened with, and no
    // back action is added to it.
    if (!isReopened) return;
    const title = { text: `${TEXTS}:header` };
    navigation.setParams({ topBar: { title, onBackButtonPress: leave } });
  }, [leave, navigation, isReopened]);
  // Bound to focus, not to mounting: a screen opened above this one must not have its back presses
  // caught here. The listener is registered anew when isReopened changes, because it would
  // otherwise keep the old value.
  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        if (isReopened) leave();
        // Returning true marks the press as handled in both cases. Without it, React Navigation
        // would go back even while the screen is still locked.
        return true;
      });
      return () => subscription.remove();
    }, [leave, isReopened]),
  );
}

/** Asks the customer to scan the QR code at the exit after the payment. */
function PaymentQrCodeValidation({ navigation, route, sendToAnalytics }: ScreenProps<OrderInProgressParams>) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanCart)?.storeId;
  const [isCameraOpen, setCameraOpen] = useState(false);
  useConclusionReport(sendToAnalytics, { nome_tela: `${route.name}-sucesso` });
  useWayOut({ navigation, route });

  const close = () => setCameraOpen(false);
  const read = ({ data }: { readonly data: string }) => {
    // Ignores a code that is reported once the screen has rendered with the camera closed; it
    // would otherwise dispatch the validation again.
    if (!isCameraOpen) return;
    dispatch(validateQrCodePayment(data));
    close();
    sendToAnalytics({ 'u.storeID': storeId, nome_tela: `${route.name}-leitor` });
  };
  return (
    <StepPage isCentred foot={<MainButton text={`${TEXTS}:button:text`} onPress={() => setCameraOpen(true)} />}>
      <CoffeeOrderNotice />
      <ZOVText v4 semiBold center accessibilityRole="header" textKey={`${TEXTS}:title`} style={styles.title} />
      {steps.map(({ title, text }, at) => (
        <Fragment key={title}>
          {at > 0 && <View style={styles.line} />}
          <ZOVValidatePaymentStep stepNumber={at + 1} textSubtitle={title} textDescription={text} />
        </Fragment>
      ))}
      <ZOVCameraModal
        visible={isCameraOpen}
        CameraComponent={ZOVCameraModal.cameraComponent.qrCode}
        text={`${TEXTS}:description2`}
        onRead={read}
        onClose={close}
        onBackButtonPress={close}
      />
    </StepPage>
  );
}

export const PaymentQrCodeValidationScreenConnected = withBaseScreen<OrderInProgressParams>(PaymentQrCodeValidation);

const styles = createStyles({
  title: { marginVertical: 24, fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  line: { width: 2, height: 24, marginVertical: 12, borderRadius: 1, backgroundColor: '$aluminumV2Colors' },
});

/*
 * Shows an intro page whose button opens the camera, and has the code that was read validated. A
 * reading closes the camera, is parsed, and then either goes to validateAlcoholicQrCode or opens
 * an alert about invalid data. Camera and alert are local state, while the running validation
 * comes from the scan cart's state: it puts the button into its loading look and keeps the camera
 * hidden.
 */
import { useEffect, useState } from 'react';
import { Image } from 'react-native';

import { images } from '#images';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVCameraModal } from '@/components/popups/ZOVCameraModal';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { MainButton } from '@/features/scan/frame/MainButton';
import { StepPage } from '@/features/scan/frame/StepPage';
import { validateAlcoholicQrCode } from '@/features/scan/scanCart/actions';
import { selectScanCart, selectScanCartState } from '@/features/scan/scanCart/selectors';
import { createStyles } from '@/theme/createStyles';
import { isObject } from '@/utils/isObject';

const TEXTS = 'scan-and-go:alcoholic-qrcode-validation';
const requiredFields = ['storeId', 'brand', 'id'];

/** Parses JSON, also with single quotes, which some printed codes have. undefined for any other text. */
function parse(text: string): unknown {
  try {
    // For example, {'id': '7'} becomes {"id": "7"}, which JSON.parse accepts.
    return JSON.parse(text.replaceAll("'", '"'));
  } catch {
    // JSON has no undefined, so this can't be confused with a parsed value such as null or false.
    return undefined;
  }
}

/** Asks an employee to approve the cart's alcoholic beverages by showing a code. */
function AlcoholicQrCodeValidation({ route, sendToAnalytics, sendToAnalyticsWithModal }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanCart)?.storeId;
  const { isValidatingAlcoholicQrCode: isValidating } = useAppSelector(selectScanCartState);
  const [modalVisible, setModalVisible] = useState(false);
  const [showQrCodeDataError, setShowQrCodeDataError] = useState(false);
  // Runs again when storeId changes, so a cart that arrives after the first render is reported
  // with its store.
  useEffect(
    () => sendToAnalytics({ 'u.storeID': storeId, nome_tela: `${route.name}-validacao-intro` }),
    [sendToAnalytics, storeId, route.name],
  );

  const close = () => setModalVisible(false);
  function read({ data }: { readonly data: string }) {
    // A reading counts only while the camera is open and no validation runs. The camera may report
    // a code more than once; after close() has been rendered, further readings stop here.
    if (isValidating || !modalVisible) return;
    const code = parse(data);
    // Closes on each accepted reading, also an unusable one, so that the alert doesn't have to
    // compete with the camera. To try again, the customer presses the button once more.
    close();
    // Reports each text that could be parsed, before its fields are checked: {"id": 1} is reported
    // and still ends in the alert, while text that isn't JSON only opens the alert.
    if (code !== undefined) sendToAnalyticsWithModal(`${route.name}-leitura-qr-code`, { 'u.storeID': storeId });
    // isObject has to come first, because the in operator throws on a value such as 7 or null.
    if (isObject(code) && requiredFields.every((key) => key in code)) dispatch(validateAlcoholicQrCode(code));
    else setShowQrCodeDataError(true);
  }

  return (
    <StepPage
      isCentred
      style={styles.page}
      foot={
        <MainButton
          text="scan-and-go:alcoholic-qrcode-validation:button:text"
          loading={isValidating}
          onPress={() => setModalVisible(true)}
        />
      }
    >
      <ZOVText v4 semiBold center accessibilityRole="header" textKey={`${TEXTS}:title`} style={styles.title} />
      <ZOVText v4 center textKey={`${TEXTS}:text`} style={styles.text} />
      <Image source={images.QR_CODE} resizeMode="contain" style={styles.picture} />
      <ZOVCameraModal
        visible={modalVisible && !isValidating}
        CameraComponent={ZOVCameraModal.cameraComponent.qrCode}
        text="scan-and-go:alcoholic-qrcode-validation:qrcode-reader:text"
        onRead={read}
        onClose={close}
        onBackButtonPress={close}
      />
      <ZOVAlert
        v4
        isVisible={showQrCodeDataError}
        title={`${TEXTS}:invalid-data:alert:title`}
        text={`${TEXTS}:invalid-data:alert:text`}
        onConfirm={() => setShowQrCodeDataError(false)}
        onConfirmText={`${TEXTS}:invalid-data:alert:confirm`}
      />
    </StepPage>
  );
}

export const AlcoholicQrCodeValidationScreenConnected = withBaseScreen(AlcoholicQrCodeValidation);

const styles = createStyles({
  page: { gap: 16, paddingHorizontal: 24 },
  title: { fontSize: 24, lineHeight: 32, color: '$graphiteV2Colors' },
  text: { maxWidth: 420, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
  picture: { width: 280, height: 280 },
});

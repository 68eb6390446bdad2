/*
 * Turns camera reads into scan actions and shows the resulting preview over the camera. The reader
 * may report the same code many times, so each read is filtered by time, by the cart's loading
 * state and by the code in the preview. An accepted code vibrates and goes to the store, from
 * where the saga adds it and later fills or closes the preview. A cart error opens an alert, and
 * confirming it clears the error.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Vibration, View } from 'react-native';

import { ZOVBarCodeReader } from '@/components/media/ZOVBarCodeReader';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { type ScreenProps, withBaseScreen } from '@/components/screen/withBaseScreen';
import { pop } from '@/core/navigation/navigate';
import { pushToTypeBarcode } from '@/core/navigation/scanAndGoStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { cleanError } from '@/features/scan/scanCart/actions';
import { selectScanCartState } from '@/features/scan/scanCart/selectors';
import { selectScanStoreId } from '@/features/scan/scanStore/selectors';
import { Motion } from '@/platform/modal/Motion';

import { scanProductBarcode } from '../actions';
import { ZOVCameraCardProduct } from '../preview/ZOVCameraCardProduct';

/** The same code counts again after the camera hasn't seen one for this time. */
const GAP_MS = 1000;
/**
 * Passed to the reader as the area it should ignore.
 */
const COVERED_HEIGHT = 57;
const VIBRATION_MS = 60;

/** Camera that adds each product held in front of it to the cart. */
function CameraScreen({ sendToAnalytics }: ScreenProps) {
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectScanStoreId);
  const { isPreviewVisible, addedProduct, barcode } = useAppSelector(({ scanProduct }) => scanProduct);
  const { isLoading, error } = useAppSelector(selectScanCartState);
  // A ref, because noting a read must not render the camera again.
  const lastSeen = useRef(0);
  useEffect(() => sendToAnalytics({ 'u.storeID': storeId }), [sendToAnalytics, storeId]);

  const read = ({ data }: { readonly data: string }) => {
    const now = Date.now();
    const isStillThere = now - lastSeen.current < GAP_MS;
    // Noted for ignored reads too, so a product held still keeps extending the gap. With reads at
    // 0, 400, 800 and 1500 ms only the first can count, as no gap reaches 1000; a read at 2600 can
    // count again.
    lastSeen.current = now;
    // The time gap applies to any code, not just a repeated one. The comparison with the preview's
    // code still holds after the gap, until closing the preview resets that code to an empty
    // string.
    if (isStillThere || !data || isLoading || data === barcode) return;
    Vibration.vibrate(VIBRATION_MS);
    dispatch(scanProductBarcode(data));
  };

  return (
    <View style={styles.screen}>
      <ZOVBarCodeReader
        text="scan-go:camera:text"
        areaToIgnore={COVERED_HEIGHT}
        onRead={read}
        onClose={() => pop()}
        onTypeBarCode={pushToTypeBarcode}
      />
      {isPreviewVisible && (
        <Motion play="fadeInUp" durationMs={250} style={styles.preview}>
          <ZOVCameraCardProduct product={addedProduct} />
        </Motion>
      )}
      <ZOVAlert
        isVisible={error}
        title="scan:product-not-find-alert:title"
        text="scan:product-not-find-alert:text"
        onConfirm={() => dispatch(cleanError())}
        onConfirmText="scan:product-not-find-alert:confirm"
      />
    </View>
  );
}

export const CameraScreenConnected = withBaseScreen(CameraScreen);

const styles = StyleSheet.create({
  screen: { flex: 1 },
  preview: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});

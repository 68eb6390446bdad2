/*
 * Shows the camera, a loader or an alert, depending on the reader's state. A code that is read
 * goes to the saga as an action; while it is handled the camera is unmounted, so that it can't
 * read another one. An alert keeps the camera away as well, until closing it clears the error.
 */
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';

import { ZOVLink } from '@/components/buttons/ZOVLink';
import { ZOVBlockLoader } from '@/components/loading/ZOVBlockLoader';
import { ZOVQrCodeReader } from '@/components/media/ZOVQrCodeReader';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { pushToBrowser } from '@/core/navigation/openPage';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { setInformationType } from '@/features/stores/tillIdentification/MobilePaymentInformationReducer';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';

import { clearError, qrReaderStart } from '../actions';
import { selectQrReader } from '../selectors';

/** Height of the app's bars, which cover the camera's picture. */
const COVERED_HEIGHT = 119;

/**
 * Reads the QR codes in the stores, which open web pages, scan and go, shop and go, or identify the customer at a till.
 */
function QrCodeReaderScreen() {
  const dispatch = useAppDispatch();
  const { isLoading, errorObj } = useAppSelector(selectQrReader);
  // Must keep its identity between renders, or the effect below would clean up, and so clear the
  // alert, before the screen is left.
  const close = useCallback(() => void dispatch(clearError()), [dispatch]);
  // Returns `close` as the cleanup, so an alert left open doesn't reappear on the next visit.
  useEffect(() => close, [close]);
  // Set only for pages outside the brand; it turns the alert into a question with a cancel button.
  const page = errorObj?.page;

  return (
    <View style={styles.page}>
      <ZOVBlockLoader visible={isLoading} />
      <ZOVAlert
        v4
        isVisible={!!errorObj}
        title={errorObj?.title}
        text={errorObj?.text}
        onConfirm={() => {
          // Clearing the error first is fine, as `page` was read during this render and keeps its
          // value.
          close();
          if (page) void pushToBrowser(page);
        }}
        onConfirmText={errorObj?.button}
        {...(page && { onCancel: close, onCancelText: 'common:cancel' })}
      />
      {!isLoading && !errorObj && (
        <ZOVQrCodeReader
          text="home:buttons:camera-text:qrcode"
          areaToIgnore={COVERED_HEIGHT + screenEdges.bottom}
          onRead={({ data }) => dispatch(qrReaderStart(data))}
        >
          <ZOVLink
            v4
            semiBold
            text="store:qrcodescreen:menu:help"
            onPress={() => dispatch(setInformationType('mobile_payment'))}
            style={styles.help}
          />
        </ZOVQrCodeReader>
      )}
    </View>
  );
}

export const QrCodeReaderScreenConnected = withBaseScreen(QrCodeReaderScreen, { reportsOpening: true });

const styles = createStyles({
  page: { flex: 1, backgroundColor: '$black' },
  help: { marginTop: 24, fontSize: 16, color: '$tertiaryFontColor' },
});

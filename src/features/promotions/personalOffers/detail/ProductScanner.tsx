/*
 * Maps the scan phase to what is on screen. "closed" shows nothing and "refused" shows just the
 * permission alert, while the remaining phases keep the camera modal open. "notFound" and "failed"
 * put their alert inside that modal, so the camera stays mounted beneath and confirming calls
 * resume to go on scanning. The phase itself is changed through the callbacks that come from
 * useProductScan.
 */
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVCameraModal } from '@/components/popups/ZOVCameraModal';
import { goToSettings } from '@/core/device/permissions';

import type { useProductScan } from './useProductScan';

type ProductScannerProps = ReturnType<typeof useProductScan> & { readonly onTypeCode: () => void };

/** Barcode scanner with its messages. */
export function ProductScanner({ phase, close, resume, read, onTypeCode }: ProductScannerProps) {
  const openSettings = () => {
    // Leaves the "refused" phase first, so that the alert is not still open when the customer
    // returns from the settings.
    close();
    void goToSettings();
  };
  return (
    <>
      <ZOVAlert
        v4
        isVisible={phase === 'refused'}
        title="common:camera-permission-denied"
        text="common:enable-camera-permission"
        onConfirm={openSettings}
        onConfirmText="common:activate"
        onCancel={close}
        onCancelText="navigation:back"
      />
      <ZOVCameraModal
        visible={phase !== 'closed' && phase !== 'refused'}
        CameraComponent={ZOVCameraModal.cameraComponent.barCode}
        text="common:instructions:bar-code"
        onRead={read}
        onClose={close}
        onBackButtonPress={close}
        onTypeBarCode={onTypeCode}
      >
        <ZOVAlert
          v4
          isVisible={phase === 'notFound'}
          title="camera:alert:productnotfound:title"
          text="my-discount:offer-detail:bar-code:not-found"
          onConfirm={resume}
          onConfirmText="common:got-it"
        />
        <ZOVAlert
          v4
          isVisible={phase === 'failed'}
          title="common:camera-scan-code-error"
          text="common:camera-scan-code-error:try-again"
          onConfirm={resume}
          onConfirmText="common:got-it"
        />
      </ZOVCameraModal>
    </>
  );
}

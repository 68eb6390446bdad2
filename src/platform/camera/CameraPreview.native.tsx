/*
 * Shows the camera once permission is granted, and passes on detected codes and problems. Mounting
 * checks the permission and asks for it if needed; the granted state then renders the camera view,
 * whose ready event makes the shutter available. The permission request outside the component
 * serves a later retry.
 */
import { type BarcodeType, Camera, CameraView } from 'expo-camera';
import { File } from 'expo-file-system';
import { useEffect, useEffectEvent, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { Linking, StyleSheet } from 'react-native';

import type { CameraShutter, CodeType } from './camera';
import type { CameraPreviewProps } from './CameraPreview';

/**
 * Several code types share one scanner type, so a result can't tell `code39` from `code39mod43`.
 */
const types: Record<CodeType, BarcodeType> = {
  aztec: 'aztec',
  code128: 'code128',
  code39: 'code39',
  code39mod43: 'code39',
  code93: 'code93',
  datamatrix: 'datamatrix',
  ean13: 'ean13',
  ean8: 'ean8',
  interleaved2of5: 'itf14',
  itf14: 'itf14',
  pdf417: 'pdf417',
  qr: 'qr',
  upce: 'upc_e',
};

// Kept outside the component: the system's permission dialog sends the app to the background for a moment, which
// unmounts the preview.
let hasAsked = false;

export function CameraPreview({ side, codeTypes, onCodes, onProblem, shutter }: CameraPreviewProps) {
  const camera = useRef<CameraView>(null);
  const [isAllowed, setAllowed] = useState(false);
  const [isReady, setReady] = useState(false);
  const report = useEffectEvent(onProblem);

  useEffect(() => {
    let isGone = false;
    const ask = async () => {
      let { granted } = await Camera.getCameraPermissionsAsync();
      if (!granted && !hasAsked) {
        // Set before the dialog opens, so a preview mounted again meanwhile doesn't ask a second
        // time.
        hasAsked = true;
        ({ granted } = await Camera.requestCameraPermissionsAsync());
      }
      if (isGone) return;
      if (granted) setAllowed(true);
      else report('refused');
    };
    // After unmounting, a late failure is dropped instead of being reported.
    ask().catch(() => isGone || report('broken'));
    return () => {
      isGone = true;
    };
  }, []);

  useImperativeHandle<CameraShutter | null, CameraShutter | null>(shutter, () => {
    const { current } = camera;
    // `isReady` is a dependency of this handle, so the ref changes from null to a shutter when the
    // camera becomes ready.
    if (!isReady || !current) return null;
    return {
      async take(quality) {
        const { base64, uri } = await current.takePictureAsync({ quality, base64: true });
        // Deletes the photo file that the system has saved.
        if (uri) new File(uri).delete();
        if (!base64) throw new Error('the camera gave no picture');
        // The preview is paused after the picture is taken, and a failed capture leaves it
        // running.
        await current.pausePreview();
        return base64;
      },
      resume: () => void current.resumePreview(),
    };
  }, [isReady]);

  // The joined text keeps the settings object the same when a parent passes a new array with equal
  // contents. An empty list becomes one empty text, which matches no type and yields an empty list
  // again.
  const wanted = codeTypes.join();
  const settings = useMemo(
    () => ({ barcodeTypes: wanted.split(',').flatMap((type) => types[type as CodeType] ?? []) }),
    [wanted],
  );

  if (!isAllowed) return null;
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={side}
      mute
      barcodeScannerSettings={settings}
      onBarcodeScanned={({ type, data, bounds }) => {
        // iOS omits the leading zero of an EAN-13.
        const isShort = type === types.ean13 && data.length === 12;
        onCodes([{ data: isShort ? `0${data}` : data, bounds }]);
      }}
      onCameraReady={() => setReady(true)}
      onMountError={() => onProblem('broken')}
    />
  );
}

export async function requestCameraAccess() {
  const { canAskAgain } = await Camera.getCameraPermissionsAsync();
  await (canAskAgain ? Camera.requestCameraPermissionsAsync() : Linking.openSettings());
}

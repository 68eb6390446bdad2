/*
 * Shows the code readers, the camera's problem screens and the QR code drawings as a set of phone
 * screens. Loading the module also replaces the browser's getUserMedia, so that a reader which
 * asks for a camera on a machine without one gets a drawn film. Codes that a reader reports go
 * through the callback from Reading into its state and are listed over the picture. The other
 * screens get handlers that do nothing.
 */
import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { CameraProblemSection } from '@/components/media/CameraProblemSection';
import type { ReadCode } from '@/components/media/useInboundContent';
import { ZOVBarCodeReader } from '@/components/media/ZOVBarCodeReader';
import { ZOVQRCode } from '@/components/media/ZOVQRCode';
import { ZOVQrCodeReader } from '@/components/media/ZOVQrCodeReader';
import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVCameraModal } from '@/components/popups/ZOVCameraModal';

import { phones } from './Phones';

const ignore = () => {};

/**
 * The entries are functions that run later, at render, which is why they can use Dark although it
 * is defined further down.
 */
export const KitCamera = phones({
  'bar-code': () => (
    <Reading>
      {(onRead) => (
        <ZOVBarCodeReader
          text="Aponte a câmera do celular para o código de barras do produto. A leitura é automática."
          onRead={onRead}
          onClose={ignore}
          onTypeBarCode={ignore}
        />
      )}
    </Reading>
  ),
  'qr-code': () => (
    <Reading>
      {(onRead) => (
        <ZOVQrCodeReader
          text="Aponte a câmera do celular para o QR Code. A leitura é automática."
          onRead={onRead}
          onClose={ignore}
        />
      )}
    </Reading>
  ),
  'not-found': () => (
    <SafeAreaProvider>
      <ZOVCameraModal
        visible
        CameraComponent={ZOVCameraModal.cameraComponent.barCode}
        onBackButtonPress={ignore}
        onClose={ignore}
        onRead={ignore}
        text="Aponte a câmera do celular para o código de barras do produto. A leitura é automática."
      >
        <ZOVAlert
          isVisible
          v4
          title="Produto não encontrado"
          text="O código de barras pesquisado não participa desta oferta."
          onConfirmText="Entendi"
          onConfirm={ignore}
        />
      </ZOVCameraModal>
    </SafeAreaProvider>
  ),
  refused: () => <Dark problem="refused" />,
  broken: () => <Dark problem="broken" />,
  code: () => (
    <View style={{ flex: 1, gap: 32, justifyContent: 'center', backgroundColor: '#f2f2f5' }}>
      <ZOVQRCode qrCodeString="https://www.example.com/compra/123456789" isQrCodeValid />
      <ZOVQRCode qrCodeString="https://www.example.com/compra/123456789" onInvalidPress={ignore} />
    </View>
  ),
});

const Dark = ({ problem }: { problem: 'refused' | 'broken' }) => (
  <View style={{ flex: 1, backgroundColor: 'black' }}>
    <CameraProblemSection problem={problem} onRetry={ignore} />
  </View>
);

/** A code reader, and the codes it has read. */
function Reading({ children }: { children: (onRead: (code: ReadCode) => void) => ReactNode }) {
  const [codes, setCodes] = useState<readonly string[]>([]);
  // Returning the same array for a known code lets React skip the update, and it keeps the codes
  // unique, as their use as list keys requires. Reading A, B, A leaves A, B.
  const add = ({ data }: ReadCode) => setCodes((known) => (known.includes(data) ? known : [...known, data]));
  return (
    <View style={{ flex: 1 }}>
      {children(add)}
      <View role="list" style={{ position: 'absolute', bottom: 16, left: 16, gap: 4 }}>
        {codes.map((code) => (
          <Text key={code} role="listitem" style={{ color: 'white' }}>
            {code}
          </Text>
        ))}
      </View>
    </View>
  );
}

/** Without a camera, the page provides a stream that shows a packet on a shelf. */
const openCamera = navigator.mediaDevices?.getUserMedia.bind(navigator.mediaDevices);
// The browser offers no mediaDevices on an insecure address, and then there is nothing to replace.
// The original function is kept bound to its object, since browsers reject the call without it,
// and the replacement calls that copy and not itself.
if (openCamera) {
  navigator.mediaDevices.getUserMedia = (wanted) =>
    openCamera(wanted).catch((error: Error) => {
      // NotFoundError means that no device fits the request. Other failures, such as a refused
      // permission, still reach the caller, so its handling of them stays visible.
      if (error.name !== 'NotFoundError') throw error;
      return film();
    });
}

/**
 * Paints a still scene on a canvas that is not attached to the page and returns it as a video
 * stream, the same kind of result that getUserMedia gives.
 */
function film() {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [780, 1688];
  const picture = canvas.getContext('2d');
  const paint = (color: string, ...[x, y, width, height]: [number, number, number, number]) => {
    if (!picture) return;
    picture.fillStyle = color;
    picture.fillRect(x, y, width, height);
  };
  // The order matters, as later rectangles cover earlier ones: wall, shelf, packet, the packet's
  // upper band, white label, bars.
  const draw = () => {
    paint('#8d7a66', 0, 0, 780, 1688);
    paint('#6f5f4e', 0, 1380, 780, 308);
    paint('#b5483a', 90, 330, 600, 1050);
    paint('#e9dcc3', 90, 330, 600, 190);
    paint('#ffffff', 180, 700, 420, 280);
    // Bars start 6 apart and their widths repeat as 2, 5, 4, 3, so at least 1 of white stays
    // between neighbours. The last starts at 215 + 59 * 6 = 569 and ends at 572, inside the label,
    // which reaches from 180 to 600.
    for (let bar = 0; bar < 60; bar++) paint('#111111', 215 + bar * 6, 735, 2 + ((bar * 7) % 4), 190);
  };
  draw();
  // A canvas stream gets a new frame when the canvas is painted, so the unchanged scene is painted
  // again every 100 ms to match the 10 frames a second asked for below.
  setInterval(draw, 100);
  return canvas.captureStream(10);
}

import { View } from 'react-native';

import { CameraProblemSection } from '@/components/camera/CameraProblemSection';
import { ZOVBarCodeReader } from '@/components/camera/ZOVBarCodeReader';
import { ZOVQRCode } from '@/components/camera/ZOVQRCode';
import { ZOVQrCodeReader } from '@/components/camera/ZOVQrCodeReader';

import { phones } from './Phones';

const ignore = () => {};

export const KitCamera = phones({
  'bar-code': () => (
    <Filmed>
      <ZOVBarCodeReader
        text="Aponte a câmera do celular para o código de barras do produto. A leitura é automática."
        onRead={ignore}
        onClose={ignore}
        onTypeBarCode={ignore}
      />
    </Filmed>
  ),
  'qr-code': () => (
    <Filmed>
      <ZOVQrCodeReader
        text="Aponte a câmera do celular para o QR Code. A leitura é automática."
        onRead={ignore}
        onClose={ignore}
      />
    </Filmed>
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

/** This machine has no camera: the page plays one that looks at a packet on a shelf. */
function Filmed({ children }: { children: React.ReactNode }) {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [780, 1688];
  const picture = canvas.getContext('2d');
  const paint = (color: string, ...[x, y, width, height]: [number, number, number, number]) => {
    if (!picture) return;
    picture.fillStyle = color;
    picture.fillRect(x, y, width, height);
  };
  const film = () => {
    paint('#8d7a66', 0, 0, 780, 1688);
    paint('#6f5f4e', 0, 1380, 780, 308);
    paint('#b5483a', 90, 330, 600, 1050);
    paint('#e9dcc3', 90, 330, 600, 190);
    paint('#ffffff', 180, 700, 420, 280);
    for (let bar = 0; bar < 60; bar++) paint('#111111', 215 + bar * 6, 735, 2 + ((bar * 7) % 4), 190);
  };
  film();
  setInterval(film, 100);
  navigator.mediaDevices.getUserMedia = () => Promise.resolve(canvas.captureStream(10));
  return children;
}

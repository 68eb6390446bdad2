import { type ReactNode, useMemo } from 'react';
import { View } from 'react-native';

import { Vector } from '@/platform/vector/Vector';
import { createStyles } from '@/theme/createStyles';
import { qrCodePath } from '@/utils/qrCodePath';

import { ZOVTouchable } from '../buttons/ZOVTouchable';

export interface ZOVQRCodeProps {
  qrCodeString?: string | undefined;
  /** Whether the code can be used. Otherwise it is covered. */
  isQrCodeValid?: boolean | undefined;
  onInvalidPress?: (() => void) | undefined;
  /** Shown on the card, below the code. */
  children?: ReactNode;
}

const SIZE = 250;

/** QR code on a card, drawn as the scanners at the till require. */
export function ZOVQRCode({ qrCodeString = '', isQrCodeValid = false, onInvalidPress, children }: ZOVQRCodeProps) {
  const code = useMemo(() => (qrCodeString ? qrCodePath(qrCodeString) : null), [qrCodeString]);
  return (
    <View style={styles.shadow}>
      <View style={styles.card}>
        <View accessible accessibilityRole="image" accessibilityLabel="QR Code" style={styles.code}>
          {code && <Vector markup={code.markup} grid={code.grid} fill="black" width={SIZE} height={SIZE} />}
        </View>
        {children}
        {!isQrCodeValid && (
          <ZOVTouchable
            onPress={() => onInvalidPress?.()}
            style={styles.cover}
            accessibilityLabel="QR Code"
            accessibilityState={{ disabled: !onInvalidPress }}
          />
        )}
      </View>
    </View>
  );
}

const styles = createStyles({
  // Separate from the card, since clipping the card's content would also clip its shadow.
  shadow: {
    alignSelf: 'center',
    borderRadius: 10,
    backgroundColor: '$secondaryBackgroundColor',
    shadowColor: '$blackStripe',
    shadowOffset: { width: 0, height: 3 },
    shadowOpacity: 0.27,
    shadowRadius: 4.65,
    elevation: 6,
  },
  card: { padding: 10, borderRadius: 10, overflow: 'hidden' },
  code: { width: SIZE, height: SIZE },
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});

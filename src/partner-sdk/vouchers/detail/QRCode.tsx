/*
 * Draws a text as a black QR code on a white ground and exposes it to screen readers as a single
 * image.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Vector } from '@/platform/vector/Vector';
import { qrCodePath } from '@/utils/qrCodePath';

import { ValuePx } from '../../utils/ValuePx';

interface QRCodeProps {
  /**
   * The default replaces undefined only; an empty string is passed on as it is.
   */
  readonly content?: string;
  readonly size?: number;
}

/** QR code for the partner's scanner. */
export function QRCode({ content = 'No Content', size = 250 }: QRCodeProps) {
  // The path depends on the content alone, so a change of size reuses it.
  const { markup, grid } = useMemo(() => qrCodePath(content), [content]);
  return (
    <View accessible role="img" aria-label="QR Code" style={styles.code}>
      <Vector markup={markup} grid={grid} fill="black" width={ValuePx(size)} height={ValuePx(size)} />
    </View>
  );
}

const styles = StyleSheet.create({ code: { alignSelf: 'center', backgroundColor: 'white' } });

/*
 * Renders a pressable ticket whose outline is computed as SVG markup for the requested width. The
 * frame is positioned absolutely and comes first, so that the two texts lie on top of it and alone
 * take part in the layout.
 */
import { StyleSheet, View } from 'react-native';

import { Vector } from '@/platform/vector/Vector';

import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import { Touchable } from '../design-system/Touchable';
import { formatToThousand } from '../utils/formatToThousand';

interface VoucherProps {
  /** "R$ 50,00" or "15%" */
  readonly worth: string;
  readonly points: number;
  readonly width: number;
  readonly onPress: () => void;
}

const HEIGHT = 87;
/** Width of the part right of the perforation. */
const STUB = 30;

const { grey3 } = OrbyThemeDefault.colorsOrby.greys;

/** Draws `Images.FrameTicket` at the given width. */
function drawFrame(width: number) {
  // Straight edges end 9 units before the border: 8 for the corner's radius and 1 to keep the
  // stroke of width 2 inside. At a width of 160, `right` is 151, `bottom` 78 and `cut` 130, with
  // notches from 124 to 136.
  const [right, bottom, cut] = [width - 9, HEIGHT - 9, width - STUB];
  const outline =
    `M9 1H${cut - 6}a6 6 0 0 0 12 0H${right}a8 8 0 0 1 8 8V${bottom}a8 8 0 0 1-8 8` +
    `H${cut + 6}a6 6 0 0 0-12 0H9a8 8 0 0 1-8-8V9a8 8 0 0 1 8-8Z`;
  return (
    `<g fill="none" stroke="${grey3}" stroke-width="2"><path d="${outline}"/>` +
    `<path d="M${cut} 14V${HEIGHT - 12}" stroke-dasharray="1 6" stroke-linecap="round"/></g>`
  );
}

/** A shopping voucher in the shape of a ticket. */
export const Voucher = ({ worth, points, width, onPress }: VoucherProps) => (
  <Touchable onPress={onPress} style={[styles.ticket, { width }]}>
    <View style={styles.frame}>
      <Vector markup={drawFrame(width)} grid={[width, HEIGHT]} width={width} height={HEIGHT} />
    </View>
    <Text bold type="h4" align="center" colorName="secondary">
      {worth}
    </Text>
    <Text type="cap1" align="center">{`por ${formatToThousand(points)} orby`}</Text>
  </Touchable>
);

/**
 * The right padding equals the stub, so the texts are centred left of the perforation.
 */
const styles = StyleSheet.create({
  ticket: { minHeight: HEIGHT, justifyContent: 'center', paddingLeft: 4, paddingRight: STUB },
  frame: { position: 'absolute', top: 0, left: 0 },
});

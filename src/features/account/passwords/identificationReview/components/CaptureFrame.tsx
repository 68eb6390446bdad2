import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles, styleText } from '@/theme/createStyles';

interface Props {
  readonly label: TextKey | undefined;
  /** Whether the frame is taller, for a person instead of a document. */
  readonly isTall: boolean;
}

const MARGIN = 10;

/** Darkens the camera's preview around the frame for the photo, and labels it. */
export function CaptureFrame({ label, isTall }: Props) {
  const { width, height } = useWindowDimensions();
  const frame = { x: MARGIN, y: height / 3.5, width: width - 2 * MARGIN, height: height / (isTall ? 2 : 2.5), rx: 10 };
  return (
    <View style={[StyleSheet.absoluteFill, styles.frame]}>
      <Svg width={width} height={height}>
        <Path
          d={`M0 0H${width}V${height}H0Z${roundedHole(frame)}`}
          fillRule="evenodd"
          fill={styleText('$blackStripe')}
          fillOpacity={0.5}
        />
        <Rect {...frame} fill="none" stroke={styleText('$defaultBorderColor')} strokeWidth={3} />
      </Svg>
      <View style={[styles.band, { top: height / 6.5 }]}>
        {/* Larger text would cover the frame. */}
        <ZOVText v4 medium center maxFontSizeMultiplier={maxFontScale.line} textKey={label} style={styles.label} />
      </View>
    </View>
  );
}

interface RoundedRect {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly rx: number;
}

function roundedHole({ x, y, width, height, rx }: RoundedRect) {
  const [across, down] = [width - 2 * rx, height - 2 * rx];
  const corner = (dx: number, dy: number) => `a${rx} ${rx} 0 0 1 ${dx} ${dy}`;
  return [
    `M${x + rx} ${y}h${across}${corner(rx, rx)}v${down}${corner(-rx, rx)}`,
    `h${-across}${corner(-rx, -rx)}v${-down}${corner(rx, -rx)}Z`,
  ].join('');
}

const styles = createStyles({
  frame: { pointerEvents: 'none' },
  band: { position: 'absolute', right: 24, left: 24 },
  label: { fontSize: 16, lineHeight: 22, color: '$tertiaryFontColor' },
});

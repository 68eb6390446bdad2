import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Rect } from '@/platform/camera/camera';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';
import { CameraMaskSection } from './CameraMaskSection';
import { ZOVCamera, type ZOVCameraProps } from './ZOVCamera';

interface CodeReaderProps extends Omit<ZOVCameraProps, 'children' | 'alternative'> {
  region: Rect;
  /** Text key or text of the instruction above the window. */
  text: string;
  /** Covers the top of the preview. */
  header?: ReactNode;
  /** Shown below the window. */
  children?: ReactNode;
}

/** Camera below a mask with a clear window, in which codes are read. */
export const CodeReader = ({ region, text, header, children, ...camera }: CodeReaderProps) => (
  <View style={styles.reader}>
    <ZOVCamera rectOfInterestMask={region} alternative={children} {...camera}>
      <View style={styles.mask}>
        {/* Has the height of the region's top edge, so that the window matches the region on any preview. */}
        <View style={[styles.band, styles.instruction, { height: region.y }]}>
          <ZOVText textKey={text} v4 medium center maxFontSizeMultiplier={maxFontScale.line} style={styles.text} />
        </View>
        <CameraMaskSection mask={region} />
        <View style={[styles.band, styles.below]}>{children}</View>
      </View>
    </ZOVCamera>
    {header && <View style={styles.header}>{header}</View>}
  </View>
);

const styles = createStyles({
  reader: { flex: 1, width: '100%' },
  mask: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  band: { alignItems: 'center', backgroundColor: '$opacityBlackColor' },
  instruction: { justifyContent: 'center' },
  below: { flex: 1 },
  text: { maxWidth: 310, fontSize: 16, lineHeight: 24, color: '$tertiaryFontColor' },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    paddingTop: 20,
    paddingBottom: 5,
  },
});

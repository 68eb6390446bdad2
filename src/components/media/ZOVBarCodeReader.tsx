/*
 * Sets up `CodeReader` for product bar codes: back camera, a wide 3:2 window and a header with a
 * close button and a title. The remaining props pass through to the camera and are spread last, so
 * a caller's `type` or `barCodeTypes` replaces the defaults here.
 */
import { ZOVAspectRatio } from '@/core/enums/ZOVAspectRatio';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';
import { BAR_CODE_TYPE, CAMERA_TYPE } from './cameraTypes';
import { CloseIcon } from './CloseIcon';
import { CodeReader } from './CodeReader';
import { useRectOfInterest } from './useRectOfInterest';
import type { ZOVCameraProps } from './ZOVCamera';

export interface ZOVBarCodeReaderProps extends Omit<ZOVCameraProps, 'children' | 'onRead'> {
  /**
   * Required here, though optional for the camera. It can be called repeatedly for the same code,
   * so the handler has to cope with repeats.
   */
  onRead: NonNullable<ZOVCameraProps['onRead']>;
  /** Text key or text of the instruction. */
  text: string;
  onClose: () => void;
  /** Called when the customer wants to enter the code instead. */
  onTypeBarCode?: (() => void) | undefined;
  /** Height of the covered area at the bottom of the screen. */
  areaToIgnore?: number | undefined;
}

/**
 * Declared outside the component, so that each render passes the same array.
 */
const PRODUCT_CODES = [BAR_CODE_TYPE.ean13, BAR_CODE_TYPE.ean8, BAR_CODE_TYPE.code128];

/**
 * The typing link is given as children, which `CodeReader` uses twice: below the window, and as
 * the alternative when the camera has a problem. `useRectOfInterest` is a hook, so its call has to
 * stay unconditional even though it stands among the props.
 */
export const ZOVBarCodeReader = ({ onClose, onTypeBarCode, areaToIgnore = 0, ...camera }: ZOVBarCodeReaderProps) => (
  <CodeReader
    type={CAMERA_TYPE.back}
    barCodeTypes={PRODUCT_CODES}
    region={useRectOfInterest(ZOVAspectRatio['3:2'], areaToIgnore)}
    header={
      <>
        <CloseIcon onClose={onClose} />
        <ZOVText
          textKey="common:bar-code-reader"
          v4
          semiBold
          maxFontSizeMultiplier={maxFontScale.line}
          style={styles.title}
        />
      </>
    }
    {...camera}
  >
    {onTypeBarCode && (
      <ZOVTouchable onPress={onTypeBarCode} style={styles.link} accessibilityLabel="scan:camera:to-type-barcode">
        <ZOVText textKey="scan:camera:to-type-barcode" v4 semiBold underline style={styles.linkText} />
      </ZOVTouchable>
    )}
  </CodeReader>
);

/**
 * `title` takes the width that the close button leaves in the header's row. The padding of `link`
 * adds 64 points to the height that reacts to touch.
 */
const styles = createStyles({
  title: { flex: 1, fontSize: 14, lineHeight: 24, color: '$tertiaryFontColor' },
  link: { paddingVertical: 32 },
  linkText: { fontSize: 16, color: '$tertiaryFontColor' },
});

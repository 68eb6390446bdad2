import type { ReactNode } from 'react';

import { ZOVAspectRatio } from '@/core/enums/ZOVAspectRatio';

import { BAR_CODE_TYPE, CAMERA_TYPE } from './cameraTypes';
import { CloseIcon } from './CloseIcon';
import { CodeReader } from './CodeReader';
import { useRectOfInterest } from './useRectOfInterest';
import type { ZOVCameraProps } from './ZOVCamera';

export interface ZOVQrCodeReaderProps extends Omit<ZOVCameraProps, 'children' | 'onRead'> {
  onRead: NonNullable<ZOVCameraProps['onRead']>;
  /** Text key or text of the instruction. */
  text: string;
  /** Called by the close button, which is hidden without it. */
  onClose?: (() => void) | undefined;
  /** Height of the covered area at the bottom of the screen. */
  areaToIgnore?: number | undefined;
  /** Shown below the window, and in place of a missing camera. */
  children?: ReactNode;
}

const QR_CODES = [BAR_CODE_TYPE.qr];

export const ZOVQrCodeReader = ({ onClose, areaToIgnore = 0, ...camera }: ZOVQrCodeReaderProps) => (
  <CodeReader
    type={CAMERA_TYPE.back}
    barCodeTypes={QR_CODES}
    region={useRectOfInterest(ZOVAspectRatio['1:1'], areaToIgnore)}
    header={onClose && <CloseIcon onClose={onClose} />}
    {...camera}
  />
);

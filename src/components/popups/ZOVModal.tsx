import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';

import { ModalLayer, type ModalLayerProps } from '@/platform/modal/ModalLayer';

import { ScreenErrorBoundary } from '../screen/ScreenErrorBoundary';
import { ZOVToastrModal } from './ZOVToastrModal';

export interface ZOVModalProps extends Omit<ModalLayerProps, 'backdropColor' | 'backdropOpacity' | 'overlay'> {
  isVisible: boolean;
  children: ReactNode;
  backOpacity?: number | undefined;
  backColor?: ColorValue | undefined;
}

/** Overlay that is mounted only while visible, with a host for toasts above it. */
export const ZOVModal = ({ isVisible, children, backOpacity, backColor, ...others }: ZOVModalProps) =>
  isVisible ? (
    <ModalLayer {...others} backdropOpacity={backOpacity} backdropColor={backColor} overlay={<ZOVToastrModal />}>
      <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
    </ModalLayer>
  ) : null;

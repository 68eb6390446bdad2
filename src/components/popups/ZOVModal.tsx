import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';

import { ModalLayer, type ModalLayerProps } from '@/platform/modal/ModalLayer';

import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { ScreenErrorBoundary } from '../screen/ScreenErrorBoundary';
import { ZOVToastrModal } from './ZOVToastrModal';

export interface ZOVModalProps extends Omit<ModalLayerProps, 'backdropColor' | 'backdropOpacity' | 'overlay'> {
  isVisible: boolean;
  children: ReactNode;
  backOpacity?: number | undefined;
  backColor?: ColorValue | undefined;
}

/**
 * Overlay that is mounted only while visible, with a host for toasts above it. Disappears while its screen is covered,
 * since a message may open another screen.
 */
export const ZOVModal = ({ isVisible, children, backOpacity, backColor, ...others }: ZOVModalProps) =>
  useIsScreenFocused() && isVisible ? (
    <ModalLayer {...others} backdropOpacity={backOpacity} backdropColor={backColor} overlay={<ZOVToastrModal />}>
      <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
    </ModalLayer>
  ) : null;

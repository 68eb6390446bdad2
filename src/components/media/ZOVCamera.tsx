import { type ReactNode, type Ref, useEffect, useState } from 'react';
import { AppState, View } from 'react-native';

import { ZOVAppStateEnum } from '@/core/enums/ZOVAppStateEnum';
import type { CameraProblem, CameraShutter, CameraSide, CodeType, Rect } from '@/platform/camera/camera';
import { CameraPreview } from '@/platform/camera/CameraPreview';
import { createStyles } from '@/theme/createStyles';

import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { CameraProblemSection } from './CameraProblemSection';
import { CAMERA_TYPE } from './cameraTypes';
import { type ReadCode, useInboundContent as inboundContent } from './useInboundContent';

export interface ZOVCameraProps {
  type?: CameraSide | undefined;
  /** Called many times per second while a code is inside the region. */
  onRead?: ((code: ReadCode) => void) | undefined;
  barCodeTypes?: readonly CodeType[] | undefined;
  /** Region of the preview in which codes are read, in points. Without it no code is read. */
  rectOfInterestMask?: Partial<Rect> | undefined;
  /** Takes photos once the camera has started. */
  shutter?: Ref<CameraShutter | null> | undefined;
  /** Rendered on top of the preview. */
  children?: ReactNode;
  /** Alternative to the camera, shown when there is no preview. */
  alternative?: ReactNode;
}

/** Camera preview. Mounted only while the app is in the foreground and its screen has the focus. */
export function ZOVCamera(props: ZOVCameraProps) {
  const isAppActive = useIsAppActive();
  const isScreenFocused = useIsScreenFocused();
  return isAppActive && isScreenFocused ? <RunningCamera {...props} /> : null;
}

function RunningCamera({
  type = CAMERA_TYPE.back,
  onRead,
  barCodeTypes = [],
  rectOfInterestMask = {},
  shutter,
  children,
  alternative,
}: ZOVCameraProps) {
  const [problem, setProblem] = useState<CameraProblem>();
  return (
    <View style={styles.camera}>
      {problem ? (
        <CameraProblemSection problem={problem} onRetry={() => setProblem(undefined)}>
          {alternative}
        </CameraProblemSection>
      ) : (
        <>
          <CameraPreview
            side={type}
            codeTypes={barCodeTypes}
            onCodes={(codes) => {
              const read = inboundContent(codes, rectOfInterestMask);
              if (typeof read === 'object') onRead?.(read);
            }}
            onProblem={setProblem}
            shutter={shutter}
          />
          {children}
        </>
      )}
    </View>
  );
}

function useIsAppActive() {
  const [isActive, setActive] = useState(true);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => setActive(state === ZOVAppStateEnum.ACTIVE));
    return () => subscription.remove();
  }, []);
  return isActive;
}

const styles = createStyles({ camera: { flex: 1, backgroundColor: '$black' } });

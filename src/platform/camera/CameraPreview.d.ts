import type { ReactElement, Ref } from 'react';

import type { CameraProblem, CameraShutter, CameraSide, CodeType, DetectedCode } from './camera';

export interface CameraPreviewProps {
  side: CameraSide;
  codeTypes: readonly CodeType[];
  /** Called repeatedly while codes are in view. */
  onCodes: (codes: DetectedCode[]) => void;
  onProblem: (problem: CameraProblem) => void;
  /** Null until the camera shows a picture. */
  shutter?: Ref<CameraShutter | null> | undefined;
}

/** The camera's picture, filling its parent, without sound. Requests the permission once while the app runs. */
export function CameraPreview(props: CameraPreviewProps): ReactElement | null;

/**
 * Requests the permission again after a refusal, or opens the app's settings if the system no longer shows its dialog.
 */
export function requestCameraAccess(): Promise<void>;

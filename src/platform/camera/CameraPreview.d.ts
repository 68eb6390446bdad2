import type { ReactElement, Ref } from 'react';

import type { CameraProblem, CameraShutter, CameraSide, CodeType, DetectedCode } from './camera';

export interface CameraPreviewProps {
  side: CameraSide;
  codeTypes: readonly CodeType[];
  /** Called again and again while codes are in the picture. */
  onCodes: (codes: DetectedCode[]) => void;
  onProblem: (problem: CameraProblem) => void;
  /** Stays empty until there is a picture. */
  shutter?: Ref<CameraShutter | null> | undefined;
}

/** The camera's picture over its whole parent. It asks for the permission, once in a run of the app, and has no sound. */
export function CameraPreview(props: CameraPreviewProps): ReactElement | null;

/** Asks again after a refusal, or opens the app's settings where the system no longer lets the app ask. */
export function requestCameraAccess(): Promise<void>;

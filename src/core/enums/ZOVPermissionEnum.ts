/**
 * Identifies device permissions; `LOCATION` alone has an upper-case value, so compare with the
 * constants.
 */
export const ZOVPermissionEnum = {
  LOCATION: 'LOCATION_WHEN_IN_USE',
  CAMERA: 'camera',
  MICROPHONE: 'microphone',
  SPEECH_RECOGNITION: 'speechRecognition',
} as const;
export type ZOVPermissionEnum = (typeof ZOVPermissionEnum)[keyof typeof ZOVPermissionEnum];

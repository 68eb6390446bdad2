import { ZOVAlert } from '@/components/popups/ZOVAlert';

interface Props {
  readonly isVisible: boolean;
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

/** Shown when the camera is blocked: only the system settings can allow it again. */
export const CameraPermissionAlert = (props: Props) => (
  <ZOVAlert
    v4
    {...props}
    title="reset-password-photo-review:label-permission-camera-title"
    text="reset-password-photo-review:label-permission-camera-description"
    onConfirmText="reset-password-photo-review:label-permission-camera-confirm"
    onCancelText="reset-password-photo-review:label-permission-camera-cancel"
  />
);

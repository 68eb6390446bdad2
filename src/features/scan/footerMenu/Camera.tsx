/*
 * Button beneath the scanned products that opens the camera; it reads no cart state and so needs
 * no props.
 */
import { pushToCamera } from '@/core/navigation/scanAndGoStack';
import { MainButton } from '@/features/scan/frame/MainButton';
import { createStyles } from '@/theme/createStyles';

export const Camera = () => (
  <MainButton
    text="scan-and-go:menu:footer:scan"
    leftIcon="scan-bar-code"
    onPress={pushToCamera}
    style={styles.button}
  />
);

const styles = createStyles({ button: { margin: 16 } });

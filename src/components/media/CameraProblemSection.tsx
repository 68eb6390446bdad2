/*
 * Explains why there is no camera preview and offers one button to get it back. The kind of
 * problem selects the texts and also what the button does first: a refused permission is requested
 * again, while a broken camera is simply retried. In both cases control returns to the parent
 * through `onRetry`, and `ZOVCamera` then clears the problem and mounts the preview again.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { CameraProblem } from '@/platform/camera/camera';
import { requestCameraAccess } from '@/platform/camera/CameraPreview';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';

import { ZOVButton } from '../buttons/ZOVButton';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

/**
 * Keyed by the values of `CameraProblem`, so a new kind of problem needs an entry here before it
 * can be shown.
 */
const texts = {
  refused: {
    title: 'common:camera-permission-denied',
    text: 'common:enable-camera-permission',
    button: 'common:activate',
  },
  broken: { title: 'camera:unavailable:title', text: 'camera:unavailable:text', button: 'common:try-again' },
};

interface CameraProblemSectionProps {
  problem: CameraProblem;
  onRetry: () => void;
  /**
   * `ZOVCamera` passes its `alternative` here, such as a link for typing the code.
   */
  children?: ReactNode;
}

/** Shown instead of the preview when the permission is missing or the camera fails to start. */
export function CameraProblemSection({ problem, onRetry, children }: CameraProblemSectionProps) {
  const { title, text, button } = texts[problem];
  const retry = () => {
    // Retries whether the request succeeds or fails. The result isn't examined here, since the new
    // preview reports a problem again if there still is one.
    if (problem === 'refused') requestCameraAccess().then(onRetry, onRetry);
    else onRetry();
  };
  return (
    <View style={styles.section}>
      {/* With large text on small phones, the icon would cover the reader's title. */}
      {!useHasLargeText() && <ZOVIcon name="camera" size={44} color={styleText('$tertiaryFontColor')} />}
      <ZOVText textKey={title} v4 semiBold center style={styles.title} />
      <ZOVText textKey={text} v4 center style={styles.text} />
      <ZOVButton text={button} onPress={retry} large containerStyle={styles.button} />
      {children}
    </View>
  );
}

const styles = createStyles({
  section: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  title: { marginTop: 16, fontSize: 18, color: '$tertiaryFontColor' },
  text: { maxWidth: 310, marginTop: 8, marginBottom: 24, fontSize: 14, lineHeight: 20, color: '$tertiaryFontColor' },
  button: { minWidth: 160, justifyContent: 'center' },
});

/*
 * Shows a picture with a loader over it until it has loaded, or the label in its place if loading
 * fails. Both outcomes run through `settle`, so a parent that waits for `onSettle` isn't left
 * hanging by a broken picture.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';

import { ZOVImage, type ZOVImageProps } from '../media/ZOVImage';
import { ZOVText } from '../text/ZOVText';

interface ModalPictureProps extends Pick<ZOVImageProps, 'source' | 'resizeMode'> {
  /** Text shown if the picture fails to load. */
  label?: string | undefined;
  style: StyleProp<ViewStyle>;
  /** Called when the picture has loaded or failed. */
  onSettle?: (() => void) | undefined;
}

export function ModalPicture({ source, resizeMode, label, style, onSettle }: ModalPictureProps) {
  const [state, setState] = useState<'loading' | 'there' | 'failed'>('loading');
  // Returns a handler bound to the next state, which also drops the image's event.
  const settle = (next: typeof state) => () => {
    setState(next);
    onSettle?.();
  };
  return (
    <View style={[style, styles.box]}>
      {state === 'failed' ? (
        <ZOVText center textKey={label} style={styles.label} />
      ) : (
        <ZOVImage
          source={source}
          resizeMode={resizeMode}
          accessibilityLabel={label}
          onLoad={settle('there')}
          onError={settle('failed')}
          style={styles.picture}
        />
      )}
      {state === 'loading' && <ZOVLoader />}
    </View>
  );
}

/**
 * The picture is absolute, so it fills the box without moving the loader from the centre. The box
 * gets its size from `style`.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  label: { padding: 24 },
});

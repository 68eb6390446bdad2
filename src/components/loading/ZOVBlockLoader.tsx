/*
 * Covers the screen with a dimmed modal window and a white box holding a spinner, for as long as
 * `visible` is true. It keeps no state or timer, so the caller has to clear `visible` when the
 * request ends, whether it succeeded or failed.
 */
import { StyleSheet, View } from 'react-native';

import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import { ModalWindow } from '@/platform/modal/ModalWindow';
import type { ColorName } from '@/theme/styleVariables';

import { ZOVLoader } from './ZOVLoader';

export interface ZOVBlockLoaderProps {
  visible?: boolean | undefined;
  /**
   * Text key shown under the spinner and read out as the window's label. If empty or absent, the
   * label falls back to `loading` and no text is shown.
   */
  textContent?: string | undefined;
  color?: ColorName | undefined;
}

/** Blocks all presses while a request is running. */
export function ZOVBlockLoader({ visible, textContent, color }: ZOVBlockLoaderProps) {
  if (!visible) return null;
  return (
    <ModalWindow isAboveAll onRequestClose={undefined} label={getText(textContent || 'loading')}>
      <View style={styles.layer}>
        <View style={styles.box}>
          <View style={styles.spinner}>
            <ZOVLoader color={color} />
          </View>
          {textContent ? <ZOVText center textKey={textContent} style={styles.text} /> : null}
        </View>
      </View>
    </ModalWindow>
  );
}

/**
 * `flex: 1` makes the dimmed layer fill the window. The box is at least 100 by 100 and grows with
 * its text.
 */
const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  box: {
    minWidth: 100,
    minHeight: 100,
    margin: 20,
    borderRadius: 8,
    justifyContent: 'center',
    backgroundColor: 'white',
  },
  spinner: { paddingTop: 10, alignItems: 'center' },
  text: { padding: 20, paddingTop: 10, fontSize: 18 },
});

import { useEffect } from 'react';
import { Platform, type StyleProp, type TextStyle, View } from 'react-native';

import { getText } from '@/core/getText';
import { screenReader } from '@/platform/screenReader/screenReader';
import { createStyles } from '@/theme/createStyles';

import { ZOVText } from '../text/ZOVText';

interface FieldErrorProps {
  id: string;
  /** Text key or text; undefined without an error. */
  error: string | undefined;
  v4?: boolean;
  style?: StyleProp<TextStyle>;
}

/** Error message of the field above, announced when it appears. */
export function FieldError({ id, error, v4, style }: FieldErrorProps) {
  useEffect(() => {
    // The other systems announce changes of a live region themselves.
    if (error && Platform.OS === 'ios') screenReader.announce(getText(error));
  }, [error]);
  return (
    <View id={id} aria-live="polite">
      {error && <ZOVText v4={v4} textKey={error} style={[styles.error, style]} />}
    </View>
  );
}

const styles = createStyles({ error: { marginTop: 3, fontSize: 15, color: '$errorRed' } });

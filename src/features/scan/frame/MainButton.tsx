import type { StyleProp, ViewStyle } from 'react-native';

import { ZOVButton, type ZOVButtonProps } from '@/components/buttons/ZOVButton';
import { createStyles } from '@/theme/createStyles';

interface Props extends Omit<ZOVButtonProps, 'containerStyle' | 'textStyle' | 'large'> {
  readonly style?: StyleProp<ViewStyle>;
}

/** Larger than other buttons, since customers press it with one hand while pushing a trolley. */
export const MainButton = ({ style, ...button }: Props) => (
  <ZOVButton large {...button} textStyle={styles.text} containerStyle={[styles.button, style]} />
);

const styles = createStyles({
  // Lets a long text take two lines.
  button: { alignSelf: 'stretch', height: 'auto', minHeight: 55, margin: 0, paddingVertical: 8 },
  text: { fontSize: 18, lineHeight: 24 },
});

import type { StyleProp, TextStyle } from 'react-native';

import { sheet } from '@/theme/sheet';

import { ZOVLoader } from '../screen/ZOVLoader';
import { ZOVText } from '../text/ZOVText';
import { ZOVButtonFooter, type ZOVButtonFooterProps } from './ZOVButtonFooter';

export interface ZOVStoreButtonFooterProps extends Omit<ZOVButtonFooterProps, 'onPress' | 'children'> {
  onPress?: ZOVButtonFooterProps['onPress'];
  /** Text key. */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Presses then do nothing. */
  isLoading?: boolean;
}

/** What the stores' screens end with. */
export const ZOVStoreButtonFooter = ({
  title = '',
  titleStyle,
  onPress,
  isLoading = false,
  style,
  ...others
}: ZOVStoreButtonFooterProps) => (
  <ZOVButtonFooter
    accessibilityLabel={title}
    accessibilityState={{ busy: isLoading }}
    {...others}
    onPress={(event) => {
      if (!isLoading) onPress?.(event);
    }}
    style={[styles.button, style]}
  >
    {isLoading ? (
      <ZOVLoader color="$tertiaryFontColor" />
    ) : (
      <ZOVText accessible={false} textKey={title} style={[titleStyle, styles.title]} />
    )}
  </ZOVButtonFooter>
);

const styles = sheet({
  button: { maxHeight: 54, backgroundColor: '$ecommercePrimaryColor' },
  title: { fontSize: 20, color: '$tertiaryFontColor' },
});

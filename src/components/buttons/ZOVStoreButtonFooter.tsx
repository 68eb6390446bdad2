/*
 * Adapts the footer button to the shops' colours and adds a loading state. While loading, a
 * spinner replaces the title and presses are dropped here, yet the button isn't disabled and so
 * keeps its colour. An `accessibilityState` from the caller replaces the busy state set here.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { ZOVLoader } from '@/components/loading/ZOVLoader';
import { createStoreStyles } from '@/theme/storeColors';

import { ZOVText } from '../text/ZOVText';
import { ZOVButtonFooter, type ZOVButtonFooterProps } from './ZOVButtonFooter';

export interface ZOVStoreButtonFooterProps extends Omit<ZOVButtonFooterProps, 'onPress' | 'children'> {
  /**
   * May be left out; presses then do nothing but leave the breadcrumb.
   */
  onPress?: ZOVButtonFooterProps['onPress'];
  /** Text key or text. */
  title?: string;
  /**
   * Applied before the built-in title style, so it can't change size, font or colour, but can add
   * other properties such as margins.
   */
  titleStyle?: StyleProp<TextStyle>;
  /** Ignores presses. */
  isLoading?: boolean;
}

/** Footer button of the shops' screens. */
export const ZOVStoreButtonFooter = ({
  title = '',
  titleStyle,
  onPress,
  isLoading = false,
  style,
  ...others
}: ZOVStoreButtonFooterProps) => {
  const styles = useStyles();
  return (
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
        <ZOVLoader size="small" color="$tertiaryFontColor" style={styles.loader} />
      ) : (
        <ZOVText medium accessible={false} textKey={title} style={[titleStyle, styles.title]} />
      )}
    </ZOVButtonFooter>
  );
};

const useStyles = createStoreStyles({
  button: { backgroundColor: '$ecommercePrimaryColor' },
  // As high as the title.
  loader: { height: 24 },
  title: { fontSize: 18, fontFamily: '$primaryFontSemiBoldV2Fonts', color: '$tertiaryFontColor' },
});

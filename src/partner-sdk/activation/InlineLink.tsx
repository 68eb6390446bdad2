/*
 * Renders bold text that acts as a link and can be nested in a sentence, as Consent's children
 * allow. Colour and underline are up to the caller.
 */
import { StyleSheet } from 'react-native';

import { useTouchProps } from '@/platform/touch/touch';

import { type ITextProps, Text } from '../design-system/Text';

interface InlineLinkProps extends Pick<ITextProps, 'type' | 'colorName'> {
  readonly children: string;
  readonly onPress: () => void;
  readonly underlined?: boolean;
}

/** A link within a sentence. */
export function InlineLink({ children, onPress, type, colorName = 'secondary', underlined = false }: InlineLinkProps) {
  // Drops three props and spreads the rest onto Text. tabIndex and onPress come after the spread,
  // so they win over values in it.
  const { ref: _ref, onLayout: _onLayout, hitSlop: _hitSlop, ...help } = useTouchProps({ accessibilityRole: 'link' });
  return (
    <Text
      bold
      type={type}
      colorName={colorName}
      {...help}
      tabIndex={0}
      onPress={onPress}
      style={underlined && styles.underlined}
    >
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });

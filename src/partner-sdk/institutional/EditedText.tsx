import { type StyleProp, type TextStyle, View } from 'react-native';

import { Html } from '../design-system/Html';
import { Text, type ITextProps } from '../design-system/Text';

interface EditedTextProps extends Omit<ITextProps, 'children'> {
  /** Missing while loading, or when the content system has no text. */
  readonly html: string | undefined;
  readonly htmlStyle?: StyleProp<TextStyle>;
  /** Fallback text. */
  readonly children: string;
}

/** HTML text from the content system with a built-in fallback. */
export function EditedText({ html, htmlStyle, role, style, ...others }: EditedTextProps) {
  if (!html) return <Text {...others} role={role} style={style} />;
  return (
    <View accessible={role === 'heading'} role={role} style={style}>
      <Html html={html} style={htmlStyle} />
    </View>
  );
}

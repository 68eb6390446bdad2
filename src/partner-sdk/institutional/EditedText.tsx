import { type StyleProp, type TextStyle, View } from 'react-native';

import { Html } from '../design-system/Html';
import { Text, type ITextProps } from '../design-system/Text';

interface EditedTextProps extends Omit<ITextProps, 'children'> {
  /** Absent until the business has written one, or it has arrived. */
  readonly html: string | undefined;
  readonly htmlStyle?: StyleProp<TextStyle>;
  /** Stands there meanwhile. */
  readonly children: string;
}

/** A text with marks that the programme's business edits. */
export function EditedText({ html, htmlStyle, role, style, ...others }: EditedTextProps) {
  if (!html) return <Text {...others} role={role} style={style} />;
  return (
    <View accessible={role === 'heading'} role={role} style={style}>
      <Html html={html} style={htmlStyle} />
    </View>
  );
}

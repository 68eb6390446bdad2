import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { ZOVText, type ZOVTextProps } from '@/components/text/ZOVText';
import { getText, type TextParams } from '@/core/getText';

interface Props extends Pick<ZOVTextProps, 'bold' | 'semiBold' | 'center'> {
  readonly title: string;
  readonly text?: string;
  /** Parameters of both texts. */
  readonly params?: TextParams;
  readonly style?: StyleProp<ViewStyle>;
  readonly titleStyle: StyleProp<TextStyle>;
  readonly textStyle?: StyleProp<TextStyle>;
}

/** Title and text of a screen, as one heading for screen readers. */
export function ScreenTitle({ title, text, params, style, titleStyle, textStyle, ...look }: Props) {
  const words = [title, text].filter(Boolean).map((key) => getText(key, params));
  // Browsers announce the heading by its role, and read its content.
  const spoken =
    Platform.OS === 'web'
      ? ({ accessibilityRole: 'header' } as const)
      : { accessible: true, accessibilityLabel: `${words.join(' ')}${getText('accessibility:title:role')}` };
  return (
    <View {...spoken} style={style}>
      <ZOVText v4 {...look} textKey={words[0]} style={titleStyle} />
      {words[1] && <ZOVText v4 center={look.center} textKey={words[1]} style={textStyle} />}
    </View>
  );
}

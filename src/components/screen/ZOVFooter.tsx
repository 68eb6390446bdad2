/*
 * Draws a footer in one of two forms, chosen by `type`: a plain bar that passes its view props on,
 * or a pressable strip with two lines of text and an icon. In the strip the whole surface is one
 * button, read out as a single label.
 */
import { View, type ViewProps } from 'react-native';

import { ZOVFooterTypeEnum } from '@/core/enums/ZOVFooterTypeEnum';
import { getText } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVIcon } from '../text/ZOVIcon';
import { ZOVText } from '../text/ZOVText';

export interface ZOVFooterProps extends ViewProps {
  /**
   * `ZOVFooterTypeEnum.LINK` makes a pressable strip with the four props below. Otherwise the footer is a plain bar.
   */
  type?: string | undefined;
  /**
   * Shown through `textKey` and also passed to `getText` for the label, so both use the same key
   * or text.
   */
  title?: string | undefined;
  text?: string | undefined;
  /**
   * Without an icon its coloured block still takes up its 67 points.
   */
  icon?: IconName | undefined;
  action?: (() => void) | undefined;
}

export function ZOVFooter({ type, title, text, icon, action, style, ...others }: ZOVFooterProps) {
  if (type !== ZOVFooterTypeEnum.LINK) return <View {...others} style={[styles.bar, style]} />;
  // The label joins both lines, so 'Retire na loja' and 'Em duas horas' are read as 'Retire na
  // loja. Em duas horas'. The lines themselves are not accessible, so that they aren't read a
  // second time.
  return (
    <ZOVTouchable
      onPress={action}
      accessibilityLabel={[title, text].map((line) => getText(line)).join('. ')}
      style={styles.link}
    >
      <View style={styles.texts}>
        <ZOVText textKey={title} accessible={false} style={[styles.text, styles.title]} />
        <ZOVText textKey={text} accessible={false} style={styles.text} />
      </View>
      <View style={styles.iconBlock}>{icon && <ZOVIcon name={icon} style={styles.icon} />}</View>
    </ZOVTouchable>
  );
}

const styles = createStyles({
  bar: { flexDirection: 'row', justifyContent: 'center', width: '100%', height: 55 },
  link: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    width: '100%',
    backgroundColor: '$defaultFooterColor',
  },
  texts: { flexShrink: 1, paddingVertical: 11, paddingLeft: 15, backgroundColor: '$primaryFontColor' },
  text: { color: '$tertiaryFontColor' },
  title: { fontFamily: '$quaternaryFont', fontWeight: '700' },
  iconBlock: { width: 67, alignItems: 'center', justifyContent: 'center', backgroundColor: '$secondaryColor' },
  icon: { color: '$tertiaryFontColor' },
});

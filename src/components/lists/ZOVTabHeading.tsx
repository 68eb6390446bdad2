/*
 * Draws a page's title as a tab that can be pressed. The element has two uses: the tab view reads
 * the page's content from its props, while this component draws just the title. Place, selection
 * and callbacks are optional, so a page can be declared without them.
 */
import type { ReactNode } from 'react';
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { TextParams } from '@/core/getText';
import { createStyles } from '@/theme/createStyles';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText, type ZOVTextProps } from '../text/ZOVText';

/**
 * `category` and `children` are taken out of the rest props; otherwise they would reach `ZOVText`,
 * and the page's content would replace or join the title.
 */
export interface ZOVTabHeadingProps extends Omit<
  ZOVTextProps,
  'textKey' | 'textParams' | 'style' | 'onPress' | 'onLayout'
> {
  /** Text key or text. Without it the page has no tab. */
  title: string;
  titleParams?: TextParams;
  style?: StyleProp<TextStyle>;
  /**
   * Comes after `style` and so wins while the tab is selected. It replaces the default colour
   * style rather than adding to it.
   */
  selectedTabStyle?: StyleProp<TextStyle>;
  tabBoxStyle?: StyleProp<ViewStyle>;
  /** Passed to the tab view's `onChangeTab`. */
  category?: unknown;
  /** Content of the page. */
  children?: ReactNode;
  /**
   * Counted from 0 and handed back with each press and layout.
   */
  index?: number;
  isSelected?: boolean;
  onPress?: (index: number) => void;
  onLayout?: (event: LayoutChangeEvent, index: number) => void;
}

/** Title of a tab view's page, with the page's content as children. */
export const ZOVTabHeading = ({
  title,
  titleParams,
  style,
  selectedTabStyle = styles.selected,
  tabBoxStyle,
  category: _category,
  children: _page,
  index = 0,
  isSelected = false,
  onPress,
  onLayout,
  ...others
}: ZOVTabHeadingProps) =>
  title ? (
    <ZOVTouchable
      onPress={() => onPress?.(index)}
      onLayout={(event) => onLayout?.(event, index)}
      accessibilityLabel={title}
      accessibilityLabelParams={titleParams}
      accessibilityRole="tab"
      accessibilityState={{ selected: isSelected }}
      style={[styles.box, tabBoxStyle]}
    >
      <ZOVText
        {...others}
        accessible={false}
        textKey={title}
        textParams={titleParams}
        style={[style, isSelected && selectedTabStyle]}
      />
    </ZOVTouchable>
  ) : null;

const styles = createStyles({
  box: { height: '100%', justifyContent: 'center', paddingHorizontal: 15 },
  selected: { color: '$secondaryColor' },
});

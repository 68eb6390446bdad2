/*
 * Draws options as radio buttons, each with a title, an optional second title and optional content
 * below. The caller holds the selection as an index and hears of presses through
 * `onOptionPressed`. Each option has two parts, the button with the mark and titles, and the
 * children as its sibling; presses on either lead to the same `choose`. Some of the style props
 * replace a default, others are laid over it.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native';

import { getText } from '@/core/getText';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';
import { useStoreText } from '@/theme/storeColors';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { ZOVText } from '../text/ZOVText';
import { spokenRadio } from './spokenRadio';

export interface ZOVRadioButtonGroupProps {
  options: readonly { title: string; secondTitle?: string; children?: ReactNode }[];
  checkedIndex: number | undefined;
  /** Text key or text of the group's label. */
  accessibilityLabel?: string;
  /**
   * Called for unchecked options; pressing the checked one reports nothing.
   */
  onOptionPressed?: (index: number) => void;
  /**
   * Receives the group's role, label and style, and has to render its children, which are the
   * options.
   */
  ContainerComponent?: ComponentType<ViewProps>;
  containerStyle?: StyleProp<ViewStyle>;
  ItemContainerComponent?: ComponentType<ViewProps>;
  ItemContainerComponentStyle?: StyleProp<ViewStyle>;
  itemActiveContainerStyle?: StyleProp<ViewStyle>;
  itemInactiveContainerStyle?: StyleProp<ViewStyle>;
  /** Styles of the mark, and of its content when selected or not. */
  buttonContainerStyle?: StyleProp<ViewStyle>;
  /**
   * This and `clearCircleStyle` replace the default dot and disc completely, so a given style has
   * to set its own size.
   */
  fillCircleStyle?: StyleProp<ViewStyle>;
  clearCircleStyle?: StyleProp<ViewStyle>;
  /**
   * Replaces the default font size, but is laid over the title's own margin and shrinking.
   */
  optionTextStyle?: StyleProp<TextStyle>;
  secondOptionTextStyle?: StyleProp<TextStyle>;
  /** Shows the children of the selected option only. */
  showOnlyChildrenActive?: boolean;
  /**
   * Also removes the second title from the spoken text of the selected option.
   */
  hideSecondTitleOnActive?: boolean;
}

/** Radio group whose options can contain more than a title. */
export function ZOVRadioButtonGroup({
  options,
  checkedIndex,
  accessibilityLabel = '',
  onOptionPressed,
  ContainerComponent = View,
  containerStyle = styles.fill,
  ItemContainerComponent = View,
  ItemContainerComponentStyle,
  itemActiveContainerStyle,
  itemInactiveContainerStyle,
  buttonContainerStyle,
  fillCircleStyle = styles.dot,
  clearCircleStyle = styles.disc,
  optionTextStyle = styles.title,
  secondOptionTextStyle = styles.title,
  showOnlyChildrenActive = false,
  hideSecondTitleOnActive = false,
}: ZOVRadioButtonGroupProps) {
  const ownColor = useStoreText('$primaryColor');
  const markStyle = buttonContainerStyle ?? [styles.mark, { borderColor: ownColor }];
  // Lets the second title wrap to a line of its own when it no longer fits beside the first.
  const hasLargeText = useHasLargeText();
  return (
    <ContainerComponent role="radiogroup" accessibilityLabel={getText(accessibilityLabel)} style={containerStyle}>
      {options.map(({ title, secondTitle, children }, index) => {
        const checked = index === checkedIndex;
        // Shared by the button and the area around the children, so the check for the selected
        // option sits here.
        const choose = () => !checked && onOptionPressed?.(index);
        // One value for the visible and the spoken text, so that the two agree.
        const second = checked && hideSecondTitleOnActive ? undefined : secondTitle;
        return (
          <View key={`${index} ${title}`}>
            <ZOVTouchable
              onPress={choose}
              activeOpacity={checked ? 1 : undefined}
              {...spokenRadio([title, second].map((key) => getText(key)).join(' '), checked)}
            >
              <ItemContainerComponent
                style={[
                  styles.row,
                  ItemContainerComponentStyle,
                  checked ? itemActiveContainerStyle : itemInactiveContainerStyle,
                ]}
              >
                <View style={[styles.titles, hasLargeText && styles.wrapped]}>
                  <View style={styles.option}>
                    <View style={markStyle}>
                      <View style={checked ? fillCircleStyle : clearCircleStyle} />
                    </View>
                    <ZOVText semiBold textKey={title} style={[styles.name, optionTextStyle]} />
                  </View>
                  {second && <ZOVText v4 bold textKey={second} style={[styles.second, secondOptionTextStyle]} />}
                </View>
              </ItemContainerComponent>
            </ZOVTouchable>
            {children && (checked || !showOnlyChildrenActive) && (
              // Beside the radio button, since screen readers ignore content inside it. Buttons among the children
              // handle their own presses.
              <View onStartShouldSetResponder={() => !checked} onResponderRelease={choose}>
                {children}
              </View>
            )}
          </View>
        );
      })}
    </ContainerComponent>
  );
}

/**
 * The mark's border of 14 fills its whole box (28 - 2 × 14 = 0), which makes a solid disc in the
 * border's colour. The content is centred on top of it: a dot of 10 when checked, or a disc of 24
 * when unchecked, which leaves a ring of (28 - 24) / 2 = 2. `flexShrink: 0` keeps both from being
 * squeezed into the empty content area.
 */
const styles = createStyles({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  titles: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 10,
  },
  wrapped: { flexWrap: 'wrap' },
  option: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, marginLeft: 10 },
  second: { flexShrink: 0, marginLeft: 12 },
  title: { fontSize: 17 },
  mark: {
    width: 28,
    height: 28,
    borderWidth: 14,
    borderRadius: 14,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { flexShrink: 0, width: 10, height: 10, margin: 5, borderRadius: 5, backgroundColor: '$whiteIconColor' },
  disc: { flexShrink: 0, width: 24, height: 24, borderRadius: 12, backgroundColor: '$whiteIconColor' },
});

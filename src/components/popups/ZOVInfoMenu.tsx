/*
 * Renders a header icon that opens a box of options grouped into sections. Callers give either
 * `sections` or a single `title` with `options`; both become `blocks`, so the rendering below
 * knows one shape. Open or closed is local state, changed by the icon, by the box's close and
 * leave callbacks, and by choosing an option. Remaining props describe the look and go to each
 * section.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';

import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

import { ZOVTouchable } from '../buttons/ZOVTouchable';
import { type IconStyle, ZOVIcon } from '../text/ZOVIcon';
import { CornerBox } from './CornerBox';
import { type InfoMenuLook, type InfoMenuOption, InfoMenuSection } from './InfoMenuSection';

export interface ZOVInfoMenuProps extends InfoMenuLook {
  options?: readonly InfoMenuOption[] | undefined;
  title?: string | null | undefined;
  /** Replace `title` and `options`. */
  sections?:
    | readonly {
        /**
         * Also the React key, so titles must differ between sections.
         */
        readonly title: string;
        readonly options: readonly InfoMenuOption[];
        readonly hasSeparator?: boolean;
      }[]
    | undefined;
  icon?: IconName | undefined;
  iconStyle?: StyleProp<IconStyle>;
  /**
   * Colours the whole trigger icon.
   */
  dotColor?: StyleVariable | undefined;
  accessibilityLabel?: string | undefined;
  backdropColor?: StyleVariable | undefined;
  /**
   * The default of 0 leaves the backdrop fully transparent, whatever `backdropColor` is.
   */
  backdropOpacity?: number | undefined;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Menu in a header with titled sections. Opens without animation. */
export function ZOVInfoMenu({
  options = [],
  title,
  sections = [],
  icon = 'menu-help',
  iconStyle,
  dotColor = '$darkHeaderTint',
  accessibilityLabel = 'accessibility:menu',
  backdropColor = '$shadowColor',
  backdropOpacity = 0,
  contentContainerStyle,
  ...look
}: ZOVInfoMenuProps) {
  const [isVisible, setIsVisible] = useState(false);
  // A window 360 wide gets the 40 wide trigger, one 375 wide keeps 55.
  const isNarrow = useWindowDimensions().width <= 370;
  const toggle = () => setIsVisible(!isVisible);
  const choose = (option: InfoMenuOption) => {
    // Closes before the callback runs, so the menu is told to close even if the callback throws.
    setIsVisible(false);
    option.callback(option);
  };
  // An empty `sections` array counts as not given and falls back to `title` and `options`.
  const blocks = sections.length > 0 ? sections : [{ title, options, hasSeparator: false }];

  return (
    <>
      <ZOVTouchable
        onPress={toggle}
        accessibilityLabel={accessibilityLabel}
        accessibilityState={{ expanded: isVisible }}
        style={[styles.trigger, isNarrow && styles.narrowTrigger]}
      >
        <ZOVIcon
          name={icon}
          size={StyleSheet.flatten(iconStyle)?.fontSize ?? 20}
          color={styleText(dotColor)}
          style={iconStyle}
        />
      </ZOVTouchable>
      <CornerBox
        isVisible={isVisible}
        onClose={toggle}
        label={accessibilityLabel}
        backdropColor={styleText(backdropColor)}
        backdropOpacity={backdropOpacity}
        style={[styles.box, contentContainerStyle]}
      >
        {blocks.map((block) => (
          <InfoMenuSection key={block.title} {...block} {...look} onChoose={choose} onLeave={toggle} />
        ))}
      </CornerBox>
    </>
  );
}

const styles = createStyles({
  trigger: { width: 55, height: 55, alignItems: 'center', justifyContent: 'center' },
  narrowTrigger: { width: 40 },
  box: { minWidth: 165 },
});

/*
 * Renders a full-width bar with an icon, HTML text, children and an optional chevron side by side.
 * The status picks an entry of `looks`, which gives the background and the default icon. A custom
 * `icon` replaces that icon together with its size and colour, while the background still follows
 * the status.
 */
import { StyleSheet, View } from 'react-native';

import { ValuePx } from '../utils/ValuePx';
import { Html } from './Html';
import { Icon, type IconName, type IconSource } from './icons/Icon';
import { OrbyThemeDefault } from './theme';
import { Touchable, type TouchableProps } from './Touchable';

const { greys, status: colors } = OrbyThemeDefault.colorsOrby;

export interface MessageProps extends TouchableProps {
  status?: 'neutral' | 'success' | 'warning' | 'alert' | undefined;
  /** May contain HTML. */
  text?: string | undefined;
  /** Replaces the icon of the status. */
  icon?: IconSource | undefined;
  /**
   * Applies only to a custom `icon`, as does `iconColor`; the icons in `looks` bring their own
   * values.
   */
  iconSize?: number | undefined;
  iconColor?: string | undefined;
  /**
   * Adds a chevron at the end. It is only a sign and doesn't make the bar pressable.
   */
  showIconNavigation?: boolean | undefined;
}

interface Look {
  readonly backgroundColor: string;
  readonly source: IconName;
  readonly size: number;
  readonly color: string;
}
/**
 * The Record type demands an entry for each status, so adding a status without a look fails to
 * compile.
 */
const looks: Record<NonNullable<MessageProps['status']>, Look> = {
  neutral: { backgroundColor: greys.grey2, source: 'info-circle', size: 20, color: greys.grey5 },
  success: { backgroundColor: colors.successLight, source: 'check-circle', size: 20, color: colors.success },
  warning: { backgroundColor: colors.cautionLight, source: 'exclamation-triangle', size: 20, color: colors.caution },
  alert: { backgroundColor: colors.errorLight, source: 'times-circle', size: 24, color: colors.error },
};

/** Coloured message bar. Can be pressed only with `onPress`. */
export function MessageBar({
  status = 'neutral',
  text,
  icon,
  iconSize = 24,
  iconColor,
  showIconNavigation = false,
  children,
  disabled,
  style,
  ...others
}: MessageProps) {
  // The default covers only a missing status. Any other value from untyped data finds no look, and
  // reading its background colour would throw.
  const look = looks[status];
  return (
    <Touchable
      {...others}
      disabled={disabled}
      touchSoundDisabled={!!disabled}
      style={[styles.band, { backgroundColor: look.backgroundColor }, style]}
    >
      <View style={styles.icon}>
        {icon ? (
          <Icon source={icon} size={ValuePx(iconSize)} color={iconColor} />
        ) : (
          <Icon source={look.source} size={ValuePx(look.size)} color={look.color} />
        )}
      </View>
      {text ? (
        <View style={styles.content}>
          <Html html={text} />
        </View>
      ) : null}
      {children ? <View style={styles.content}>{children}</View> : null}
      {showIconNavigation && (
        <View style={styles.icon}>
          <Icon source="chevron-right" size={ValuePx(18)} color={greys.grey5} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * Text and children both use `content`. Its basis of 0 makes them share the free width equally,
 * whatever their lengths. The icon's box has only a minimum width, so an icon larger than 20
 * widens it.
 */
const styles = StyleSheet.create({
  band: {
    width: '100%',
    minHeight: ValuePx(80),
    flexDirection: 'row',
    alignItems: 'center',
    padding: ValuePx(16),
    paddingRight: ValuePx(8),
  },
  icon: { minWidth: ValuePx(20), alignItems: 'center' },
  content: { flexGrow: 3, flexShrink: 1, flexBasis: 0, marginHorizontal: ValuePx(16) },
});

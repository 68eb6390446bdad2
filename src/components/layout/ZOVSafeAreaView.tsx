import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

type Force = 'always' | 'never';

export interface ZOVSafeAreaViewProps extends Omit<ViewProps, 'style'> {
  /** The top inset applies unless set to "never", the bottom inset only if set to "always". */
  forceInset?: { top?: Force | undefined; bottom?: Force | undefined } | undefined;
  /** Vertical padding replaces the insets. In an array, only the first style counts for that. */
  style?: ViewStyle | readonly (ViewStyle | undefined)[] | undefined;
}

export function ZOVSafeAreaView({ forceInset, style, ...others }: ZOVSafeAreaViewProps) {
  const insets = useSafeAreaInsets();
  const own = (Array.isArray(style) ? style[0] : style) as ViewStyle | undefined;
  const top = forceInset?.top === 'never' ? 0 : insets.top;
  const bottom = forceInset?.bottom === 'always' ? insets.bottom : 0;
  const padding = {
    paddingTop: own?.paddingVertical || own?.paddingTop || top,
    paddingBottom: own?.paddingVertical || own?.paddingBottom || bottom,
  };
  return <View {...others} style={[styles.fill, own, padding]} />;
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

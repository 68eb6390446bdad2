/*
 * Draws the start page: a centred logo, with a frame image along the bottom edge.
 */
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Images } from '../design-system/images/Images';
import { OrbyThemeDefault } from '../design-system/theme';

const logo = Platform.OS === 'ios' ? { width: 228, height: 114 } : { width: 342, height: 182 };

/** The programme's sign, while its own app starts. */
export function SplashScreen() {
  // The frame follows the window's width at a ratio of 166 to 390, so a width of 780 gives a
  // height of 332.
  const { width } = useWindowDimensions();
  return (
    <View accessibilityLabel="Orby" role="img" style={styles.page}>
      <Images.SplashLogo {...logo} />
      <View style={styles.frame}>
        <Images.SplashFrame width={width} height={(width * 166) / 390} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: OrbyThemeDefault.colorsOrby.greys.white,
  },
  frame: { position: 'absolute', right: 0, bottom: 0, left: 0 },
});

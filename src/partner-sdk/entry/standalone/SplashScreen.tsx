/*
 * Shows the logo in the centre of the page and a decorative frame along the bottom edge, both
 * sized from the window's width.
 */
import { Platform, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Images } from '../../design-system/images/Images';
import { OrbyThemeDefault } from '../../design-system/theme';

const LOGO_WIDTH = Platform.OS === 'ios' ? 228 : 342;
const ROOM_BESIDE = 24;

/** Splash screen of the standalone app. */
export function SplashScreen() {
  const { width } = useWindowDimensions();
  // Keeps 24 free on either side. A window 360 wide gives 228 on iOS, but 312 instead of 342
  // elsewhere. The height is half of that.
  const logoWidth = Math.min(LOGO_WIDTH, width - 2 * ROOM_BESIDE);
  // The frame spans the window and keeps its proportions: 390 wide gives 166 high.
  return (
    <View accessibilityLabel="Orby" role="img" style={styles.page}>
      <Images.SplashLogo width={logoWidth} height={logoWidth / 2} />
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

/*
 * Draws the bar above a screen from the route's `topBar` settings: back button, title, buttons on
 * the right and, if `collapse` is set, a panel that opens below them. An opened panel is measured
 * first, and its height then makes the row grow and is reported to the caller. With `hideOnScroll`
 * the caller's animated style and opacity are applied as well, which is why the caller can supply
 * the box component.
 */
import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { type Animated, type StyleProp, useWindowDimensions, View, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Motion } from '@/platform/modal/Motion';
import { styleValue } from '@/theme/createStyles';
import { createStoreStyles } from '@/theme/storeColors';

import type { ZOVSafeAreaViewProps } from '../layout/ZOVSafeAreaView';
import { CollapsableButton } from './CollapsableButton';
import { RenderProp } from './RenderProp';
import type { FramedRoute } from './ScreenParams';
import { TopBarButtons } from './TopBarButtons';
import { topBarColors } from './topBarColors';
import { TopBarTitle } from './TopBarTitle';
import { ZOVHeaderBackButton } from './ZOVHeaderBackButton';

export interface ZOVTopBarProps {
  route: FramedRoute;
  /** Both follow the scroll position if the bar has `hideOnScroll`. */
  interpolateOpacity?: Animated.AnimatedInterpolation<number>;
  headerStyle?: Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  /** Called with the height of the open panel, and with 0 before it opens or closes. */
  onLayoutChange?: (height: number, isOpen: boolean) => void;
  /**
   * Only a `top` of 'never' matters here: it removes the space for the status bar.
   */
  forceInset?: ZOVSafeAreaViewProps['forceInset'];
  /** Must be an animated view if the bar has `hideOnScroll`. */
  Box?: ComponentType<ViewProps>;
}

/** Top bar of a screen, configured by the route param `topBar`. */
export function ZOVTopBar({
  route,
  interpolateOpacity,
  headerStyle,
  onLayoutChange,
  forceInset,
  Box = View,
}: ZOVTopBarProps) {
  const styles = useStyles();
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const window = useWindowDimensions();
  // Remains 0 until the first layout of the panel. It isn't reset on closing, so a second opening
  // starts with the last known height.
  const [panelHeight, setPanelHeight] = useState(0);
  const [isOpen, setIsOpen] = useState(false);

  const topBar = route.params?.topBar ?? {};
  // Must stay below the hooks, since React needs the same hooks in each render. Only an explicit
  // `false` hides the bar, so a route without settings gets the default one.
  if (topBar.visible === false) return null;
  const { type, collapse, hideOnScroll } = topBar;
  const colors = topBarColors(type);
  const barHeight = Number(styleValue('$topBar.height'));
  // With a `topBar.height` of 60 and a panel of 120 the open row is 180 high. Its bottom padding
  // of 120 leaves the upper 60 for the title and the buttons.
  const openHeight = (topBar.height ?? barHeight) + panelHeight;

  // `isOpen` still has the old value in this whole function, so `!isOpen` is the new state in all
  // three calls.
  const toggle = () => {
    // An opening is reported as (0, true) and then, once the panel is laid out, as its height,
    // such as (120, true). A closing is only (0, false), as the panel is gone by then.
    onLayoutChange?.(0, !isOpen);
    setIsOpen(!isOpen);
    collapse?.onToggle?.(!isOpen);
  };
  // Extends far up, to fill the status bar as well.
  const ground = [styles.ground, { height: window.height + barHeight }, colors.background, isOpen && styles.open];

  // The ground is drawn twice. The one in the outer box has the shadow, and the one in the row
  // covers it, takes `overlayStyle` and fades together with the row.
  return (
    <Box
      style={[
        styles.bar,
        { paddingTop: forceInset?.top === 'never' ? 0 : insets.top },
        hideOnScroll && (headerStyle as ViewStyle),
      ]}
    >
      {!topBar.hideShadow && <View style={[ground, styles.shadow]} />}
      <Box
        style={[
          styles.row,
          isOpen && panelHeight > 0 && { height: openHeight, paddingBottom: panelHeight },
          hideOnScroll && { opacity: interpolateOpacity as unknown as number },
        ]}
      >
        <View style={[ground, topBar.overlayStyle]} />
        <View style={styles.left}>
          {!topBar.hideBackButton && (
            <Motion play="fadeInLeftwards" delayMs={20} durationMs={300}>
              <ZOVHeaderBackButton
                testID="topBar:back-button"
                type={type}
                navigation={navigation}
                onBackButtonPress={topBar.onBackButtonPress}
                accessibilityLabel={topBar.backButtonAccessibilityText}
                iconName={topBar.backButtonIcon}
                iconSize={topBar.backButtonIconSize}
                backButtonIconColor={topBar.backButtonIconColor ?? (type ? undefined : styles.back)}
              />
            </Motion>
          )}
          <TopBarTitle title={topBar.title} color={colors.title} isFirst={!!topBar.hideBackButton} />
        </View>
        <TopBarButtons buttons={topBar.rightButtons} />
      </Box>
      <CollapsableButton visible={!!collapse} open={isOpen} onPress={toggle} />
      {isOpen && collapse && (
        <View
          onLayout={({ nativeEvent: { layout } }) => {
            // Called again when the panel's content changes its size, so the caller has to accept
            // more than one height per opening.
            onLayoutChange?.(layout.height, true);
            // The panel is positioned absolutely and adds no height itself, so the row has to make
            // room for it. Its own height doesn't depend on the row, so this doesn't set off
            // further layouts.
            setPanelHeight(layout.height);
          }}
          style={styles.panel}
        >
          <RenderProp by={collapse.component} />
        </View>
      )}
    </Box>
  );
}

/**
 * The bar lies over the screen's content. With `box-none` it takes no touches itself, only its
 * children do, so content under its empty parts can still be pressed.
 */
const useStyles = createStoreStyles({
  bar: { position: 'absolute', top: 0, right: 0, left: 0, zIndex: 1, pointerEvents: 'box-none' },
  ground: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  open: { borderBottomLeftRadius: '$topBar.borderRadius', borderBottomRightRadius: '$topBar.borderRadius' },
  // Not an elevation, which would lift it above the bar on Android.
  shadow: { boxShadow: '0 1px 2px rgba(0, 0, 0, 0.2)' },
  row: { flexDirection: 'row', height: '$topBar.height' },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { color: '$primaryColorV2Colors' },
  panel: { position: 'absolute', right: 0, bottom: 0, left: 0, flexDirection: 'row', paddingBottom: 15 },
});

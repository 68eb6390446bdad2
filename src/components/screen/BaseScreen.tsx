/*
 * Surrounds a screen's content with room for the keyboard, a status bar, safe area edges and a top
 * bar, as the route params ask. With `hideOnScroll` the content goes into a scrolling container
 * that is loaded on demand. Otherwise it sits in a plain view below a fixed bar, with the notices
 * above it. Both branches receive the same `content` element.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';
import { createStyles, styleText } from '@/theme/createStyles';

import { useTabBarVisible } from '../hooks/useTabBarVisible';
import { ZOVSafeAreaView } from '../layout/ZOVSafeAreaView';
import { ZOVStatusBar } from '../layout/ZOVStatusBar';
import { lazyScreen } from './lazyScreen';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';
import { ScreenNotices } from './ScreenNotices';
import type { FramedRoute } from './ScreenParams';
import { useTabBarPadding } from './useTabBarPadding';
import { ZOVTopBar } from './ZOVTopBar';

export interface BaseScreenProps {
  route: FramedRoute;
  /**
   * Has an effect only without `hideOnScroll`, since the other branch renders no notices.
   */
  shouldRenderAbsoluteNoLocationStripe?: boolean;
  children: ReactNode;
}

/** Lazy, since it needs the animation library, which few screens use. */
const ZOVCollapsibleNavbar = lazyScreen(async () => (await import('./ZOVCollapsibleNavbar')).ZOVCollapsibleNavbar);

/** Frame of every screen, added by `withBaseScreen`. The route params `topBar` and `layout` configure it. */
export function BaseScreen({ route, shouldRenderAbsoluteNoLocationStripe = true, children }: BaseScreenProps) {
  // Both params are optional, as is `params` itself, so a route without any gets the defaults
  // below.
  const { topBar, layout } = route.params ?? {};
  const { color, barStyle, translucent } = layout?.statusBar ?? {};
  const paddingBottom = useTabBarPadding(layout);
  // Only an explicit `false` drops the padding for the bar; a missing `topBar` or `visible` counts
  // as shown.
  const isUnderBar = topBar?.visible !== false;
  // Set by the top bar through `onLayoutChange`. A spacer of this height pushes the notices and
  // the content down, and 0 renders no spacer.
  const [panelHeight, setPanelHeight] = useState(0);
  useTabBarVisible(!!layout?.hasTabBar);
  // The boundary sits inside the frame, so the bar stays in place when the content fails to
  // render.
  const content = <ScreenErrorBoundary screenName={route.name}>{children}</ScreenErrorBoundary>;

  return (
    <KeyboardRoom style={styles.fill}>
      <ZOVStatusBar barColor={color} barStyle={barStyle} translucent={translucent} />
      <ZOVSafeAreaView
        forceInset={layout?.forceSafeAreaViewInset}
        style={{ backgroundColor: layout?.backgroundColor ?? styleText('$pearlV2Colors') }}
      >
        {topBar?.hideOnScroll ? (
          <ZOVCollapsibleNavbar route={route} height={topBar.height} layout={layout}>
            {content}
          </ZOVCollapsibleNavbar>
        ) : (
          <>
            <ZOVTopBar route={route} onLayoutChange={setPanelHeight} />
            <View style={[styles.fill, isUnderBar && styles.underBar, { paddingBottom }]}>
              {panelHeight > 0 && <View style={{ height: panelHeight }} />}
              <ScreenNotices isUnderBar={isUnderBar} hasLocationStripe={shouldRenderAbsoluteNoLocationStripe} />
              {content}
            </View>
          </>
        )}
      </ZOVSafeAreaView>
    </KeyboardRoom>
  );
}

const styles = createStyles({
  fill: { flex: 1 },
  underBar: { paddingTop: '$topBar.height' },
});

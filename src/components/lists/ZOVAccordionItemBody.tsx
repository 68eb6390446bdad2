import { type ReactNode, use, useEffect, useState } from 'react';
import { Animated, Easing, type EasingFunction, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { prefersReducedMotion } from '@/platform/modal/Motion';

import { ItemContext } from './ZOVAccordionItem';

export interface ZOVAccordionItemBodyProps {
  collapsed: boolean;
  children: ReactNode;
  /** Height that stays visible while collapsed. */
  collapsedHeight?: number;
  /** In milliseconds. */
  animationDuration?: number;
  easing?: EasingFunction;
  style?: StyleProp<ViewStyle>;
}

/**
 * Animates to the height of its content. While collapsed, the content is unreachable for keyboard and screen readers.
 */
export function ZOVAccordionItemBody({
  collapsed,
  children,
  collapsedHeight = 0,
  animationDuration = 250,
  easing = Easing.out(Easing.cubic),
  style,
}: ZOVAccordionItemBodyProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const [height] = useState(() => new Animated.Value(collapsedHeight));
  const [isMoving, setMoving] = useState(false);
  const [last, setLast] = useState(collapsed);
  if (last !== collapsed) {
    setLast(collapsed);
    setMoving(true);
  }

  const setItemCollapsed = use(ItemContext)?.setCollapsed;
  useEffect(() => setItemCollapsed?.(collapsed), [setItemCollapsed, collapsed]);

  const target = collapsed ? collapsedHeight : contentHeight;
  useEffect(() => {
    if (!isMoving) {
      height.setValue(target);
      return undefined;
    }
    const animation = Animated.timing(height, {
      toValue: target,
      duration: prefersReducedMotion() ? 0 : animationDuration,
      easing,
      // The content below moves along, which can't be animated off the JavaScript thread.
      useNativeDriver: false,
    });
    animation.start(({ finished }) => finished && setMoving(false));
    return () => animation.stop();
    // A new duration or easing applies from the next animation on.
    // oxlint-disable-next-line react/exhaustive-deps
  }, [height, isMoving, target]);

  const isGone = collapsed && !isMoving && collapsedHeight === 0;
  const atRest = collapsed && { height: collapsedHeight };
  return (
    <Animated.View style={[styles.frame, isMoving ? { height } : atRest]}>
      <View
        onLayout={({ nativeEvent }) => nativeEvent.layout.height && setContentHeight(nativeEvent.layout.height)}
        style={[styles.content, style, isGone && styles.gone]}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  content: { flexGrow: 1 },
  gone: { display: 'none' },
});

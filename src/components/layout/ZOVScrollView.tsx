import type { ComponentRef, Ref } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, type ScrollViewProps } from 'react-native';

import { useScrollToFocusedField } from '@/platform/keyboard/useScrollToFocusedField';

const NEAR_THE_END = 350;

export interface ZOVScrollViewProps extends ScrollViewProps {
  /** Called at every scroll event near the end, so the caller must ignore it while loading. */
  onScrollEnd?: (() => void) | undefined;
  ref?: Ref<ComponentRef<typeof ScrollView>> | undefined;
}

export function ZOVScrollView({ onScroll, onScrollEnd, ref, ...others }: ZOVScrollViewProps) {
  const fieldInSight = useScrollToFocusedField(ref);
  const scroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    const { layoutMeasurement, contentOffset, contentSize } = event.nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_THE_END) onScrollEnd?.();
  };
  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="always"
      // Makes iOS scroll the focused field above the keyboard.
      automaticallyAdjustKeyboardInsets
      {...fieldInSight}
      {...others}
      onScroll={scroll}
    />
  );
}

import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { EffectName } from './effects';

export interface EffectHandle {
  readonly play: (effect: EffectName) => void;
}

export interface EffectProps {
  ref?: Ref<EffectHandle>;
  /** Played as soon as the view is there. */
  enter?: EffectName;
  delayMs?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view that moves for a moment on demand, off the JavaScript thread; not at all where motion is reduced. */
export function Effect(props: EffectProps): ReactElement;

import type { ReactElement, ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { EffectName } from './effects';

export interface EffectHandle {
  readonly play: (effect: EffectName) => void;
}

export interface EffectProps {
  ref?: Ref<EffectHandle>;
  /** Played when the view mounts. */
  enter?: EffectName;
  delayMs?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A view that can play a short animation off the JavaScript thread. Plays none if the customer prefers reduced motion.
 */
export function Effect(props: EffectProps): ReactElement;

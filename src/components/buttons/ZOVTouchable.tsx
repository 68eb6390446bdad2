/*
 * Underlies the buttons and links here: it wraps TouchableOpacity and adds press feedback, spoken
 * labels and states, and the time of the last press. The role is settled first, because it selects
 * both the opacity from PressFeedback and the ARIA attribute for a selected element. Props are
 * spread in order, so the computed ones override those a caller passes through.
 */
import { type Ref, use } from 'react';
import {
  type AccessibilityState,
  type HostInstance,
  Platform,
  TouchableOpacity,
  type TouchableOpacityProps,
} from 'react-native';

import { getText, type KeyOrText, type TextParams } from '@/core/getText';
import { drawFocusRing, useTouchProps } from '@/platform/touch/touch';
import { areStylesBuilt, onStylesBuilt, styleText } from '@/theme/createStyles';
import { stripTagFromTextRegex } from '@/utils/patterns';

import { lastPress } from './lastPress';
import { PressFeedback } from './PressFeedback';

export interface ZOVTouchableProps<K = string> extends Omit<
  TouchableOpacityProps,
  'accessibilityLabel' | 'accessibilityState'
> {
  /**
   * The key is required but may be undefined; a press is then not remembered either.
   */
  onPress: TouchableOpacityProps['onPress'];
  /** Text key. Without it, screen readers read the content. */
  accessibilityLabel?: KeyOrText<K> | undefined;
  accessibilityLabelParams?: TextParams | undefined;
  /**
   * Announced only together with an `accessibilityLabel`.
   */
  accessibilityState?: AccessibilityState | undefined;
  getRef?: Ref<HostInstance> | undefined;
  /** Delays the feedback, so that scrolling from here doesn't flash it. */
  avoidOpacityOnScroll?: boolean | undefined;
}

const drawRing = () => drawFocusRing(styleText('$primaryColorV2Colors'));
// The theme's styles may be built before or after this module loads, so the ring is drawn now if
// its colour is known, and also whenever the listener is told of a build.
if (areStylesBuilt()) drawRing();
onStylesBuilt(drawRing);

export function ZOVTouchable<const K extends string>({
  onPress,
  accessibilityLabel,
  accessibilityLabelParams,
  accessibilityRole,
  accessibilityState,
  getRef,
  disabled,
  activeOpacity,
  avoidOpacityOnScroll,
  delayPressIn = 0,
  hitSlop,
  onLayout,
  ...others
}: ZOVTouchableProps<K>) {
  const role = accessibilityRole || 'button';
  const feedback = use(PressFeedback);
  // An `activeOpacity` of 0 counts as set. Roles other than link, such as checkbox, use the
  // button's value.
  const pressedOpacity = activeOpacity ?? (role === 'link' ? feedback.link : feedback.button);
  // Without a label no role is passed, so the element isn't announced as a nameless button.
  const help = useTouchProps({
    accessibilityRole: accessibilityLabel ? role : undefined,
    hitSlop,
    onLayout,
    ref: getRef,
  });
  // Tags are removed after the params are filled in: "<b>Filtro</b> {{name}}" with the name A is
  // read as "Filtro A".
  const spoken = accessibilityLabel && {
    accessible: true,
    accessibilityLabel: getText(accessibilityLabel, accessibilityLabelParams).replace(stripTagFromTextRegex, ''),
    ...spokenState(accessibilityState, role),
  };
  return (
    <TouchableOpacity
      {...others}
      {...help}
      {...spoken}
      disabled={disabled}
      onPress={
        onPress &&
        ((event) => {
          // Saved before the handler runs, so that code started by it already sees this press.
          lastPress.save();
          onPress(event);
        })
      }
      activeOpacity={disabled ? 1 : pressedOpacity}
      delayPressIn={avoidOpacityOnScroll ? 200 : delayPressIn}
    />
  );
}

/** In browsers a selected button counts as pressed, and a selected link as current. */
function spokenSelection(role: string, selected: boolean | undefined) {
  if (Platform.OS === 'web' && role === 'button') return { 'aria-pressed': selected };
  // Undefined leaves the attribute out for links that aren't selected.
  if (Platform.OS === 'web' && role === 'link') return { 'aria-current': selected ? 'page' : undefined };
  return { 'aria-selected': selected };
}

function spokenState(state: AccessibilityState | undefined, role: string) {
  if (!state) return undefined;
  return {
    'aria-busy': state.busy,
    'aria-checked': state.checked,
    'aria-disabled': state.disabled,
    'aria-expanded': state.expanded,
    ...spokenSelection(role, state.selected),
  };
}

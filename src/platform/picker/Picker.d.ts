import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface PickerProps {
  labels: readonly string[];
  /** The index of the label that is chosen; -1 for none. */
  selected: number;
  onSelect: (index: number) => void;
  /** All labels lie open and turn; otherwise they unfold on a press. An iPhone only has wheels. */
  isWheel?: boolean | undefined;
  enabled?: boolean | undefined;
  /** How Android unfolds them. */
  mode?: 'dialog' | 'dropdown' | undefined;
  /** Accessibility label. */
  accessibilityLabel?: string | undefined;
  style?: StyleProp<TextStyle>;
  testID?: string | undefined;
}

/** The system's own list to choose one thing from. */
export function Picker(props: PickerProps): ReactElement;

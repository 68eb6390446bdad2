import type { ReactElement } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface PickerProps {
  labels: readonly string[];
  /** Index of the selected label; -1 for none. */
  selected: number;
  onSelect: (index: number) => void;
  /** Whether all labels are visible, as a wheel. Otherwise a press opens them. Always a wheel on iOS. */
  isWheel?: boolean | undefined;
  enabled?: boolean | undefined;
  /** How Android opens the list. */
  mode?: 'dialog' | 'dropdown' | undefined;
  accessibilityLabel?: string | undefined;
  style?: StyleProp<TextStyle>;
  testID?: string | undefined;
}

/** The system's own selection list. */
export function Picker(props: PickerProps): ReactElement;

/*
 * Renders a select element, either closed with a drawn arrow or as an open list of rows. Options
 * carry their index as value, so repeated labels stay distinct and `onSelect` receives a position.
 */
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';

import type { PickerProps } from './Picker';

const VISIBLE_ROWS = 5;
const ROW = 44;

/**
 * Encoded because the quotes and `#` in the SVG would otherwise break the URL.
 */
const chevron = `url("data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="#4a4a4a" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"><path d="M6 9l6 6l6-6"/></svg>',
)}")`;

/** The browser's own list, with its keyboard navigation and search. */
export function Picker({
  labels,
  selected,
  onSelect,
  isWheel = false,
  enabled = true,
  accessibilityLabel,
  style,
  testID,
}: PickerProps) {
  // Without a selection, a hidden option holds the value -1; otherwise the browser would have no
  // option to match it. The caller's style comes last and overrides the defaults.
  return (
    <select
      value={selected}
      size={isWheel ? VISIBLE_ROWS : undefined}
      disabled={!enabled}
      aria-label={accessibilityLabel}
      data-testid={testID}
      onChange={({ target }) => onSelect(Number(target.value))}
      style={{ ...(isWheel ? wheel : closedStyle), ...(StyleSheet.flatten(style) as CSSProperties) }}
    >
      {selected < 0 && <option hidden disabled value={-1} />}
      {labels.map((label, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- labels may repeat, and their place is all they are
        <option key={index} value={index} style={isWheel ? row : undefined}>
          {label}
        </option>
      ))}
    </select>
  );
}

/**
 * `appearance: 'none'` removes the browser's arrow. The chevron covers 10 + 20 = 30 pixels from
 * the right edge, so the padding of 36 keeps labels clear of it.
 */
const closedStyle: CSSProperties = {
  appearance: 'none',
  width: '100%',
  minHeight: ROW,
  padding: '0 36px 0 12px',
  border: 0,
  borderRadius: 8,
  background: `${chevron} no-repeat right 10px center / 20px`,
};
const wheel: CSSProperties = {
  width: '100%',
  height: VISIBLE_ROWS * ROW,
  border: 0,
  background: 'none',
};
const row: CSSProperties = { padding: 12, textAlign: 'center' };

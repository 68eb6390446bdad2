/**
 * Limits for `maxFontSizeMultiplier`. Text without one grows as far as customers have set it on their phones, and a text
 * that can't grow at all has `allowFontScaling={false}`.
 */
export const maxFontScale = {
  /** Short labels that share a row, or lie on a badge or a switch. */
  label: 1.15,
  /** Text that can't take more lines: in a bar, button or card of fixed height, or a phone number. */
  line: 1.3,
  /** Text that may take more lines, but whose longest word or name must fit on one of a narrow phone. */
  word: 1.5,
} as const;

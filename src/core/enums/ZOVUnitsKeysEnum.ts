/** Text keys of numbers written as words. */
export const ZOVUnitsKeysEnum = {
  1: 'unit:one',
  2: 'unit:two',
  3: 'unit:three',
  4: 'unit:four',
  5: 'unit:five',
} as const;

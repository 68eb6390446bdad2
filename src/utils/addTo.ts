/** Pads a number to a length: `addTo(5).toStart()` is "05". Numbers below the minimum aren't padded. */
export function addTo(value: number, length = 2, fill: string | number = 0, minimum = 1) {
  const text = String(value);
  return {
    toStart: () => (value < minimum ? text : text.padStart(length, String(fill))),
    toEnd: () => (value < minimum ? text : text.padEnd(length, String(fill))),
  };
}

import { styleText } from './createStyles';

/** Returns a colour variable with an opacity; "" unless the variable holds six hex digits. */
export function colorStringToRGBStyle(variable: string, opacity: number) {
  const pairs = /^#?([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(styleText(variable))?.slice(1);
  return pairs ? `rgba(${pairs.map((pair) => parseInt(pair, 16)).join(', ')}, ${opacity})` : '';
}

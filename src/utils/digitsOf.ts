import { onlyNumbersRegex } from './patterns';

export const digitsOf = (text?: string | null) => (text ?? '').replace(onlyNumbersRegex, '');

/** Returns a phone's digits without country code and leading zero, which would pass for an area code. */
export const phoneDigitsOf = (text: string) => digitsOf(text).replace(/^(?:55(?=0?\d{11}$))?0*/, '');

import { onlyNumbersRegex } from './patterns';

export const digitsOf = (text?: string | null) => (text ?? '').replace(onlyNumbersRegex, '');

/** Returns a phone's digits without the country code, which autofill adds and which would pass for an area code. */
export const phoneDigitsOf = (text: string) => digitsOf(text).replace(/^55(?=\d{11}$)/, '');

import { onlyNumbersRegex } from './patterns';

export const digitsOf = (text?: string | null) => (text ?? '').replace(onlyNumbersRegex, '');

/** Phones and browsers fill in a number with the country's code, which would pass for an area code. */
export const phoneDigitsOf = (text: string) => digitsOf(text).replace(/^55(?=\d{11}$)/, '');

import { onlyNumbersRegex } from './patterns';

export const digitsOf = (text?: string | null) => (text ?? '').replace(onlyNumbersRegex, '');

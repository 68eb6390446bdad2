const EMAIL = /[^\s/?&=@]+(@|%40)[^\s/?&=]+/gi;
const CPF = /\d{3}\.\d{3}\.\d{3}-?\d{2}/g;
const LONG_NUMBER = /\d{6,}/g;

/** Removes e-mail addresses, CPFs and long numbers (phones, cards, documents) from a text to report. */
const maskPersonalData = (text: string) => text.replace(EMAIL, '***').replace(CPF, '***').replace(LONG_NUMBER, '***');

/** Returns a URL for reports: masked, and without its query, which may contain tokens. */
export const reportedAddress = (url: string) => maskPersonalData(url.split(/[?#]/, 1)[0] ?? '');

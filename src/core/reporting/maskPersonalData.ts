const EMAIL = /[^\s/?&=@]+(@|%40)[^\s/?&=]+/gi;
const CPF = /\d{3}\.\d{3}\.\d{3}-?\d{2}/g;
const LONG_NUMBER = /\d{6,}/g;

/** Takes e-mail addresses, CPFs and long numbers (telephones, cards, documents) out of a text that is reported. */
const maskPersonalData = (text: string) => text.replace(EMAIL, '***').replace(CPF, '***').replace(LONG_NUMBER, '***');

/** An address as it may be reported: without its query, which may hold tokens, and masked. */
export const reportedAddress = (url: string) => maskPersonalData(url.split(/[?#]/, 1)[0] ?? '');

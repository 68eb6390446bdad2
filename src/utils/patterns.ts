// Patterns with the flag "g" match what is removed from a text; the others test it.

export const onlyNumbersRegex = /\D/g;
export const notNumericRegex = /\D/g;
/**
 * Matches every character that a person's name may not contain. Accents alone may stay: on a Mac they are the first half
 * of a letter, which can't be completed if the field drops them.
 */
export const nameRegexWithAccents = /[^A-Za-zÀ-ÖØ-öø-ÿ '`´^ˆ~˜¨]/g;

export const hasHTMLTagsRegex = /<[^>]+>/;
export const stripTagFromTextRegex = /<[^>]*>/g;
export const replaceDoubleSpacesForSingleSpace = / {2,}/g;

/** Matches a whole card number, masked or not; its group holds the last digits. */
export const creditCardLastDigitsExtractorRegex = /^.*?(\d{1,4})$/;

export const hasAtLeastEightCharactersRegex = /^.{8,}$/s;
export const hasAtLeastOneSpecialCharacterRegex = /\W/;
export const hasLettersAndNumbersRegex = /^(?=.*[A-Za-z])(?=.*\d)/s;
export const hasUppercaseAndLowercaseLettersRegex = /^(?=.*[a-z])(?=.*[A-Z])/s;

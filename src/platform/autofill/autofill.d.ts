/**
 * Browsers fill fields in their own colour and, when a page opens, without telling it. This keeps the colour away, and the
 * label that follows the field above what was filled in. Phones do neither.
 */
export declare function styleAutofill(): void;

/**
 * Styles fields that the browser has autofilled. Browsers colour them, and when a page opens they fill them without an
 * event: this hides the colour and keeps the field's label above its text. Does nothing on phones.
 */
export declare function styleAutofill(): void;

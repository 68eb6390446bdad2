export function dressAutofill() {}

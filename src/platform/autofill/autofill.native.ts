/**
 * Shared code can call this on either platform; here it has no effect.
 */
export function styleAutofill() {}

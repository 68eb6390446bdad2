/** Opens the address outside the app. False when nothing on the phone, or in the browser, opens it. */
export function openOutside(address: string): Promise<boolean>;

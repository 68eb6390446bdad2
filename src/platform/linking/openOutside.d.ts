/** Opens the address outside the app. Resolves to false if no app, or the browser, can open it. */
export function openOutside(address: string): Promise<boolean>;

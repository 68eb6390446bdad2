/** Whether the phone, or the browser, has something that opens addresses of this kind. */
export function canOpenOutside(address: string): Promise<boolean>;

/** Opens the address outside the app; whether that worked. */
export function openOutside(address: string): Promise<boolean>;

export const GO_TO_SCAN_AND_GO = 'PREFERENCES.GO_TO_SCAN_AND_GO';

/** Opens the identified store: scan and go, its coffee menu, or both. */
export const goToScanAndGo = () => ({ type: GO_TO_SCAN_AND_GO }) as const;

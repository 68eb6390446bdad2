export const GO_TO_SCAN_AND_GO = 'PREFERENCES.GO_TO_SCAN_AND_GO';

/** Opens the first screen for what the identified store offers. */
export const goToScanAndGo = () => ({ type: GO_TO_SCAN_AND_GO }) as const;

export type PermissionKind = 'CAMERA' | 'LOCATION_WHEN_IN_USE' | 'LOCATION' | 'MICROPHONE' | 'CALENDAR';
export type PermissionAnswer = 'unavailable' | 'denied' | 'granted' | 'blocked' | 'not-checked';

export declare function checkSystemPermission(kind: PermissionKind): Promise<PermissionAnswer>;
/** Shows the system's permission dialog, unless the customer has already decided. */
export declare function requestSystemPermission(kind: PermissionKind): Promise<PermissionAnswer>;
/** Opens the app's page in the system's settings. Does nothing in a browser. */
export declare function openSystemSettings(): Promise<void>;
export declare function requestNotificationPermission(options: readonly ('alert' | 'sound')[]): Promise<void>;

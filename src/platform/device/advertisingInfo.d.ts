/** The id is empty where the customer allows no tracking. */
export declare function getAdvertisingInfo(): Promise<{ readonly id: string }>;

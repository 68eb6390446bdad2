/** The id is empty if the customer doesn't allow tracking. */
export declare function getAdvertisingInfo(): Promise<{ readonly id: string }>;

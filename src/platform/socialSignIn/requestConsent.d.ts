/**
 * Opens a provider's consent page over the app. Resolves to the authorisation code. Rejects when the customer cancels,
 * or when the response has another `state`.
 */
export declare function requestConsent(page: string, clientId: string): Promise<string>;

/**
 * Opens a provider's consent page over the app and gives the code that it answers with. Rejects when the customer
 * cancels, or when the answer belongs to another question.
 */
export declare function requestConsent(page: string, clientId: string): Promise<string>;

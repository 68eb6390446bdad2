/** An account at a social provider, with the `customerId` if a customer has linked it. */
export interface Identity {
  readonly id: string;
  readonly providerId: 'google.com' | 'facebook.com' | 'apple.com';
  readonly displayName: string;
  readonly email: string;
  readonly phoneNumber: string | null;
  customerId?: string;
}

/** Two accounts for each provider: one linked to Ana, and one linked to nobody. */
export const identities = (): Identity[] =>
  (['google.com', 'facebook.com', 'apple.com'] as const).flatMap((providerId) => [
    {
      id: 'ana',
      providerId,
      displayName: 'Ana Moreira',
      email: 'ana.moreira@example.com',
      phoneNumber: '+5511981427735',
      customerId: '1001',
    },
    {
      id: 'marcos',
      providerId,
      displayName: 'Marcos Tavares',
      email: 'marcos.tavares@example.com',
      phoneNumber: null,
    },
  ]);

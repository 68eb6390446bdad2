/** An account at a social provider; `customerId` when a customer is linked to it. */
export interface Identity {
  readonly id: string;
  readonly providerId: 'google.com' | 'facebook.com' | 'apple.com';
  readonly displayName: string;
  readonly email: string;
  readonly phoneNumber: string | null;
  customerId?: string;
}

/** At each provider one account that Ana is linked to, and one that nobody is. */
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

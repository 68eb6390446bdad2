export interface Customer {
  readonly id: string;
  /** Digits only. */
  readonly cpf: string;
  name: string;
  email: string;
  password: string;
}

/** The customers that the back-end knows from the start. */
export const customers = (): Customer[] => [
  {
    id: '1001',
    cpf: '52998224725',
    name: 'Ana Beatriz Moreira',
    email: 'ana.moreira@example.com',
    password: 'Senha@123',
  },
];

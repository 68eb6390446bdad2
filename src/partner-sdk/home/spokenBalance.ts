interface Heard {
  /** The member's points; empty while loading. */
  readonly balance: string | number;
  readonly hasFailed: boolean;
}

/** Returns the accessibility label for the balance. */
export function spokenBalance({ balance, hasFailed }: Heard) {
  if (hasFailed) return 'Não foi possível carregar o seu saldo';
  return balance === '' ? 'Carregando o seu saldo' : `Seu saldo é ${balance} orby`;
}

interface Heard {
  /** The member's points; empty until they are known. */
  readonly balance: string | number;
  readonly hasFailed: boolean;
}

/** What a screen reader says of the points: nobody hears an amount that isn't shown. */
export function spokenBalance({ balance, hasFailed }: Heard) {
  if (hasFailed) return 'Não foi possível carregar o seu saldo';
  return balance === '' ? 'Carregando o seu saldo' : `Seu saldo é ${balance} orby`;
}

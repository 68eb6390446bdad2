/** Splits an amount in proportion to the baskets' totals. All amounts are in cents. */
function shares(amount: number, parts: readonly number[]) {
  const whole = parts.reduce((sum, part) => sum + part, 0);
  const until = parts.map((_, i) => {
    const before = parts.slice(0, i + 1).reduce((sum, part) => sum + part, 0);
    return whole && Math.round((amount * before) / whole);
  });
  return until.map((value, i) => value - (until[i - 1] ?? 0));
}

/** Spends a voucher on the most expensive basket first, and the rest on the next ones. */
function voucherShares(amount: number, parts: readonly number[]) {
  const taken = parts.map(() => 0);
  let left = amount;
  for (const i of parts.map((_, at) => at).toSorted((a, b) => parts[b]! - parts[a]!)) {
    taken[i] = Math.min(left, parts[i]!);
    left -= taken[i];
  }
  return taken;
}

interface Part {
  /** In cents. */
  readonly amount: number;
  readonly isVoucher: boolean;
}

/** Returns what each payment covers of each basket, so that every basket is paid exactly. */
export function paymentShares(payments: readonly Part[], baskets: readonly number[]) {
  const open = [...baskets];
  const take = (taken: readonly number[]) => {
    for (const [i, amount] of taken.entries()) open[i]! -= amount;
    return taken;
  };
  const voucher = payments.find(({ isVoucher }) => isVoucher);
  const ofVoucher = take(voucherShares(voucher?.amount ?? 0, baskets));
  return payments.map(({ amount, isVoucher }) => (isVoucher ? ofVoucher : take(shares(amount, open))));
}

/** Minimum of a credit card's installment, in cents. */
const SMALLEST = 20_00;
const MOST = 6;
const INTEREST_FREE = 3;
const MONTHLY_INTEREST = 1.99;

/** Returns the installments for an amount in cents, from two on. Product page and checkout use the same. */
export function installments(amount: number) {
  const most = Math.min(MOST, Math.floor(amount / SMALLEST));
  return Array.from({ length: Math.max(0, most - 1) }, (_, i) => {
    const quantity = i + 2;
    const interestRate = quantity > INTEREST_FREE ? MONTHLY_INTEREST : 0;
    const total = Math.round(amount * (1 + interestRate / 100) ** quantity);
    const other = Math.round(total / quantity);
    // The first installment takes the rest of the division.
    return { quantity, interestRate, first: total - other * (quantity - 1), other, total };
  });
}

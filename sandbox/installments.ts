/** Credit cards take installments of at least this much, in cents. */
const SMALLEST = 20_00;
const MOST = 6;
const INTEREST_FREE = 3;
const MONTHLY_INTEREST = 1.99;

/** How an amount in cents can be divided, from two payments on: the product page promises what the checkout keeps. */
export function installments(amount: number) {
  const most = Math.min(MOST, Math.floor(amount / SMALLEST));
  return Array.from({ length: Math.max(0, most - 1) }, (_, i) => {
    const quantity = i + 2;
    const interestRate = quantity > INTEREST_FREE ? MONTHLY_INTEREST : 0;
    const total = Math.round(amount * (1 + interestRate / 100) ** quantity);
    const other = Math.round(total / quantity);
    // The first one evens out what can't be divided.
    return { quantity, interestRate, first: total - other * (quantity - 1), other, total };
  });
}

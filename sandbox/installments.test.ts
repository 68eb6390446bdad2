/*
 * Checks the arithmetic of installments by itself and then against the plan that the product page
 * receives.
 */
import settings from '#settings';

import { useSandbox } from '../test/sandbox';
import { installments } from './installments.ts';

const sandbox = useSandbox();

test.each([19_99, 71_92, 220_45, 899_00, 1619_10])('%i cents are paid in full, however they are divided', (amount) => {
  for (const { quantity, first, other, total } of installments(amount)) {
    expect(first + other * (quantity - 1)).toBe(total);
    // Rounding shifts each installment by half a cent at most, and the first one collects these
    // shifts: up to 1.5 cents for three.
    expect(Math.abs(first - other)).toBeLessThanOrEqual(quantity / 2);
  }
});

test('a product page promises only installments that the checkout offers without interest', async () => {
  const path = `${settings.URL_ECOMMERCE}/${settings.BRAND}/v4/products/ecom/installmentOption?productPrice=899`;
  const [plan] = (await (await fetch(path)).json()) as any[];
  const promised = plan.priceTree.slice(1).map(({ number, price }: any) => [number, price]);
  // For 899.00 this leaves two and three installments, whose first ones are 449.50 and 299.66.
  const kept = installments(899_00).filter(({ interestRate }) => !interestRate);
  expect(promised).toEqual(kept.map(({ quantity, first }) => [quantity, first / 100]));
  expect(sandbox.requests('installmentOption')).toHaveLength(1);
});

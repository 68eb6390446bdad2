/*
 * Manages the saved cards: a failed load, a refused card, a new card that is saved at the second
 * attempt, and a deletion. Most input goes through the keyboard without clicking a field, so the
 * test depends on the form moving the focus. It ends by searching the tracked events for the
 * card's data.
 */
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana saves a card, after one that is not accepted, and deletes another @brands', async ({ page, sandbox }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const goOn = page.getByTestId('checkout:payment:button:continue');
  const number = page.getByTestId('checkout:payment:cardNumber');
  // Three years ahead keeps the card valid; the last two digits are typed, and all four are
  // expected on the saved card.
  const year = String(new Date().getFullYear() + 3);

  await openSignedIn(page, sandbox);
  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  sandbox.world.faults.push({ path: 'GET /api/ecommerce/:brand/v2/checkout/cardSafe', status: 503, times: 1 });
  await button('Cartões Salvos').click();
  await button('Tente novamente').click();
  await expect(page.getByTestId('my-cards:payment-card')).toHaveCount(3);

  await page.getByTestId('my-cards:add-new-card').click();
  await expect(number).toBeFocused();
  // The kind of card loads late, when the focus is already on the next field.
  sandbox.world.faults.push({ path: 'GET /api/ecommerce/:brand/v2/checkout/card/:digits', delayMs: 700, times: 1 });
  await page.keyboard.type('3528000000000000');
  await expect(page.getByText('Atualmente não aceitamos este cartão')).toBeVisible();
  await button('Ok, entendi.').click();
  // Closing the message empties the field, so the next number starts afresh.
  await expect(number).toHaveValue('');

  // A complete field moves the focus to the next one.
  await expect(number).toBeFocused();
  await page.keyboard.type('378282');
  // The digits are grouped while she types: 378282 becomes "3782 82".
  await expect(page.getByText('3782 82')).toHaveCSS('color', 'rgb(255, 255, 255)');
  // Replaces it with a longer number.
  await number.fill('4539 5787 6362 1486');
  await expect(page.getByTestId('checkout:payment:expirationDate')).toBeFocused();
  await expect(number).toHaveValue('4539 5787 6362 1486');
  // A single 8 is enough for August: in 2030 she types 833, and the card later shows 08/2033.
  await page.keyboard.type(`8${year.slice(-2)}`);
  await expect(page.getByTestId('checkout:payment:codeCvv')).toBeFocused();
  await expect(goOn).toBeDisabled();
  await page.keyboard.type('737');
  sandbox.world.faults.push({ path: 'POST /api/ecommerce/:brand/v2/checkout/cardSafe', status: 503, times: 1 });
  await goOn.click();
  await expect(page.getByText('Não foi possível completar a sua operação')).toBeVisible();
  // The fault applied once, so pressing again saves the same input.
  await goOn.click();

  await button(/final 1486/).click();
  await expect(page.getByText(`08/${year}`)).toBeVisible();
  await button('Voltar').click();
  await button(/final 0932/).click();
  await button('Excluir cartão').click();
  // Three cards, plus the new one, minus the deleted one.
  await expect(page.getByTestId('my-cards:payment-card')).toHaveCount(3);
  await expect(button(/final 0932/)).toHaveCount(0);
  const sent = sandbox.world.tracked.map((event) => JSON.stringify(event));
  // Looks for the number with or without its space, and for the code at the end of a quoted value.
  // Comparing with an empty list makes a failure print the events concerned.
  expect(sent.filter((event) => /4539\s?5787|737"/.test(event))).toEqual([]);
});

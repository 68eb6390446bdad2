/*
 * Turns cashback into a purchase voucher and follows it through the wallet: the reduced balance,
 * the list of vouchers and the statement. An amount that is too high is tried first. Afterwards
 * the test visits the explanation of cashback and the wallet of partner prizes.
 */
import { findBarriers } from '../findBarriers';
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana makes a voucher of her cashback and finds it in the list, the statement and a second wallet @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const store = test.info().project.name === 'ru' ? 'Ruvena' : 'Kelmar';
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const link = (name: string | RegExp) => page.getByRole('link', { name });
  const dialog = page.getByRole('dialog');
  const { vouchers } = sandbox.world;
  await openSignedIn(page, sandbox);
  await page.goto('/carteira-virtual');

  await button('Resgatar vale compra').click();
  const amount = dialog.getByRole('textbox');
  // The field reads digits as cents, so "9000" means R$ 90,00. That is more than the cashback
  // available, and the button stays disabled.
  await amount.pressSequentially('9000');
  await expect(button('Resgatar').last()).toBeDisabled();
  await page.keyboard.press('Escape');
  await button('Resgatar vale compra').click();
  // Typing adds to what a field holds, so the expected "R$ 20,00" also shows that the reopened
  // dialog starts empty.
  await amount.pressSequentially('2000');
  await expect(amount).toHaveValue('R$ 20,00');
  expect(await findBarriers(page)).toEqual([]);
  // Names match as substrings, so "Resgatar" also fits "Resgatar vale compra"; `last()` picks the
  // dialog's button.
  await button('Resgatar').last().click();
  await expect(dialog.getByText(/O seu vale compra de/)).toBeVisible();
  await expect(dialog.getByText('Vale compra resgatado')).toBeVisible();
  await button('Entendi').click();
  await expect(page.getByText('66,40')).toBeVisible();
  expect(vouchers.get('1001')).toBe(40);

  await button(/^Vale Compras/).click();
  await expect(button(/^Vale compra de R\$ 20,00\./)).toBeVisible();
  await link('Ver todas').click();
  await expect(page.getByText('Hoje').last()).toBeVisible();
  // More rows load while the list is scrolled, until the end.
  const oldest = page.getByText('R$ 16,30').last();
  // `toPass` repeats the whole block, scrolling a bit further each time. The short inner timeout
  // makes an attempt without the oldest row fail quickly, so that the next scroll follows soon.
  await expect(async () => {
    await page.mouse.move(195, 700);
    await page.mouse.wheel(0, 2000);
    await expect(oldest).toBeVisible({ timeout: 500 });
  }).toPass();
  await page.goBack();

  await link('Saiba zure').click();
  await expect(page.getByRole('heading', { name: `Cashback do ${store}` })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Como funciona?' })).toBeVisible();
  await page.goBack();
  await button('Prêmios de parceiros').click();
  await expect(link(/^Confira aqui todos os seus Prêmios/)).toBeVisible();
});

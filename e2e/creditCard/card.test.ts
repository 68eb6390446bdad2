/*
 * Fills in a card request over several steps, has the sandbox approve it, and then pays for an
 * order with the provisional card. The request is left halfway to see that its input is kept. The
 * approval must come before the purchase, which relies on the card it brings. Every list of
 * choices is also scanned for accessibility barriers while it is open.
 */
import { findBarriers } from '../findBarriers';
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana requests the card of the store, and pays with it before it arrives @brands', async ({ page, sandbox }) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const pressContinue = () => button('Continuar').last().click();
  const choose = async (field: string, value: string) => {
    await page.getByTestId(field).click();
    const option = page.getByText(value, { exact: true }).last();
    // The scan covers only what is on the page at that moment, so the list must be open first.
    await expect(option).toBeVisible();
    expect(await findBarriers(page)).toEqual([]);
    await option.click();
  };

  const income = page.getByLabel(/^Informe sua renda/);

  await openSignedIn(page, sandbox);
  await button('Banner NUR').click();
  await button('Gold').click();
  await expect(page.getByText('Vezi Visa Gold')).toBeVisible();
  await button('Solicitar cartão').click();
  await expect(heading('Confira os seus dados:')).toBeVisible();
  await page.getByLabel('E-mail').fill('ana');
  await expect(button('Continuar').last()).toBeDisabled();
  await page.getByLabel('E-mail').fill('ana@example.com');
  await pressContinue();
  await choose('nationality', 'Brasileira');
  await page.getByLabel('Nome da mãe').fill('Célia Moreira');
  await choose('maritalStatus', 'Casado(a)');
  await pressContinue();
  await expect(heading('Confirme o seu endereço:')).toBeVisible();

  // Her input is kept after going back and after leaving the screen.
  await button('Voltar').last().click();
  await expect(page.getByLabel('Nome da mãe')).toHaveValue('Célia Moreira');
  await page.goBack();
  await button('Banner NUR').click();
  await button('Gold').click();
  await button('Solicitar cartão').click();
  await expect(page.getByLabel('E-mail')).toHaveValue('ana@example.com');
  // The steps already filled in are passed without typing. Each new heading must receive the
  // focus, which lets a screen reader announce the step.
  for (const title of ['Me fale zure sobre você:', 'Confirme o seu endereço:', 'Dados sobre sua profissão']) {
    await pressContinue();
    await expect(heading(title)).toBeFocused();
  }
  await choose('occupationNature', 'Autônomo(a)');
  await choose('occupation', 'Dentista');
  // The digits count as cents: 100000 is R$ 1.000,00, below the minimum, while 450000 arrives in
  // the proposal as 4500.
  await income.fill('100000');
  // `fill` keeps the focus in the field, so she leaves it explicitly before the message is
  // expected.
  await income.blur();
  await expect(page.getByText('Valor inferior a renda mínima necessária')).toBeVisible();
  await income.fill('450000');
  await pressContinue();
  await choose('dueDate', '10');
  await page.getByRole('checkbox').press('Space');
  await pressContinue();
  // The poll repeats the decision itself until it returns true, because the proposal may still be
  // on its way right after the press.
  await expect.poll(() => sandbox.world.cardOffers.decide('approved')).toBe(true);
  await expect(heading('Parabéns!')).toBeFocused({ timeout: 15_000 });
  // Exactly one proposal may exist, but its body may hold more fields than those listed.
  expect(sandbox.world.cardOffers.proposals).toMatchObject([
    {
      body: { personalData: { email: 'ana@example.com', mainIncomeValue: 4500 }, cardData: { dueDay: 10, sms: true } },
    },
  ]);

  await page.goto('/produto/5021');
  await page.getByRole('radio', { name: /^Agendada/ }).click();
  await button('CONTINUAR').click();
  const plus = page.getByTestId('checkout:product:product-detail:icon-plus');
  for (let i = 0; i < 6; i++) await plus.click();
  // The cart opens only after all six units are counted.
  await expect(page.getByTestId('checkout:home:cartFooter').last()).toHaveAccessibleName(/, 6 itens, /);
  await page.getByTestId('checkout:home:cartFooter').last().click();
  await page.getByTestId('checkout:card:button:setTime').last().click();
  await page.getByRole('radio').last().click();
  await button('Confirmar agendamento').click();
  await page.getByTestId('checkout:cart:footer:proceed-to-payment').last().click();
  await button(/^Cartão prov/).click();
  await expect(page.getByText('Expira', { exact: true })).toBeVisible();
  await page.getByTestId('checkout:select:payment:option:button:continue').last().click();
  await button('Finalizar Pedido').click();
  // Allows any whitespace between the two words, and more time for the order to be processed.
  await expect(page.getByText(/foi\s+efetuado com sucesso/)).toBeVisible({ timeout: 15_000 });
});

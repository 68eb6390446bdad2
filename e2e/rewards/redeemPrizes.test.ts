/*
 * Redeems, activates and cancels prizes in the wallet and then shares an invitation code, all in
 * one session. After the steps that cost or return points, the sandbox's balance is compared,
 * which shows that each took effect once even where a response was lost. The copy buttons are
 * checked by reading the real clipboard.
 */
import { findBarriers } from '../findBarriers';
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

const ANA = '52998224725';

test('Ana redeems, activates and cancels prizes, each once, and invites a friend @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const text = (words: string | RegExp) => page.getByText(words).last();
  const dialog = page.getByRole('dialog');
  const { faults, orby } = sandbox.world;
  // Without these permissions `readText` in `copied` would be refused or wait for a prompt.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  const copied = () => page.evaluate(() => navigator.clipboard.readText());
  await openSignedIn(page, sandbox);
  await page.goto('/carteira-virtual');
  await button(/^Vale Compras/).click();

  // A service, redeemed by keyboard, whose response is lost.
  await button(/^Par de ingressos de cinema/).click();
  await button('copie sua senha').click();
  await expect(text('Senha 902514 copiada')).toBeVisible();
  expect(await copied()).toBe('902514');
  await expect(button('Resgatar novamente')).toBeEnabled();
  await button('Resgatar novamente').focus();
  await page.keyboard.press('Enter');
  await dialog.getByRole('button', { name: 'Adicionar' }).click();
  await expect(dialog.getByText('3.000 estrelas')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  // Drops one response only, so a repeated request gets through.
  faults.push({ path: 'POST /api/my-prizes/graphql', drop: true, times: 1 });
  await dialog.getByRole('button', { name: 'Resgatar' }).click();
  await expect(dialog.getByText('Prêmios resgatados com sucessos')).toBeVisible();
  await button('Entendi').click();
  // 12,345 - 3,000 = 9,345. The lost response did not lead to a second charge, which would leave
  // 6,345.
  expect(orby.balances.get(ANA)).toBe(9345);

  await button(/^Bônus de aniversário/).click();
  await button('Resgatar').click();
  await expect(dialog.getByText('Prêmio resgatado com sucesso!')).toBeVisible();
  await button('Entendi').click();
  // Opens the prize again to see that its use was stored and that it can no longer be redeemed.
  await button(/^Bônus de aniversário/).click();
  await expect(text('Utilizado em:')).toBeVisible();
  // `exact` matters: without it the name would also match a button such as "Resgatar novamente".
  await expect(page.getByRole('button', { name: 'Resgatar', exact: true })).toHaveCount(0);
  await button('Fechar').click();

  await button(/^Cafeteira/).click();
  await page.getByRole('link', { name: 'Ver regulamento' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Regulamento dos prêmios' })).toBeVisible();
  await page.goBack();
  await button('Cancelar').click();
  await dialog.getByRole('radio', { name: 'Quero trocar por outro prêmio' }).click();
  await dialog.getByRole('button', { name: 'Sim' }).click();
  await expect(dialog.getByText('Cancelamento confirmado')).toBeVisible();
  await button('ENTENDI').click();
  // Since the last check the balance has risen by 2,800, from 9,345 to 12,145, which a
  // cancellation booked twice would not give.
  expect(orby.balances.get(ANA)).toBe(12_145);

  // The banner on the home opens the invitation code.
  await page.goto('/');
  await button('convide e ganhe R$ 20,00').click();
  await button('copiar').click();
  await expect(text('Código copiado')).toBeVisible();
  expect(await copied()).toBe('AMIGO01001');
  await button('Compartilhar Código').click();
  await expect(text(/^Convite copiado/)).toBeVisible();
  // The copied invitation is a whole text with a link, so only the path that ends in the code is
  // compared.
  expect(await copied()).toContain('/cadastro/convide-e-ganhe/AMIGO01001');
  await page.getByRole('link', { name: 'Como Funciona?' }).click();
  await expect(dialog.getByText(/^1\. Envie seu código/)).toBeVisible();
  await page.keyboard.press('Escape');
  await button(/^Você tem R\$ 40,00 em vale compras/).click();
  // Matches a date by its form, such as "05 DE MAIO 2031", because the day depends on when the
  // test runs.
  await expect(text(/^\d\d DE \S+ 20\d\d$/)).toBeVisible();
});

/*
 * Follows a member with expiring points from the notice on the programme's home to her statement
 * and on to the help centre, then back again. The CPF passed to `openProgramme` selects this
 * member, as the notice and the amounts checked here belong to her account.
 */
import { findBarriers } from '../findBarriers.ts';
import { openProgramme } from '../openProgramme.ts';
import { expect, test } from '../test.ts';

test('Helena sees the notice of expiring points, reads her statement and opens the help centre', async ({
  page,
  sandbox,
}) => {
  await openProgramme(page, sandbox, '47381620553');
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await button('Voltar').click();

  await expect(page.getByText(/^Faça uma troca até/)).toBeVisible();
  await button('Fechar').click();
  await expect(button('Quero trocar agora')).toBeHidden();
  await expect(button(/^Você possui 1\.250 orby/)).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  await button(/^Seu saldo é 1\.550 orby/).click();
  await expect(page.getByText('Pontos Vezi', { exact: true })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await button(/^Próximo vencimento/).press('Enter');
  await button(/^Precisa de ajuda/).click();
  await expect(page.frameLocator('iframe').getByText('Como troco meus orby?')).toBeVisible();
  // The first step back leaves the help centre for the page about expiry; the two after it pass
  // the statement and end at the programme's home.
  await page.goBack();
  await expect(page.getByText('Próxima expiração')).toBeVisible();
  await page.goBack();
  await page.goBack();
  await expect(button('Explorar prêmios')).toBeVisible();
});

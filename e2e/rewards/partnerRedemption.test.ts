/*
 * Exchanges a prize while the server's response is dropped, then finds the exchange in the list
 * and cancels it. The point is that an unclear outcome must neither hide the exchange nor cause a
 * second one, so the page's messages are checked together with the balance that the sandbox holds.
 */
import { findBarriers } from '../findBarriers.ts';
import { openProgramme } from '../openProgramme.ts';
import { expect, test } from '../test.ts';

const ANA = '52998224725';

test('Ana exchanges a single prize, whose response gets lost, finds it and cancels it', async ({ page, sandbox }) => {
  const { orby } = sandbox.world;
  // Set before the programme opens; with the flag off a single prize goes straight to
  // confirmation, without the bag.
  orby.features['multItens-embedded'] = false;
  await openProgramme(page, sandbox);
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await button('Voltar').click();

  await button('Trocar orby').click();
  await button(/Fone de ouvido sem fio/).click();
  await button('Trocar agora').click();
  await expect(page.getByText('Saldo atual: 12.345 orby')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await button('Ir para confirmação').press('Enter');
  await expect(page.getByRole('heading', { name: 'Já é quase seu!' })).toBeInViewport();
  // The balance left after the exchange: 12,345 - 3,990 = 8,355.
  await expect(page.getByText('8.355 orby')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);

  // Loses the response to one redemption only. The sandbox still books it, as the lower balance
  // below shows, while the app cannot know.
  sandbox.world.faults.push({ path: 'POST /api/orby/app/v3/orby/voucher/redemption/', drop: true, times: 1 });
  await button('Confirmar troca').press('Enter');
  await expect(page.getByText('Não sabemos se a troca foi concluída')).toBeVisible();
  // The button's label must fit on narrow phones.
  await page.setViewportSize({ width: 320, height: 640 });
  const words = page.getByText('Ir para minhas trocas').last();
  // Text that overflows its box has a `scrollWidth` larger than its `clientWidth`.
  expect(await words.evaluate(({ scrollWidth, clientWidth }) => scrollWidth <= clientWidth)).toBe(true);
  await page.setViewportSize({ width: 390, height: 844 });
  // "Back" in the browser must not lead to a second exchange either.
  await page.goBack();
  const prize = page.getByRole('button', { name: /Fone de ouvido sem fio/ }).first();
  await prize.click();
  // Proves exactly one exchange: none would leave 12,345, and two would leave 4,365.
  expect(orby.balances.get(ANA)).toBe(8355);

  await button('Quero cancelar este item').click();
  await page.getByRole('radio', { name: 'Outro motivo. Qual?' }).press('Enter');
  await page.getByLabel('Motivo do cancelamento').fill('Já tenho um');
  expect(await findBarriers(page)).toEqual([]);
  await button('Cancelar Item').click();
  await expect(page.getByText(/estorno de 3\.990 orby/)).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  // The refund restores the full price: 8,355 + 3,990 = 12,345.
  expect(orby.balances.get(ANA)).toBe(12_345);
  await button('Ir para Minhas atividades').click();
  await expect(page.getByText('Estorno').first()).toBeVisible();
});

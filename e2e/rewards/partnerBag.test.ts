/*
 * Chooses a prize's voltage with the keyboard alone, puts the prize in the bag and goes back to
 * see that the choice is still there. The prize page and the bag are each checked for
 * accessibility barriers.
 */
import { findBarriers } from '../findBarriers.ts';
import { openProgramme } from '../openProgramme.ts';
import { expect, test } from '../test.ts';

test('chooses a prize by keyboard, adds it to the bag, and keeps the choice on the way back', async ({
  page,
  sandbox,
}) => {
  await openProgramme(page, sandbox);
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await button('Voltar').click();

  await button(/Cafeteira expressa 15 bar/).click();
  // The button's accessible name carries the current choice, so "Voltagem, Selecione" turning into
  // "Voltagem, 220 V" is the proof of selection.
  await button('Voltagem, Selecione').focus();
  await page.keyboard.press('Enter');
  await page.getByRole('radio', { name: '220 V' }).focus();
  await page.keyboard.press('Enter');
  await expect(button('Voltagem, 220 V')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await button('Trocar agora').click();
  await expect(page.getByRole('heading', { name: 'Sacola 1' })).toBeVisible();
  await expect(button('Ir para confirmação')).toBeEnabled();
  expect(await findBarriers(page)).toEqual([]);

  await page.goBack();
  await expect(button('Voltagem, 220 V')).toBeVisible();
});

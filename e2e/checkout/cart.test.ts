/*
 * Adds one product to the cart from the list, adds another unit within the cart, and looks for the
 * result after a reload and in a second window. The steps build on each other: two units, then a
 * third.
 */
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana fills her cart, sees what she will pay, and finds it again in a second window @brands', async ({
  page,
  context,
  sandbox,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const bar = button(/carrinho/i);

  await openSignedIn(page, sandbox);
  await page.getByRole('link', { name: 'acessar páginas de compras online' }).click();
  await button(/^continuar$/i).click();
  const more = page.getByRole('button', { name: /^adicionar/i }).first();
  // The wheel scrolls whatever lies under the pointer, so the pointer is first placed over the
  // page's content.
  await page.mouse.move(195, 500);
  // Scrolls again until a product can be added; the short timeout keeps each failed attempt brief.
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(more).toBeVisible({ timeout: 300 });
  }).toPass();
  await more.click();
  await more.click();
  await expect(page.getByText('R$ 22,68').first()).toBeVisible();
  await bar.first().click();
  await expect(page.getByText('Banana Prata').last()).toBeVisible();
  await expect(button('Continuar para pagamento')).toBeVisible();
  // The focus stays within the open cart.
  await expect(bar.first()).toHaveAttribute('aria-expanded', 'true');
  const below = page.getByLabel('O que você busca?').last();
  await below.focus();
  await expect(below).not.toBeFocused();

  // Reloaded right after a press: the unit is in the cart all the same.
  await page.getByRole('button', { name: 'Adicionar', exact: true }).last().click();
  await page.reload();
  const units = () =>
    [...sandbox.world.baskets.groups.values()].flatMap(({ baskets }) => baskets.flatMap(({ lines }) => lines));
  // One line with 3 units: two from the list and one from the cart.
  await expect.poll(() => units().map(({ quantity }) => quantity)).toEqual([3]);

  // A page of the same context shares its cookies and storage, so she doesn't sign in again.
  const second = await context.newPage();
  await second.goto('/');
  await second.getByRole('link', { name: 'acessar páginas de compras online' }).click();
  await second.getByRole('button', { name: /^continuar$/i }).click();
  await expect(second.getByText('R$ 27,57').first()).toBeVisible();
});

/*
 * Hands over a trolley for home delivery, starting from a QR code that a film shows to the camera.
 * The test picks an address, confirms the contact, gets a ticket and reports the trolley as handed
 * over, which succeeds only after the sandbox has confirmed the ticket. Finally it looks the order
 * up in the menu.
 */
import { cameraOn } from '../camera.ts';
import { findBarriers } from '../findBarriers';
import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

const text = JSON.stringify({ shopgo: true, storeId: 101 });
test.use(await cameraOn('shop-and-go', [[{ text, format: 'QRCode', x: 195, y: 400, dot: 4 }]]));

test('Ana leaves her trolley in the store for delivery @brands', async ({ page, sandbox }) => {
  test.slow();
  // `exact` compares string names in full and by case, which tells "Continuar" from "CONTINUAR";
  // Playwright ignores it for patterns.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const menu = page.getByRole('link', { name: 'acessar menu de opções' });
  await openSignedIn(page, sandbox);
  await menu.click();
  await button(/QR/).click();
  await button('Fechar').click();
  await button('Continuar').press('Enter');

  await expect(page.getByRole('radio', { name: /^Avenida Paulista/ })).toBeChecked();
  // Chooses another address than the preselected one, so that the ticket's address proves the
  // choice was used.
  await page.getByRole('radio', { name: /^Rua dos Pinheiros/ }).press('Enter');
  await button('CONTINUAR').press('Enter');
  await expect(page.getByText('(11) 98142-7735')).toBeVisible();
  await button('CONTINUAR').press('Enter');
  await expect(page.getByText('Rua dos Pinheiros, 870 Conjunto 41 - Pinheiros')).toBeVisible();
  await expect(page.getByRole('img', { name: 'QR Code' })).toBeVisible();

  const handOver = button('Entreguei o carrinho');
  // Pressed too early on purpose: the ticket is not yet confirmed, so a notice appears instead of
  // the success page.
  await handOver.click();
  await expect(button('ENTENDI')).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await button('ENTENDI').click();
  sandbox.world.tickets.confirm();
  await handOver.click();
  await expect(page.getByText('Tudo pronto!')).toBeVisible();
  // There is no way back to the ticket.
  await page.goBack();
  await expect(atHome(page)).toBeVisible();
  await menu.click();
  await button('Meus Pedidos - Duzi&VU').click();
  await button(/^Número do pedido/).click();
  await expect(page.getByText('Frete: R$ 9,90')).toBeVisible();
});

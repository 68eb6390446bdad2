/*
 * Plays a film to the browser's camera and buys a scanned package of coffee with it. The path
 * leads from the store's QR code through the bar code and the cart to a Pix payment, which is
 * reported while the app is closed. On the way the test provokes a changed total, a double tap and
 * a reload, and checks that just one purchase results.
 */
import { Products } from '../../sandbox/products.ts';
import { cameraOn } from '../camera.ts';
import { findBarriers } from '../findBarriers.ts';
import { openSignedIn } from '../signedIn.ts';
import { atHome, expect, test } from '../test.ts';

const STORE = 102;
/**
 * The film and the assertions take the bar code and the name from the sandbox's own product data,
 * so they cannot drift apart.
 */
const coffee = new Products().byId(5001)!;
const dot = 2;

// The camera first sees the QR code at the store's entrance, then the bar code of a package.
test.use(
  await cameraOn('store', [
    [{ text: JSON.stringify({ storeId: STORE, extensionId: null }), format: 'QRCode', x: 195, y: 400, dot: 6 }],
    [{ text: coffee.ean, format: 'EAN-13', x: 195, y: 400, dot }],
  ]),
);
// The camera's film takes time to render.
test.setTimeout(90_000);

test('Ana scans coffee, pays by Pix while the app is closed, and comes back to her receipt', async ({
  page,
  sandbox,
}) => {
  const { faults, pix, requests, scanPurchases } = sandbox.world;
  // Purchases may exist from the start, so the end compares with this count rather than with 1.
  const before = scanPurchases.all.length;
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await openSignedIn(page, sandbox);
  await page.getByRole('link', { name: /menu/i }).first().click();
  await page.getByText('Leitor QR Code').click();
  await button('Fechar').click();
  await page.getByRole('link', { name: 'Pular' }).click();
  await button('Leitor de código de barras').click();
  // Allows extra time, as the camera's film has to reach the bar code.
  await expect(page.getByText(coffee.name).last()).toBeVisible({ timeout: 20_000 });
  expect(await findBarriers(page)).toEqual([]);
  await button(/^Ver carrinho/).click();
  await button('Continuar para pagamento').click();

  await button('Adicionar').click();
  await expect(page.getByText('Valor total: R$ 0,08')).toBeVisible();
  await button('Continuar').click();
  await button('Pix').click();
  await expect(page.getByText('Sacola Descartável').last()).toBeVisible();
  await expect(button('Finalizar pagamento')).toHaveText('Finalizar pagamento');

  // The total has changed meanwhile: the second press of a double tap must not pay it unseen.
  const body = { code: 400, status: 'version.invalid=updatedVersionAvaible' };
  // Refuses one payment only; the deliberate press after the notice gets through.
  faults.push({ path: 'POST /api/ecommerce/*/process/*', times: 1, status: 400, body });
  // Measured before the first press, since the button may move or vanish after it. The second
  // press goes to bare coordinates, because a locator's click would wait for the button to be
  // ready and so hide the problem.
  const { x, y, width, height } = (await button('Finalizar pagamento').boundingBox())!;
  await button('Finalizar pagamento').click();
  await page.waitForTimeout(300);
  await page.mouse.click(x + width / 2, y + height / 2);
  await expect(page.getByText(/podem ter sofrido alterações/)).toBeVisible();
  // Only the refused request was sent, so the second tap had no effect.
  expect(requests.filter((request) => request.includes('/process/'))).toHaveLength(1);
  await button('Finalizar pagamento').click();
  await expect(page.getByText('Copie o código PIX:')).toBeVisible();

  await page.reload();
  await expect(page.getByText('Copie o código PIX:')).toBeVisible();
  // Leaves the app, so that no page of it is open when the payment arrives and it has to learn of
  // it on return.
  await page.goto('about:blank');
  pix.report('PAID', { isSilent: true });
  await page.goBack();
  await expect(page.getByText('Pedido Finalizado')).toBeVisible();
  await expect(page.getByText(coffee.name).last()).toBeAttached();
  // The refusal, the reload and the return together still made a single purchase.
  expect(scanPurchases.all).toHaveLength(before + 1);

  await button('Voltar para Início').click();
  await expect(atHome(page)).toBeVisible();
  // A finished purchase must not reopen its receipt after a restart.
  await page.reload();
  await expect(atHome(page)).toBeVisible();
  await expect(page.getByText('Pedido Finalizado')).toBeHidden();
});

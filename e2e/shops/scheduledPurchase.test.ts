import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana schedules an order on the web page, and makes a list of it in the app @brands', async ({ page, sandbox }) => {
  test.setTimeout(120_000);
  const { orders, faults } = sandbox.world;
  const order = orders.all.find(({ department, lines }) => department === 'ecom' && lines.length > 2)!;
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true }).last();
  const text = (shown: string | RegExp) => page.getByText(shown).filter({ visible: true }).last();
  const site = page.frameLocator('iframe');

  await openSignedIn(page, sandbox);
  await page.goto(`/compra-programada/${order.baseId}`);
  // The page knows the signed-in customer.
  await expect(site.getByText(/^Ana, receba de novo/)).toBeVisible();
  await page.goBack();
  await button('Cancelar').click();
  await page.goBack();
  await button('Confirmar').click();
  await expect(text('Escolha um modo de entrega:')).toBeVisible();
  await page.goto(`/compra-programada/${order.baseId}`);
  await site.getByRole('button', { name: 'Toda semana' }).click();
  await expect(site.getByText(`Toda semana você recebe o pedido nº ${order.baseId}`)).toBeVisible();

  await page.goto(`/compra-programada/${order.baseId}/explanation`);
  await button('Posso ter mais de uma lista?').click();
  await expect(text(/^Sim\. Crie quantas listas/)).toBeVisible();
  await button('EU QUERO').click();
  await button('CONTINUAR').click();
  await expect(text('Campo obrigatório')).toBeVisible();
  await page.getByPlaceholder('Nome da Compra Programada').fill('Compras do mês inteiro');
  await expect(page.getByPlaceholder('Nome da Compra Programada')).toHaveValue('Compras do mês intei');
  faults.push({ path: 'POST /api/scheduled-purchase/api/v1/ru/subscription/create', status: 503, times: 1 });
  await button('CONTINUAR').click();
  await expect(page.getByRole('alert')).toHaveText('Ocorreu um erro inesperado.');
  await button('CONTINUAR').click();

  const names = order.lines.map(({ product }) => product.name);
  const total = page.getByText('Total:', { exact: true }).locator('../..');
  await expect(text(names[0]!)).toBeVisible();
  const before = await total.textContent();
  for (let left = order.lines[0]!.quantity; left > 0; left--)
    await page.getByRole('button', { name: 'Retirar' }).first().click();
  await expect(page.getByText(names[0]!, { exact: true })).toHaveCount(0);
  await expect(total).not.toHaveText(before!);

  await button('ADICIONAR PRODUTO').click();
  await button('Buscar Produtos').click();
  await page.getByPlaceholder('Buscar Produtos').fill('azeite');
  await page.keyboard.press('Enter');
  await page.getByRole('button', { name: 'Adicionar' }).filter({ visible: true }).first().click();
  await page.goBack();
  await page.goBack();
  await expect(text(/^Azeite/)).toBeVisible();

  await button('CONTINUAR').click();
  await expect(text('Endereço')).toBeVisible();
  await page.goBack();
  await page.goBack();
  // Skips the name screen, which would create another scheduled purchase.
  await expect(button('EU QUERO')).toBeVisible();
  expect(sandbox.world.requests.filter((request) => request.endsWith('/subscription/create'))).toHaveLength(2);
});

import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana orders dishes for Sunday, and follows her order', async ({ page, sandbox }) => {
  test.slow();
  const { world } = sandbox;
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const cart = page.getByTestId('checkout:home:cartFooter').last();
  const shelf = (name: string) => page.getByRole('heading', { name, exact: true });
  const asked = (path: string) => world.requests.filter((one) => one.includes(`/categoria/cozivo${path}`)).length;

  await openSignedIn(page, sandbox);
  await page.goto('/cozivo');
  await page.getByRole('radio', { name: /^Entrega Agendada/ }).click();
  await button('CONTINUAR').click();

  await button('Como funciona').click();
  await expect(page.getByRole('dialog').getByText('2 horas')).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toBeHidden();
  await button('Comprar').first().click();
  await expect(cart).toHaveAccessibleName(/, 1 item, /);

  // Further subcategories load their dishes when she scrolls to them.
  await button('Continuar para encomendas').click();
  await expect(page.getByText('Feijoada Completa').filter({ visible: true }).first()).toBeAttached();
  expect(asked('/encomendas/sopas')).toBe(0);
  await page.mouse.move(195, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(page.getByText('Caldo Verde')).toBeInViewport({ timeout: 500 });
  }).toPass();
  expect(asked('/encomendas/sopas')).toBe(1);
  await page.getByRole('tab', { name: 'Festas' }).click();
  await expect(shelf('Bolos e tortas')).toBeInViewport();
  await page.getByText('Coxinha de Frango').click();
  await page.getByTestId('checkout:product:product-detail:icon-plus').click();
  await expect(cart).toHaveAccessibleName(/, 2 itens, /);

  await cart.click();
  await page.getByTestId('checkout:card:button:setTime').last().click();
  await page.getByRole('radio').last().click();
  await button('Confirmar agendamento').click();
  await page.getByTestId('checkout:cart:footer:proceed-to-payment').last().click();
  await button('Visa, final 4821').click();
  const goOn = page.getByRole('button', { name: 'Continuar', exact: true }).last();
  await goOn.click();
  await page.getByTestId('checkout:payment:codeCvv').fill('737');
  await button('CONTINUAR').last().click();
  await expect(page.getByRole('heading', { name: 'Resumo de pagamento' })).toBeInViewport({ ratio: 1 });
  await goOn.click();
  await button('Finalizar Pedido').click();

  await expect(page.getByText('Pronto!')).toBeVisible();
  await expect(page.getByText('Rotisserie', { exact: true })).toBeVisible();
  await button('Acompanhar pedido').click();
  await button('Ver Detalhes').first().click();
  await expect(page.getByText('Estamos analisando seu pedido').last()).toBeInViewport();
  expect(world.log).toEqual([]);
});

test('the page for dishes to order knows Ana, and only her word leaves it', async ({ page, sandbox }) => {
  await openSignedIn(page, sandbox);
  await page.goto('/cozivo-encomendas');
  const site = page.frameLocator('iframe');
  await expect(site.getByText('Olá, Ana!')).toBeVisible();
  await site.getByRole('link', { name: 'Ver o cardápio' }).click();
  await expect(site.getByRole('heading', { name: 'Cardápio da semana' })).toBeVisible();
  const back = page.getByTestId('topBar:back-button').last();
  await back.click();
  await expect(site.getByRole('link', { name: 'Ver o cardápio' })).toBeVisible();
  await back.click();
  await page.getByRole('button', { name: /^Você deseja voltar para o início/ }).click();
  await page.getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.locator('iframe')).toHaveCount(0);
});

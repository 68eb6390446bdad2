import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

test('new customers get a tour of the home, then use its notice, discounts and news @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const isRu = test.info().project.name === 'ru';
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const tour = page.getByRole('dialog');
  const { banners, faults } = sandbox.world;
  const [notice] = banners.home;
  banners['modal-alert'] = [notice!];
  // Removes the mark of the tour before the first start only.
  await page.addInitScript(() => {
    if (!sessionStorage.getItem('wasSignedIn')) localStorage.removeItem('$ZOV_STORAGE_TUTORIAL');
  });
  await openSignedIn(page, sandbox);

  await expect(tour.getByText(isRu ? 'O App do Ruvena está de cara nova!' : /^O APP do Clube Kelmar/)).toBeVisible();
  await button('Próximo').last().click();
  await expect(tour.getByText(/^Nessa área, você vai acompanhar as suas missões mensais do Meus Orby/)).toBeVisible();
  await button('Próximo').last().click();
  const explanation = tour.getByText('Aqui, você encontra os seus descontos!');
  await expect(explanation).toBeVisible();
  // The text must fit, even though the highlighted section is long.
  const hiddenLines = () =>
    explanation.evaluate(({ parentElement: text }) => text!.clientHeight - text!.parentElement!.clientHeight);
  await expect.poll(hiddenLines).toBeLessThanOrEqual(0);
  await button('Anterior').last().click();
  await button('Próximo').last().click();
  await button('Próximo').last().click();
  await expect(tour.getByText('No final da página você encontra 5 ícones:')).toBeVisible();
  await button('Finalizar').click();

  // The notice can be closed, and after a reload a press opens its page.
  await tour.getByRole('button', { name: 'Fechar' }).click();
  await expect(tour).toHaveCount(0);
  await page.reload();
  await button(notice!.accessibilityText).last().click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: notice!.description })).toBeVisible();
  await button('Voltar').click();
  await expect(atHome(page)).toBeVisible();

  // Discounts by category, then a banner with a deep link.
  await expect(button(/Até \d+% OFF$/).first()).toBeVisible();
  await button('DESCONTOS OFERTAS PARA VOCÊ').click();
  await expect(page.getByRole('heading', { name: 'Descontos' })).toBeVisible();
  await page.goBack();

  // Failed sections hide and return on the next visit.
  banners['modal-alert'] = [];
  faults.push({ path: 'GET /api/banner/:kind', status: 503 });
  await page.reload();
  await expect(atHome(page)).toBeVisible();
  await expect(button(/Até \d+% OFF$/).first()).toBeVisible();
  await expect(button('Próximo, botão')).toHaveCount(0);
  faults.length = 0;
  await page.getByRole('link', { name: 'acessar meus pedidos' }).click();
  await page.getByRole('link', { name: 'acessar página inicial' }).click();
  await expect(button('Próximo, botão')).toBeVisible();

  const news = page.getByRole('link', { name: 'Feira todo dia' });
  await news.click();
  await expect(page.frameLocator('iframe').getByText('Do produtor para a banca')).toBeVisible();
  await page.goto('/fiquepordentro');
  await expect(page.getByRole('heading', { name: isRu ? 'Novidades do Ruvena' : 'Novidades do Kelmar' })).toBeVisible();
  await expect(button('Receitas de verão').last()).toBeVisible();
  await page.goto('/folheto-digital');
  await button(/^Feira com preço baixo/).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Folheteria digital' })).toBeVisible();
});

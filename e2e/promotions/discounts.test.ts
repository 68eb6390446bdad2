import { findBarriers } from '../findBarriers';
import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

test.use({ geolocation: { latitude: -23.562, longitude: -46.6555 }, permissions: ['geolocation'] });

test('Ana browses her discounts by tabs and by scrolling, activates one and then all, searches and filters @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const asked = (part: string) => sandbox.world.requests.filter((request) => request.includes(part));
  const scroll = async (by: number) => {
    await page.mouse.move(195, 500);
    await page.mouse.wheel(0, by);
  };

  // A category on the home opens its row in the discounts tab. On the first visit the tour comes before it.
  await openSignedIn(page, sandbox);
  await page.evaluate(() =>
    localStorage.removeItem('$ZOV_STORAGE_hasAlreadySeenTutorialGuidedPurchaseFidelityTutorial'),
  );
  await expect(atHome(page)).toBeVisible();
  // This category isn't among the first ones that load.
  await page.getByRole('button', { name: /^Congelados\. Até/ }).click();
  for (const text of [/^Novidade!/, /^Selecione a loja/, /^As ofertas estão/, /^Encontrar suas ofertas/]) {
    await expect(page.getByRole('dialog', { name: text })).toBeVisible();
    await page.getByRole('button', { name: 'Próximo' }).click();
  }
  await page.getByRole('button', { name: 'Finalizar' }).click();
  await expect(tab('Congelados')).toHaveAttribute('aria-selected', 'true');
  await expect(heading('Congelados')).toBeInViewport();

  // A press on a tab scrolls the list, and scrolling selects the tab.
  await tab('Padaria').click();
  await expect(heading('Padaria')).toBeInViewport();
  await page.waitForTimeout(1100);
  await scroll(470);
  await expect(tab('Mercearia')).toHaveAttribute('aria-selected', 'true');

  // Returning to the tab keeps the scroll position and loads nothing.
  await page.getByRole('link', { name: 'acessar página inicial' }).click();
  await page.getByRole('link', { name: 'acessar descontos' }).click();
  await expect(heading('Mercearia')).toBeInViewport();

  // A double press activates only once.
  const activate = page.getByRole('button', { name: /^ativar oferta$/i });
  await activate.first().dblclick();
  await expect.poll(() => asked('/activate').filter((request) => request.startsWith('POST'))).toHaveLength(1);
  await expect(page.getByText('Ativado').first()).toBeVisible();
  await page.getByRole('button', { name: 'Ativar todas ofertas' }).click();
  await expect(page.getByText('Todas as ofertas foram ativadas')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Ativar todas ofertas' })).toHaveCount(0);
  // Rows further down reload as they approach the screen.
  const seen = () =>
    activate.evaluateAll(
      (all) =>
        all.map((one) => one.getBoundingClientRect()).filter(({ x, y }) => x > 0 && x < 390 && y > 0 && y < 844).length,
    );
  await expect.poll(seen).toBe(0);

  // Categories in which she has never bought come last, collapsed in a group.
  for (let i = 0; i < 30; i++) await scroll(600);
  const open = page.getByRole('button', { name: /^Expandir promoções categoria/ });
  const name = (await open.first().getAttribute('aria-label'))!.replace('Expandir promoções categoria ', '');
  await open.first().click();
  await expect(heading(name)).toBeVisible();
  await page.getByRole('button', { name: 'Voltar ao topo' }).click();
  await expect(heading('Especiais para Você')).toBeInViewport();
  await expect(page.getByRole('tab')).toHaveCount(0);

  // The search dims the offers until a text is entered.
  const searchButton = page.getByRole('button', { name: 'Pesquisar por promoções' });
  await searchButton.click();
  await page.getByTestId('search-cover').click({ position: { x: 195, y: 400 } });
  await searchButton.click();
  await page.getByRole('searchbox').fill('leite');
  await expect(page.getByText(/^Leite/).first()).toBeInViewport();
  await expect(heading('Especiais para Você')).toHaveCount(0);
  await page.getByRole('button', { name: 'Voltar para a tela Red Eruvidad' }).click();
  await expect(heading('Especiais para Você')).toBeInViewport();

  // A new sort order scrolls each category back to its start.
  const movedRows = () =>
    page
      .locator('div')
      .evaluateAll(
        (all) =>
          all.filter((e) => e.scrollLeft > 0 && e.clientHeight > 300 && e.checkVisibility({ visibilityProperty: true }))
            .length,
      );
  await page.mouse.move(195, 400);
  await page.mouse.wheel(900, 0);
  await expect.poll(movedRows).toBe(1);
  await page.getByRole('button', { name: /^Exibir filtros de ordenação/ }).click();
  await expect(page.getByRole('button', { name: /menores preços/i })).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page.getByRole('button', { name: /menores preços/i }).click();
  await expect.poll(movedRows).toBe(0);

  // Filters survive a change of the store.
  await page.getByRole('button', { name: /^Exibir filtros para/ }).click();
  await page
    .getByRole('button', { name: /^Selecionar .* ativadas$/ })
    .first()
    .click();
  await expect(activate).toHaveCount(0);
  await page.getByRole('link', { name: 'Alterar loja' }).click();
  await expect(page.getByRole('button', { name: /^Selecionar loja/ }).nth(3)).toBeVisible();
  expect(await findBarriers(page)).toEqual([]);
  await page
    .getByRole('button', { name: /^Selecionar loja/ })
    .nth(3)
    .click();
  await expect.poll(() => sandbox.world.accounts.byCpf('52998224725')!.account.favoriteStore).not.toBe(101);
  await expect(
    page.getByRole('button', { name: /Selecionado todas as \d+ ofertas do Red Eruvidad ativadas/ }),
  ).toBeVisible();
  await expect(heading('Especiais para Você')).toBeInViewport();
});

import { findCutTexts } from '../findCutTexts';
import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test.use({
  actionTimeout: 15_000,
  build: 'large',
  geolocation: { latitude: -23.562, longitude: -46.6555 },
  permissions: ['geolocation'],
});

test('with text at 200 %, Ana can read and press everything', async ({ page, sandbox }) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
  const link = (name: string) => page.getByRole('link', { name });
  const check = async (screen: string) => {
    for (const width of [320, 390]) {
      await page.setViewportSize({ width, height: 844 });
      await page.waitForTimeout(500);
      expect.soft(await findCutTexts(page), `${screen}, ${width} points wide`).toEqual([]);
    }
  };

  await openSignedIn(page, sandbox);
  await button('Acessar').click();
  await button('Continuar').click();
  await link('Autorizar').click();
  await expect(page.getByText('Limite utilizado')).toBeVisible();
  await button('Acessar').click();
  await expect(button('Ocultar o número do cartão')).toBeVisible();
  await check('credit card');
  await link('Minha Fatura').click();
  await expect(page.getByText('-R$ 39,90')).toBeVisible();
  await check('bill');
  await button(/, Fechada$/).click();
  await button('Pagar').click();
  await expect(page.getByText(/^99990/)).toBeVisible();
  await check('payment of the bill');

  await page.goto('/lojas-fisicas');
  await expect(button(/^Paulista, 0.68Km/)).toBeVisible();
  await check('stores');
  await button(/^Paulista, 0.68Km/).click();
  await check('store');

  await page.goto('/caixa-express');
  await expect(page.getByText('0.68Km')).toBeVisible();
  await check('express cashier');
  await button('AGENDAR').click();
  await button(/^\d\d:\d\d$/)
    .nth(1)
    .click();
  await check('time at the express cashier');
  await button('AGENDAR').click();
  await expect(page.getByText(/^00:\d\d:\d\d$/)).toBeVisible();
  await check('waiting for the express cashier');
  await button('Estou pronto, quero ir agora').click();
  await button('SIM').click();
  await expect(button('FUI ATENDIDO')).toBeVisible();
  await check('turn at the express cashier');

  await page.goto('/');
  await link('acessar descontos').click();
  await expect(button(/^ativar oferta$/i).first()).toBeVisible();
  await check('discounts');
  await page.getByText('Paulista', { exact: true }).click();
  await expect(page.getByText('Selecione uma loja')).toBeVisible();
  await check('choice of a store');

  await page.goto('/');
  await link('acessar páginas de compras online').click();
  await page.getByRole('radio', { name: /^Agendada/ }).click();
  await check('delivery');
  await button(/^continuar$/i).click();
  await button('COMPRAR').first().click();
  await check('shop');
  await button(/^Carrinho, 1 item/)
    .last()
    .click();
  await expect(button('Definir data e horário de entrega')).toBeVisible();
  await check('cart');

  await page.goto('/meus-premios');
  await page.getByText('Pular tutorial').click();
  const missions = page.getByText('e ganhe').first();
  await missions.scrollIntoViewIfNeeded();
  await check('missions for prizes');
  await link('Minhas Trocas').click();
  await expect(page.getByRole('heading', { name: 'Minhas trocas' })).toBeVisible();
  await check('exchanges of the partner programme');
  await button('Voltar').last().click();
  await button('Trocar orby').last().click();
  await expect(button(/Fone de ouvido sem fio/).last()).toBeVisible();
  await check('catalogue of the partner programme');
  await button(/Fone de ouvido sem fio/)
    .last()
    .click();
  await expect(button('Trocar agora').last()).toBeVisible();
  await check('prize of the partner programme');
});

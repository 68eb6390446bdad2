import { openSignedIn } from '../signedIn';
import { atHome, expect, test } from '../test';

test('a guest gets help in the chat, even when it fails; Ana receives push messages until she signs out @brands', async ({
  page,
  sandbox: { world, ...sandbox },
}) => {
  test.slow();
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const heading = (name: string | RegExp) => page.getByRole('heading', { name });

  await page.goto('/');
  await page.getByRole('link', { name: /^Chat/ }).click();
  await page.getByLabel('CPF').fill('52998224725');
  await button('Entrar no chat').click();
  await expect(heading(/^Olá! Sou o assistente virtual/)).toBeVisible();
  world.faults.push({ path: 'POST /api/chatbot/:brand/chats/send-message', status: 503, times: 1 });
  const field = page.getByLabel('Digite aqui a sua mensagem');
  await field.fill('Tem loja < 2 km?');
  await button('Enviar Mensagem').click();
  await expect(page.getByText('Tem loja < 2 km?')).toBeInViewport();
  await button('Serviço indisponível no momento.').click();
  await button('Em quais lojas os descontos valem? expandir').click();
  await expect(page.getByText(/^Em todas as lojas/)).toBeVisible();
  await page.goBack();
  await button('Encontrar uma loja').click();
  await expect(button(/^Encontre a loja/)).toBeInViewport();

  await openSignedIn(page, { world, ...sandbox });
  const bell = atHome(page);
  await expect(bell).toHaveText('3');
  const order = { title: 'Seu pedido saiu para entrega', body: 'Chega hoje até as 20h.', action: '/fale-conosco' };
  await expect.poll(() => world.live.topics().some((topic) => topic.includes('/push/'))).toBe(true);
  await expect.poll(() => world.requests).toContain('POST /api/client/customerDevice/v2');
  world.push(order);
  await expect(bell).toHaveText('4');
  await button(/^Seu pedido saiu/).click();
  await expect(heading('Fale conosco')).toBeVisible();

  // The customer taps the message while the app is closed.
  await page.goto('about:blank');
  await expect.poll(() => world.live.topics().some((topic) => topic.includes('/push/'))).toBe(false);
  world.push({ ...order, title: 'Seu pedido chegou', action: '/notificacoes', isOpened: true });
  await page.goto('/');
  await expect(heading('Notificações')).toBeVisible();
  await expect(page.getByText('Seu pedido chegou')).toHaveCount(1);
  await page.goBack();
  await expect(bell).toHaveText('');

  await page.getByRole('link', { name: 'acessar menu de opções' }).click();
  await button('Sair').click();
  await expect(button('Entre ou cadastre-se')).toBeVisible();
  expect(world.push(order)).toBe(0);
});

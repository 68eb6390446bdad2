import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana activates an offer, fills her cart and chooses how to pay with the keyboard alone @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const focused = page.locator(':focus');
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const said = page.locator('#announcements');
  const press = async (target: ReturnType<typeof button>) => {
    await target.focus();
    await page.keyboard.press('Enter');
  };

  await openSignedIn(page, sandbox);
  await press(page.getByRole('link', { name: 'acessar descontos' }));
  const offers = button('ATIVAR OFERTA');
  await press(offers.first());
  await expect(said).toHaveText('O desconto foi ativado');
  // The button has disappeared: the focus moves to its card.
  await expect(focused).toBeInViewport();

  await press(page.getByRole('link', { name: 'acessar páginas de compras online' }));
  await press(page.getByRole('radio', { name: /^Agendada/ }));
  await press(button(/^continuar$/i));
  await expect(button('Voltar').last()).toBeFocused();
  // Only keyboard input shows the focus ring.
  const frame = () => focused.evaluate((element) => getComputedStyle(element).outlineStyle);
  expect(await frame()).toBe('none');
  await page.keyboard.press('Tab');
  expect(await frame()).toBe('solid');
  await press(button('COMPRAR').first());
  await expect(said).toHaveText('1 item');
  await expect(focused).toHaveAccessibleName('Adicionar');

  await press(button('Hortifrúti').first());
  await expect(said).toHaveText('10 itens');
  const banana = button(/^Banana Prata/).last();
  await press(banana);
  await expect(page.getByRole('heading', { name: 'Banana Prata' })).toBeFocused();
  await press(button('Voltar').last());
  await expect(banana).toBeFocused();

  await press(button(/^Carrinho, 1 item/).last());
  await press(button('Definir data e horário de entrega').last());
  await press(button('Confirmar agendamento'));
  await press(button('Continuar para pagamento').last());
  await press(button('Pix'));
  await expect(focused).toHaveAccessibleName('Pix');
  await expect(focused).toHaveAttribute('aria-pressed', 'true');
});

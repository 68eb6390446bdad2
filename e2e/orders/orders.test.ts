import { openSignedIn } from '../signedIn';
import { expect, test } from '../test';

test('Ana finds an order, moves its delivery, follows it, asks for a cancellation and buys again @brands', async ({
  page,
  sandbox,
}) => {
  test.slow();
  const { orders } = sandbox.world;
  const order = orders.all.find(({ needReschedule }) => needReschedule)!;
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  /** Ignores the other tabs, which stay mounted. */
  const text = (shown: string) => page.getByText(shown).filter({ visible: true }).last();
  const number = page.getByRole('heading', { name: `Entrega nº ${order.baseId}` });

  await openSignedIn(page, sandbox);
  await page.getByRole('link', { name: 'acessar meus pedidos' }).click();
  await expect(text('1 - 10 de 25')).toBeVisible();
  await button('Próxima página').click();
  await expect(text('11 - 20 de 25')).toBeVisible();

  const search = async (term: string) => {
    await button('Pesquisar').click();
    await page.getByPlaceholder(/^Pesquisar número/).fill(term);
    await page.keyboard.press('Enter');
  };
  // Going back from the search returns to the list.
  await button('Pesquisar').click();
  await page.goBack();
  await expect(text('11 - 20 de 25')).toBeVisible();
  await expect(page.getByPlaceholder(/^Pesquisar número/)).toHaveCount(0);
  await search('123');
  await expect(text('número digitado.')).toBeVisible();
  await button('Voltar para lista de pedidos').click();
  await expect(text('11 - 20 de 25')).toBeVisible();
  await search(String(order.groupId));

  // Rescheduling opens the shop; afterwards the order is shown again.
  await button('Reagendar entrega').click();
  await expect(number).toBeVisible();
  await button('Reagendar entrega').click();
  await page.getByRole('radio', { name: '14h00 às 16h00' }).click();
  await button('Confirmar reagendamento').click();
  await expect(text('Reagendamento realizado com sucesso')).toBeVisible();
  await expect(number).toBeVisible();
  await expect(text(`${order.slot!.day} - 14:00 às 16:00`)).toBeVisible();

  await button('Cancelar pedido').click();
  await page.getByRole('radio', { name: 'Prazo de entrega' }).click();
  sandbox.world.faults.push({
    path: 'POST /api/ecommerce/:brand/order/:order/requestCancellation',
    status: 503,
    times: 1,
  });
  await button('Solicitar Cancelamento').click();
  await expect(text('Falha na solicitação do cancelamento')).toBeVisible();
  await button('Tente novamente').click();
  await expect(text('Cancelamento solicitado')).toBeVisible();
  await button('Fechar').click();

  // The browser's back button returns to the list, too.
  await page.goBack();
  await expect(text('Cancelamento solicitado')).toBeVisible();
  orders.advance(order);
  await button('Ver Detalhes').click();
  await expect(text('SEU PEDIDO FOI CANCELADO')).toBeVisible();
  await button('Voltar').click();

  await button('Recomprar').click();
  await button('Sim').click();
  await button('CONTINUAR').click();
  await expect(text('Carrinho')).toBeVisible();
  await expect(text('Banana Prata')).toBeVisible();

  // A deep link from a push message opens an order that is on its way.
  const coming = orders.all.find(({ status }) => status === 'SPP')!;
  await page.goto(`/user/pedidos/detalhes/${coming.baseId}`);
  await expect(text('SEU PEDIDO É O PRÓXIMO A SER ENTREGUE')).toBeVisible();
  await button('Recomprar pedido').click();
  await button('Sim').click();
  await expect(text('Escolha um modo de entrega:')).toBeVisible();
});

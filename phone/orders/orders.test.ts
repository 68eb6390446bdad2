import { signIn, withPhone } from '../journey';

test('Ana follows an order and gives it another slot', () =>
  withPhone('android', async (phone, { world }) => {
    const order = world.orders.all.find(({ needReschedule }) => needReschedule)!;
    await signIn(phone);
    await phone.press('acessar meus pedidos');
    await phone.press('Reagendar entrega');
    await phone.see('Você precisa reagendar sua entrega');
    await phone.press('Reagendar entrega');
    await phone.press('Confirmar reagendamento');
    await phone.see('ESTAMOS ANALISANDO SEU PEDIDO');
    expect(order.needReschedule).toBe(false);
    phone.tell('hardwareBackPress');
    await phone.see('1 - 10 de 25');
  }));

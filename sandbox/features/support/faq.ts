/*
 * Builds the list of frequent questions once per world, with the brand's store and programme names
 * filled in, and returns that same list to every request without requiring a sign-in.
 */
import { names } from '../../data/brands.ts';
import { type Feature, ok } from '../../routes.ts';

/** Frequent questions, also for guests. */
export const faq: Feature = ({ brand }) => {
  const { store, programme } = names[brand];
  // Each id is the question's position, starting at 1. A question inserted in the middle therefore
  // changes the ids of those after it, while one added at the end leaves them alone.
  const questions = [
    ['Como ativo os descontos?', 'Abra “Descontos”, escolha as ofertas e toque em “Ativar”. Elas valem na hora.'],
    [
      'Em quais lojas os descontos valem?',
      `Em todas as lojas ${store}, no site e no aplicativo. Na loja, informe seu CPF antes de passar as compras no caixa.`,
    ],
    [
      'Posso trocar o endereço de um pedido já feito?',
      'Enquanto ele não estiver em separação, sim: cancele o pedido e compre de novo com o novo endereço.',
    ],
    ['Como cancelo uma compra agendada?', 'Em “Meus Pedidos”, abra a compra e toque em “Cancelar”.'],
    [
      'Esqueci minha senha, e agora?',
      'Na tela de entrada, digite seu CPF e toque em “Esqueci minha senha”. Você recebe um código por SMS ou um link por e-mail.',
    ],
    [
      'Como excluo minha conta?',
      `Em “Sobre o ${programme}”, abra “Política de privacidade” e siga os passos. A exclusão leva até 30 dias.`,
    ],
  ].map(([question, answer], at) => ({ id: at + 1, question, answer }));
  return { 'GET /api/mob/admin/:brand/faq-app': () => ok(questions) };
};

/*
 * Collects the texts for an exchange that failed, exceeded the daily limit or has an unknown
 * outcome. `failure` and `limit` share the tracking values in `named`; `unknown` gets its button
 * from `exchangesLink`.
 */
import type { GenericErrorParams } from '../navigation/failureParams';
import { resetTo } from '../services/navigation';

const named = {
  origin: 'redemption',
  tagScreenView: 'confirmar-troca-erro',
  tag: false,
  contentEventCategory: 'confirmar-troca-erro',
};

export const failure: GenericErrorParams = {
  ...named,
  title: 'Ops! Algo deu errado',
  message: 'Tivemos um problema ao realizar sua troca e seu pedido não foi finalizado.',
};
export const limit = {
  ...named,
  title: 'Limite de trocas excedido',
  message: 'Você excedeu a quantidade de trocas diárias nesse parceiro.',
  message_secondary: 'Mas fique tranquilo, amanhã tem zure prêmios para você trocar!',
};
export const exchangesLink = { buttonText: 'Ir para minhas trocas', redirect: () => resetTo('MyExchanges') };
/**
 * Leads to the list of exchanges instead of offering a retry, because the request may have been
 * carried out and a second one could spend the points again.
 */
export const unknown = {
  ...exchangesLink,
  title: 'Não sabemos se a troca foi concluída',
  subtitle: 'A resposta não chegou até aqui. Confira em suas trocas antes de trocar de novo.',
};

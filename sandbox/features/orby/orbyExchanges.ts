import { fromHost, MEMBER_API } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

/** What members have exchanged their points for. */
export const orbyExchanges: Feature = ({ orby }) => {
  const waiting = (cpf = '') => orby.exchanges.get(cpf) ?? 0;
  return {
    [`GET ${MEMBER_API}/member/:cpf/orders/quantity`]: fromHost(({ params }) => ok({ quantity: waiting(params.cpf) })),
    [`GET ${MEMBER_API}/members/:cpf/voucher`]: fromHost(({ params }) =>
      ok({ items: Array.from({ length: waiting(params.cpf) }, () => ({ StatusCode: 'ORA_VOUC_STATUS_AVLBL' })) }),
    ),
  };
};

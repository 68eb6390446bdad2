import { fromHost, MEMBER_API } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

/** Remote configuration and feature switches of the partner programme. */
export const orbyConfig: Feature = ({ orby }) => ({
  [`GET ${MEMBER_API}/config`]: fromHost(() => ok(orby.config)),
  [`GET ${MEMBER_API}/config/features`]: fromHost(({ customer, query }) =>
    query.get('memberNumber') === customer.cpf
      ? ok({ config: Object.entries(orby.features).map(([key, value]) => ({ key, value })) })
      : { status: 403, body: {} },
  ),
  // Changes feature switches: { "multItens-embedded": false }
  'POST /__orby': ({ body }) => ok(Object.assign(orby.features, body)),
});

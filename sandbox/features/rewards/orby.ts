import { type Call, type Feature, ok, unauthorized } from '../../routes.ts';

declare module '../../routes.ts' {
  interface World {
    /** The partner programme. */
    orby: {
      /** The points of its members, by CPF. */
      readonly balances: Map<string, number>;
    };
  }
}

const MEMBERS = '/api/orby/app/v3/orby/members/:cpf';

/** The partner programme's back-end: another company's, which takes this group's tokens. */
export const orby: Feature = (world) => {
  const balances = new Map([
    ['52998224725', 12_345],
    ['11144477735', 0],
  ]);
  world.orby = { balances };

  const ofMember = (answer: (points: number) => unknown) => (call: Call) => {
    const { customer, headers, params } = call;
    if (!/^[\da-f]{32}$/.test(String(headers['ocp-apim-subscription-key']))) {
      return { status: 401, body: { statusCode: 401, message: 'Access denied due to invalid subscription key.' } };
    }
    if (!customer) return unauthorized('Invalid access token');
    if (customer.cpf !== params.cpf || !/^(RU|KE)$/.test(String(headers.originapp))) return { status: 403, body: {} };
    const points = balances.get(customer.cpf);
    return points === undefined ? { status: 404, body: { title: 'Not Found' } } : ok(answer(points));
  };

  return {
    [`GET ${MEMBERS}/pointBalances/`]: ofMember((Balance) => ({
      items: [{ Balance, PointType: 'orby', Futurepoints: 0 }],
      count: 1,
      hasMore: false,
      limit: 25,
      offset: 0,
    })),
    [`GET ${MEMBERS}/getPointsToExpire/`]: ofMember((points) => [{ AccrualedTotal: Math.min(points, 1200) }]),
  };
};

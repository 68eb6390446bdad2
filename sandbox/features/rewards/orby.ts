/*
 * Creates the partner's member balances, shares them as `world.orby`, and answers the points
 * queries from them through one wrapper around `fromHost`.
 */
import { createOrby, fromHost, MEMBER_API, notFound } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

/** Points of the partner programme's members. */
export const orby: Feature = (world) => {
  const { balances } = (world.orby = createOrby(world));

  // Looks the balance up by the CPF of the customer that `fromHost` passes in, not by the path's
  // `:cpf`. A balance of 0 still counts as a member; a missing entry gives `notFound`.
  const ofMember = (answer: (points: number) => unknown) =>
    fromHost(({ customer }) => {
      const points = balances.get(customer.cpf);
      return points === undefined ? notFound : ok(answer(points));
    });
  const pointBalances = ofMember((Balance) => ({
    items: [{ Balance, PointType: 'orby', Futurepoints: 0 }],
    count: 1,
    hasMore: false,
    limit: 25,
    offset: 0,
  }));

  return {
    [`GET ${MEMBER_API}/members/:cpf/pointBalances`]: pointBalances,
    [`GET ${MEMBER_API}/members/:cpf/pointBalances/`]: pointBalances,
    [`GET ${MEMBER_API}/members/:cpf/getPointsToExpire/`]: ofMember((points) => [
      { AccrualedTotal: Math.min(points, 1200) },
    ]),
  };
};

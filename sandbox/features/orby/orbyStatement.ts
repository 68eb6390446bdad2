/*
 * Serves a member's activities in pages, and the expiry dates of their points as one list; a CPF
 * without entries gets an empty result.
 */
import { fromHost, MEMBER_API } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

/** Statement of the partner programme's members, and the expiry dates of their points. */
export const orbyStatement: Feature = ({ orby }) => ({
  [`GET ${MEMBER_API}/members/:cpf/activities`]: fromHost(({ params, query }) => {
    const all = orby.activities.get(params.cpf!) ?? [];
    // With 25 activities, offset 20 and limit 10, the slice holds 5, and 20 + 5 < 25 is false, so
    // `hasMore` ends the paging. A missing offset counts as 0.
    const offset = Number(query.get('offset'));
    const items = all.slice(offset, offset + Number(query.get('limit')));
    return ok({
      items,
      totalResults: all.length,
      count: items.length,
      hasMore: offset + items.length < all.length,
      offset,
    });
  }),
  [`GET ${MEMBER_API}/members/:cpf/getPointsToExpire`]: fromHost(({ params }) =>
    ok(orby.expiries.get(params.cpf!) ?? []),
  ),
});

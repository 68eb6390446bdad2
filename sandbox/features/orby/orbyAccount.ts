import { fromHost, MEMBER_API } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

/** Postal codes for the programme's account pages. Those that begin with 00 or 999 don't exist. */
export const orbyAccount: Feature = () => ({
  [`GET ${MEMBER_API}/postalCode/:cep`]: fromHost(({ params }) =>
    ok(/^(?!00|999)\d{8}$/.test(params.cep!) ? { PostalCode: params.cep } : {}),
  ),
});

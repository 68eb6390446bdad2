/*
 * Builds a table of invited friends once, when the feature starts, shares it as `orby.referrals`
 * and serves it by the member's CPF.
 */
import { fromHost, MEMBER_API } from '../../orby.ts';
import { type Feature, ok } from '../../routes.ts';

interface Referral {
  readonly ContactName: string;
  readonly StartDate: string;
  /** 0 until the friend has exchanged points. */
  readonly FirstRedempBonusEarned_c: number;
}

const DAY_MS = 86_400_000;
/**
 * Counts back from the moment of loading, so the dates keep their distance from today: 9 days ago
 * is 9 × 86,400,000 = 777,600,000 ms earlier.
 */
const joined = (ContactName: string, daysAgo: number, FirstRedempBonusEarned_c: number): Referral => ({
  ContactName,
  StartDate: new Date(Date.now() - daysAgo * DAY_MS).toISOString(),
  FirstRedempBonusEarned_c,
});

declare module '../../orby.ts' {
  interface Orby {
    /** Invited friends by the member's CPF. */
    referrals?: Map<string, readonly Referral[]>;
  }
}

/** Friends whom members of the partner programme have invited. */
export const orbyInvitations: Feature = ({ orby }) => {
  const referrals = new Map([
    [
      '52998224725',
      [joined('Bruno Carvalho Lima', 20, 500), joined('Carla Nogueira Prado', 32, 750), joined('Davi Moreira', 9, 0)],
    ],
  ]);
  // The same map as the route reads, not a copy, so entries added through `orby` show up in the
  // answers. A CPF without an entry gets an empty list.
  orby.referrals = referrals;
  return {
    [`GET ${MEMBER_API}/members/:cpf/referralsmgm`]: fromHost(({ params }) =>
      ok({ items: referrals.get(params.cpf!) ?? [], MaxBonus_c: 10 }),
    ),
  };
};

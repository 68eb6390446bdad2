import { useState } from 'react';

import { createProvider } from '../providers/createProvider';

/** Data of the customer who is joining, as far as entered. */
export interface NewMember {
  readonly mgmCode?: string;
  readonly mgmReferralCode?: string;
  readonly cpf?: string;
  readonly name?: string;
  readonly lastName?: string;
  readonly dateOfBirthday?: string;
  readonly phone?: string;
  readonly email?: string;
  readonly cep?: string;
  readonly optinRU?: boolean;
  readonly optinKE?: boolean;
  readonly optinFV?: boolean;
  readonly optinSL?: boolean;
}

/** Kept for one visit, never saved on the device. `setMember` replaces the whole record. */
export const [MemberEmbeddedProvider, useMemberEmbedded] = createProvider(() => {
  const [memberEmbedded, setMember] = useState<NewMember>({});
  return { memberEmbedded, setMember };
});

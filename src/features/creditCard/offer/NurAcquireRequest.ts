import type { NurProposalData } from '../proposal/NurProposalData';

/** Converts a proposal into the request of the card company, without fields that only the forms need. */
export function toAcquireRequest({ contact, personal, address, occupation, customCard }: NurProposalData) {
  const { hasntNumber: _hasntNumber, ...personalAddress } = address ?? {};
  const { income: mainIncomeValue, ...professionalData } = occupation ?? {};
  const { dueDate: _dueDate, ...cardData } = customCard ?? {};
  return { personalData: { ...contact, ...personal, mainIncomeValue, personalAddress }, professionalData, cardData };
}

export type NurAcquireRequest = ReturnType<typeof toAcquireRequest>;

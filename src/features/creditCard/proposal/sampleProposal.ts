import { birthInstant } from '@/utils/birthDay';

import type { NurProposalData } from './NurProposalData';

/** Proposal of Ana, for tests. */
export const sampleProposal: NurProposalData = {
  brand: 'Visa',
  cardName: 'Gold',
  minIncome: '2.500,00',
  contact: {
    completeName: 'Ana Beatriz Moreira',
    cpf: '52998224725',
    phoneDDD: '11',
    phoneNumber: '981427735',
    email: 'ana@example.com',
  },
  personal: {
    dateOfBirth: birthInstant('12/04/1988'),
    nationality: 'Brasileira',
    mothersName: 'Célia Moreira',
    maritalStatus: 'Casado(a)',
  },
  address: {
    zipCode: '01310-100',
    cep: '01310100',
    street: 'Avenida Paulista',
    number: 'SN',
    hasntNumber: true,
    complement: 'Apto 82',
    neighborhood: 'Bela Vista',
    city: 'São Paulo',
    state: 'SP',
  },
  occupation: { natureOfOccupation: 'Autônomo(a)', profession: 'Dentista', income: 1500 },
  customCard: {
    dueDate: { key: '2', value: '10' },
    dueDay: 10,
    sms: false,
    creditBrand: 'Visa',
    productName: 'Ruvena Vezi Visa Gold',
    variant: 'Gold',
  },
};

interface Choice {
  readonly key?: string | number;
  readonly value?: string;
}

/** What the steps of the proposal have collected; each of the parts comes with its step. */
export interface NurProposalData {
  /** The card network. */
  readonly brand?: string;
  /** The card's variant. */
  readonly cardName?: string;
  /** "1.000,00" */
  readonly minIncome?: string;
  readonly contact?: {
    readonly completeName: string;
    /** Eleven digits. */
    readonly cpf: string;
    readonly phoneDDD: string;
    /** Without the area code. */
    readonly phoneNumber: string;
    readonly email: string;
  };
  readonly personal?: {
    /** Local midnight as an instant. */
    readonly dateOfBirth: string;
    readonly nationality: string;
    readonly mothersName: string;
    readonly maritalStatus: string;
  };
  readonly address?: {
    /** "00000-000" */
    readonly zipCode: string;
    /** Eight digits. */
    readonly cep: string;
    readonly street: string;
    /** "SN" for none. */
    readonly number: string;
    readonly hasntNumber?: boolean;
    readonly complement?: string;
    readonly neighborhood: string;
    readonly city: string;
    /** Two letters. */
    readonly state: string;
  };
  readonly occupation?: {
    readonly natureOfOccupation: string;
    readonly profession: string;
    /** A month's, in reais. */
    readonly income: number;
  };
  readonly customCard?: {
    readonly dueDate: Choice;
    readonly dueDay: number;
    readonly sms: boolean;
    readonly creditBrand: string;
    readonly productName?: string;
    readonly variant: string;
  };
}

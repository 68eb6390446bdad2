interface Choice {
  readonly key?: string | number;
  readonly value?: string;
}

/** Data collected by the steps of the proposal. Each step adds its part. */
export interface NurProposalData {
  /** Card network. */
  readonly brand?: string;
  /** Variant of the card. */
  readonly cardName?: string;
  /** Formatted as "1.000,00". */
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
    /** Local midnight as an ISO timestamp. */
    readonly dateOfBirth: string;
    readonly nationality: string;
    readonly mothersName: string;
    readonly maritalStatus: string;
  };
  readonly address?: {
    /** Formatted as "00000-000". */
    readonly zipCode: string;
    /** Eight digits. */
    readonly cep: string;
    readonly street: string;
    /** "SN" when the address has none. */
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
    /** Monthly income, in reais. */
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

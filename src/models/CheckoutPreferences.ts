import { ZOVPreferencesReturnEnum } from '@/core/enums/ZOVPreferencesReturnEnum';

import { BaseModel } from './BaseModel';

/** To the till back-end, any field may also be the code that leaves it as it was. */
export type PreferencesUpdate = {
  -readonly [Field in keyof CheckoutPreferences as CheckoutPreferences[Field] extends string | number ? Field : never]:
    | string
    | number;
};

/** What the tills know of a customer. The numbers are `answersFromApi`. */
export class CheckoutPreferences extends BaseModel {
  static readonly answersFromApi = { yes: 1, no: 2, other: 0 } as const;

  /** To save single answers: all others stay as they are. */
  static nonUpdatingPreferences(): PreferencesUpdate {
    const record = new CheckoutPreferences();
    const unchanged = Object.keys(record).map((field) => [field, ZOVPreferencesReturnEnum.EMPTY]);
    return Object.assign(record, Object.fromEntries(unchanged) as PreferencesUpdate);
  }

  /** The customer's CPF. */
  documento = '';
  /** The brand's code. */
  siglaBandeira = '';
  ofereceCartaoKelmar = 0;
  recargaCelular = 0;
  doacaoTroco = 0;
  valeCompras = 0;
  emailCliente = '';
  clienteFidelidade = 0;
  estacionamento = 0;
  sacolaPlastica = 0;
  notaFiscalPaulista = 0;
  imprimeCupomSatNfce = 0;
  seloDigital = 0;
  dataOpcaoSeloDigital = '';

  constructor(source?: object | null) {
    super();
    this.bind(source);
  }
}

import { ZOVPreferencesReturnEnum } from '@/core/enums/ZOVPreferencesReturnEnum';

import { BaseModel } from './BaseModel';

/** Body of an update. A field may also hold the code that keeps its current value. */
export type PreferencesUpdate = {
  -readonly [Field in keyof CheckoutPreferences as CheckoutPreferences[Field] extends string | number ? Field : never]:
    | string
    | number;
};

/** Preferences of a customer at the till. The numbers are values of `answersFromApi`. */
export class CheckoutPreferences extends BaseModel {
  static readonly answersFromApi = { yes: 1, no: 2, other: 0 } as const;

  /** Returns a body that changes nothing. Callers set the answers to save. */
  static nonUpdatingPreferences(): PreferencesUpdate {
    const record = new CheckoutPreferences();
    const unchanged = Object.keys(record).map((field) => [field, ZOVPreferencesReturnEnum.EMPTY]);
    return Object.assign(record, Object.fromEntries(unchanged) as PreferencesUpdate);
  }

  /** The customer's CPF. */
  documento = '';
  /** Code of the brand. */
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

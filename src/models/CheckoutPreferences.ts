import { BaseModel } from './BaseModel';

/** What the tills know of a customer. In the numbers 1 is a yes, 2 a no and 0 neither. */
export class CheckoutPreferences extends BaseModel {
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

/** Configuration of scan and go in a store. */
export interface ScanStore {
  readonly modes: { readonly scanGo: boolean; readonly virtualMenu: boolean };
  readonly parameters: { readonly hasPaymentValidation: boolean; readonly hasAlcoholicBeverageValidation: boolean };
  /** Content of the codes that an employee shows to approve alcohol, and that hang at the exit. */
  readonly alcoholicBeverageHash?: string;
  readonly exitHash?: string;
}

const plain = { hasPaymentValidation: false, hasAlcoholicBeverageValidation: false };

/** By store id. */
export const scanStores: Readonly<Record<number, ScanStore | undefined>> = {
  101: {
    modes: { scanGo: true, virtualMenu: true },
    parameters: { hasPaymentValidation: true, hasAlcoholicBeverageValidation: true },
    alcoholicBeverageHash: 'bebidas-paulista-7f3a',
    exitHash: 'saida-paulista-91c2',
  },
  102: { modes: { scanGo: true, virtualMenu: false }, parameters: plain },
  105: { modes: { scanGo: false, virtualMenu: true }, parameters: plain },
};

/** Store whose scan and go is closed for now. */
export const CLOSED_STORE = 110;

/** Returns the id of the billing address of purchases in a store. */
export const addressOfStore = (storeId: number) => 70_000 + storeId;

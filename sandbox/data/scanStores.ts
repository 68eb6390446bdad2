/** A store in which customers scan their goods themselves, as its scan-and-go corner is set up. */
export interface ScanStore {
  readonly modes: { readonly scanGo: boolean; readonly virtualMenu: boolean };
  readonly parameters: { readonly hasPaymentValidation: boolean; readonly hasAlcoholicBeverageValidation: boolean };
  /** What the codes hold that an employee shows for alcoholic beverages, and that hangs at the exit. */
  readonly alcoholicBeverageHash?: string;
  readonly exitHash?: string;
}

const plain = { hasPaymentValidation: false, hasAlcoholicBeverageValidation: false };

/** By the store's id. */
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

/** Lets nobody scan for now, and says so. */
export const CLOSED_STORE = 110;

/** Where what is bought in the store is billed to. */
export const addressOfStore = (storeId: number) => 70_000 + storeId;

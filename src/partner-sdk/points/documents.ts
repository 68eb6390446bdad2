/** Texts for companies that want to join the programme. */
export interface BusinessDocument {
  /**
   * Every level is optional, down to the single texts, so readers need optional chaining and have
   * to cope with a missing list.
   */
  readonly orbyParaEmpresas?: {
    readonly presentation?: { readonly title?: string; readonly subTitle?: string };
    readonly partners?: { readonly title?: string; readonly subTitle?: string };
    readonly advantages?: {
      readonly descriptionTop?: string;
      readonly advantage?: readonly Advantage[];
      readonly descriptionBottom?: string;
    };
  };
}

export interface Advantage {
  readonly imageUrl?: string;
  readonly title?: string;
  readonly subTitle?: string;
}

/** Texts about paying with points at a store's till. */
export interface TillDocument {
  readonly orbyNoCaixa?: {
    readonly presentation?: { readonly title?: string; readonly subTitle?: string };
    readonly simulation?: {
      readonly title?: string;
      /**
       * Both example amounts are text, so they have to be converted before any calculation.
       */
      readonly orbyExemple?: string;
      readonly moneyExemple?: string;
      readonly info?: string;
      readonly description?: string;
    };
    /**
     * The order of the array is the only order the steps have, since Step carries no number,
     * unlike the steps of a partner's detail page.
     */
    readonly guide?: { readonly title?: string; readonly step?: readonly Step[]; readonly subTitle?: string };
    readonly partners?: { readonly title?: string };
  };
}

export interface Step {
  readonly text?: string;
  readonly imageUrl?: string;
}

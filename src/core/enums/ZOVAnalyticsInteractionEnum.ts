/** Values for the three fields of an interaction event. */
export const ZOVAnalyticsInteractionEnum = {
  ACTION: { CLICK_ITEM: 'click:item', LOGIN_ITAU: 'login:itau', LOGOUT: 'logout', FAQ: 'faq:click:question' },
  LABEL: { ACCEPT: 'sim', DECLINE: 'nao', DELETE: 'excluir', CONTINUE: 'continuar' },
  CATEGORY: { SAVE_CARD: 'checkout:salvar-cartao' },
} as const;

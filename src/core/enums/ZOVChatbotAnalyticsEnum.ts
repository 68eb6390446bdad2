/** Events of the buttons that open the chatbot, by brand. */
export const ZOVChatbotAnalyticsEnum = {
  ru: {
    openChatbotFromLogin: 'TelaInicial_Botao_ChatDoRuvena',
    openChatbotFromHomeScreen: 'Home_Superior_Botao_ChatDoRuvena',
  },
  ke: {
    openChatbotFromLogin: 'TelaInicial_Botao_ChatDoKelmar',
    openChatbotFromHomeScreen: 'Home_Superior_Botao_ChatDoKelmar',
  },
} as const;

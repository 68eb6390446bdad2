import settings from '#settings';

/** Pages of the networks about the benefits of each card. */
export const benefitPages: Readonly<Record<string, Readonly<Record<string, string | undefined>> | undefined>> = {
  Visa: {
    Internacional: `${settings.URL_VISA_BENEFITS}/benefits/F_C_GP_BR`,
    Gold: `${settings.URL_VISA_BENEFITS}/benefits/P_C_BR`,
    Platinum: `${settings.URL_VISA_BENEFITS}/benefits/N_C_BR`,
  },
  Mastercard: {
    Internacional: `${settings.URL_MASTERCARD_BENEFITS}/pt-br/consumidores/encontre-seu-cartao/guia-beneficios.html`,
  },
};

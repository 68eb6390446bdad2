import settings from '#settings';

/** Where a network tells what each of its cards brings. */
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

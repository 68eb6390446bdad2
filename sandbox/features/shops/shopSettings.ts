/*
 * Adds the shop's section to the shared settings when the feature is created and brings no routes
 * of its own. The settings are served elsewhere, so its whole effect lies in changing that object.
 * Brand differences are settled at this point, once.
 */
import { names } from '../../data/brands.ts';
import type { Feature } from '../../routes.ts';

/** The shop's part of the settings file. The filter ids are those of the search vendor. */
export const shopSettings: Feature = ({ brand, settings }) => {
  // Object.assign replaces whole top-level keys, unlike the shell's merge, which keeps what it
  // finds; for a key set by both, these values win in either order. Links with "{origin}" point at
  // pages under '/web/documentos' and must match their paths. The promotion card exists just for
  // 'ke', as spreading false adds nothing; its numbers belong together: 50 percent off 13 is 6.5.
  Object.assign(settings, {
    ecommerce: {
      searchLinx: {
        soldByFilter: { id: 'vendido-por', value1P: 'loja', value3P: 'outros' },
        filterDepartmentRU: 'd:departamento:mercado',
        filterDepartmentAdega: 'd:departamento:adega',
        filterIdBlockList: ['departamento'],
        blockedFilterAdega: 'vendido-por',
        discountFilter: 'desconto',
        categoryFilter: 'categoria',
      },
      pdp: { ZOV: { deliveryOptions: { callAPIWhenOpenScreen: true } } },
    },
    nur: {
      buyOnline: {
        title: `No Cartão ${names[brand].store}`,
        // The app prepends "+20".
        spotlight: brand === 'ru' ? '20% de desconto' : '% de desconto',
        subtitle: 'em vinhos selecionados',
      },
      footer: {
        links: [
          { link: '{origin}/web/documentos/contrato-do-cartao', value: 'Contrato do cartão', titleWebView: '' },
          { link: '{origin}/web/documentos/tarifas-do-cartao', value: 'Tarifas do cartão', titleWebView: 'Tarifas' },
        ],
        content: [
          {
            text: {
              value:
                'Cartão emitido pelo Vezi, sujeito a análise de crédito. Os descontos valem para pagamentos feitos com o cartão.',
              hyperlink: {
                href: '{origin}/web/documentos/regulamento',
                text: 'Veja o regulamento',
                titleWebView: 'Regulamento',
              },
            },
            topics: [],
          },
        ],
      },
      ...(brand === 'ke' && {
        promotionCard: {
          variant: 'Internacional',
          isActivated: true,
          monthly: 13,
          monthlyPromotion: 6.5,
          percent: 50,
        },
      }),
      appVavodivo: { playStoreId: 'com.vezi.cartoes.example', appStoreId: 'id1400000001', appName: 'vezi-cartoes' },
    },
    forNow: { infoText: '<p>O pedido <b>Pra já!</b> sai da loja mais perto de você assim que for pago.</p>' },
    departments: {
      orders: {
        home: {
          preparation_time: 'Os pratos são feitos na hora e ficam prontos em <b>2 horas</b>.',
          drivethru: 'Retire na rotisserie da loja escolhida, <b>das 10h às 20h</b>, com o número do pedido.',
        },
      },
    },
  });
  // A feature has to return its routes, and this one has none.
  return {};
};

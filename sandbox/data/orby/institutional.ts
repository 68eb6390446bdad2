/** Documents with texts and lists, edited by the programme's business. */
export const institutional: Readonly<Record<string, object>> = {
  'Junte-Orby': {
    junteOrby: {
      partners: {
        title: 'Ganhe pontos fazendo suas compras nas grandes marcas',
        subTitle:
          'Cada parceiro tem um jeito único para ganhar orby. <b>Selecione o parceiro</b> para saber mais detalhes.',
      },
    },
  },
  OrbynoCaixa: {
    orbyNoCaixa: {
      presentation: {
        title: 'Economize com Orby na hora de pagar',
        subTitle: 'Troque orby por desconto <b>direto no caixa</b> das lojas físicas.',
      },
      simulation: {
        title: 'Descubra quanto valem seus orby no caixa:',
        orbyExemple: '1.000 orby',
        moneyExemple: 'R$ 10,00',
        info: 'R$ 1,00 = 100 orby',
        description: 'Você escolhe quantos orby usar, a partir de 500 por compra.',
      },
      guide: {
        title: 'Saiba como funciona',
        step: [
          { imageUrl: 'orby/caixa-cpf.svg', text: 'Informe o seu CPF no começo da compra.' },
          { imageUrl: 'orby/caixa-orby.svg', text: 'Peça para usar os seus orby e diga quantos.' },
          { imageUrl: 'orby/caixa-desconto.svg', text: 'O desconto entra na hora, direto no cupom.' },
          { imageUrl: 'orby/caixa-sacola.svg', text: 'Pronto! O restante da compra ainda vale orby.' },
        ],
        subTitle: 'Disponível em todos os caixas com atendimento.',
      },
      partners: { title: 'Lojas disponíveis' },
    },
  },
  'app-orby-para-empresas': {
    orbyParaEmpresas: {
      presentation: {
        title: 'A Orby é o ponto e a plataforma de prêmios <b>das grandes marcas</b>',
        subTitle: 'Um só programa de pontos, que as pessoas usam em todas as compras do dia a dia.',
      },
      partners: {
        title: 'Quem já é parceiro',
        subTitle: 'Com Ruvena, Kelmar, Farmavia, Saludra, Vezi e Casalto, a Orby engaja milhões de clientes.',
      },
      advantages: {
        descriptionTop: 'Vantagens para a sua marca',
        advantage: [
          { imageUrl: 'orby/clientes.svg', title: 'Novos clientes', subTitle: 'Milhões de pessoas juntam orby' },
          { imageUrl: 'orby/vendas.svg', title: 'Mais visitas', subTitle: 'Quem junta pontos volta antes' },
          { imageUrl: 'orby/dados.svg', title: 'Resultados claros', subTitle: 'Acompanhe cada campanha' },
          { imageUrl: 'orby/missoes.svg', title: 'Sem complicação', subTitle: 'A Orby cuida dos pontos' },
        ],
        descriptionBottom: 'Sua marca também pode fazer parte',
      },
    },
  },
  cat_parceiros: {
    orbyParceiro: {
      partner: [
        {
          imageUrl: '{origin}/api/image/produtos/orby/farmavia.svg',
          orby: 4,
          text: 'Farmavia',
          colorBrand: 'F3ECFA',
          linkUrl: '{origin}/web/orby/app',
          commissionGroup: 12,
        },
        {
          imageUrl: '{origin}/api/image/produtos/orby/casalto.svg',
          orby: '2',
          text: 'Casalto',
          colorBrand: '#EAF1FB',
          linkUrl: '{origin}/web/orby/app',
          commissionGroup: 7,
        },
        {
          imageUrl: '{origin}/api/image/produtos/orby/saludra.svg',
          orby: 2,
          text: 'Saludra',
          colorBrand: 'E9F7EF',
          linkUrl: '{origin}/web/orby/app',
          commissionGroup: 9,
        },
      ],
    },
  },
};

/** Documents with texts and lists, which the programme's business edits. */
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
      ],
    },
  },
};

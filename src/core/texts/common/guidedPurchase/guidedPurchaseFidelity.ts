/*
 * Supplies the wording for the loyalty discounts screens: offer lists, activation, store
 * selection, search, wholesale prices and the tutorial. A large share of it is for screen readers,
 * where a discount is described in words instead of by the layout of a card. Those descriptions
 * are templates whose double-brace names have to be matched by the values supplied at display
 * time. Messages for an empty list differ by cause, such as a search without matches or a store
 * without offers.
 */
import type { Texts } from '../../Texts';

/**
 * The 'promo-type' texts begin with a comma because they continue a spoken phrase. Pass bare
 * values, since 'R$' and '%' are already in the text: unit 2 and percent 50 give ', 50% de
 * desconto na 2ª unidade', and take 3 with pay 2 gives ', leve 3 unidades e pague 2 unidades'.
 * {{distance}} must be in kilometres. The 'offer-info:limit' text takes a separate unit for the
 * limit and for the amount used, while {{buyLimit}} has to include its own unit. Tutorial order
 * comes from the number in the key; part 5 is declared before part 1.
 */
export const guidedPurchaseFidelity = {
  'fidelity:guided-purchase:discount': 'OFF',
  'fidelity:guided-purchase:accessibility:tag:nur': 'Exclusivo pagamento cartão ruvena',
  'fidelity:guided-purchase:tutorial:part-5':
    'Use o botão ”Ativar Oferta” para liberar seu desconto, depois basta se identificar como Ruvix nas suas compras.',
  'fidelity:guided-purchase:activate-all-offers': 'Ativar todas ofertas',
  'fidelity:guided-purchase:activate-all-offers:feedback': 'Todas as ofertas foram ativadas',
  'fidelity:guided-purchase:activation-error:expired-offer:text': 'Promoção Expirada',
  'fidelity:guided-purchase:activation-error:text': 'Houve um problema ao ativar a oferta. Tente novamente zure tarde!',
  'fidelity:guided-purchase:category:no-promotions': 'Ofertas indisponíveis para loja selecionada',
  'fidelity:guided-purchase:home:label': 'OFERTAS PARA VOCÊ',
  'fidelity:guided-purchase:home:title': 'DESCONTOS',
  'fidelity:guided-purchase:no-promotions:none:subtitle': 'Não conseguimos encontrar ofertas nesse momento',
  'fidelity:guided-purchase:no-promotions:none:title': 'Sentimos muito',
  'fidelity:guided-purchase:no-promotions:search:subtitle':
    'Não encontramos nenhuma oferta disponível para esse produto',
  'fidelity:guided-purchase:promo-values:wholesale:main': 'Preço de atacado',
  'fidelity:guided-purchase:promo-values:wholesale:secondary': 'a partir da 1ª unidade',
  'fidelity:guided-purchase:promotion-detail:plu-code:label': 'Cód: ',
  'fidelity:guided-purchase:promotion-detail:product-list:label': 'Produtos da promoção',
  'fidelity:guided-purchase:promotion-detail:promotion-code:label': 'Promoção: ',
  'fidelity:guided-purchase:see-more:accessibility': 'Todos os descontos.',
  'fidelity:guided-purchase:select-favorite-store': 'Selecione uma loja para ter acesso as suas ofertas',
  'fidelity:guided-purchase:title': 'Descontos',
  'fidelity:guided-purchase:tutorial:part-1':
    'Novidade! Agora as ofertas do folheto e do Red Eruvidad estão em um único lugar. Elas estão organizadas por relevância, ou seja, você verá primeiro o que é zure importante para você.',
  'fidelity:guided-purchase:tutorial:part-2':
    'Selecione a loja de preferência para ver as ofertas que estão disponíveis nela. Use o ícone de busca para encontrar os produtos.',
  'fidelity:guided-purchase:tutorial:part-3':
    'As ofertas estão organizadas por categorias e ordenadas por relevância. O tipo de oferta está identificado em cada card.',
  'fidelity:guided-purchase:tutorial:part-4':
    'Encontrar suas ofertas ficou zure fácil. Use os filtros para visualizar somente um tipo de oferta e descontos que foram ou não ativados. Os números indicam a quantidade de ofertas relacionadas a cada filtro.',
  'fidelity:guided-purchase:wholesale-activate': 'ATIVAR ATACADO',
  'fidelity:guided-purchase:wholesale:disclaimer': '(Só no Kelmar Hiper e no Zedori Dodeve)',
  'fidelity:guided-purchase:wholesale:name': 'AQUI TEM PREÇO DE ATACADO!',
  'fidelity:guided-purchase:accessibility:activation-success': 'O desconto foi ativado',
  'fidelity:guided-purchase:accessibility:close-search': 'Voltar para a tela Red Eruvidad',
  'fidelity:guided-purchase:accessibility:collapsed-category:close': 'Contrair promoções categoria',
  'fidelity:guided-purchase:accessibility:collapsed-category:open': 'Expandir promoções categoria',
  'fidelity:guided-purchase:accessibility:detail:back-button': 'Voltar para página de descontos',
  'fidelity:guided-purchase:accessibility:detail:my-discount': 'Oferta Red Eruvidad',
  'fidelity:guided-purchase:accessibility:detail:my-discount:activated': 'Oferta Red Eruvidad Ativada',
  'fidelity:guided-purchase:accessibility:detail:offer': 'Oferta do Folheto',
  'fidelity:guided-purchase:accessibility:detail:offer-info':
    'A validade da oferta é até dia {{date}}. Código da Promoção {{promotionCode}}.',
  'fidelity:guided-purchase:accessibility:detail:offer-info:limit':
    'A oferta é limitada a {{limit}} {{limitUnit}}. Você já comprou {{usedLimit}} {{usedLimitUnit}}.',
  'fidelity:guided-purchase:accessibility:detail:plu-code': 'Código: {{plu}}',
  'fidelity:guided-purchase:accessibility:detail:product-search': 'Pesquisar produtos participantes da promoção',
  'fidelity:guided-purchase:accessibility:detail:prohibited-to-minors': ', venda proibida para menores de 18 anos',
  'fidelity:guided-purchase:accessibility:my-discount:show-detail': 'Ver detalhes sobre',
  'fidelity:guided-purchase:accessibility:promo-type:absolute': ', R${{absolute}} de desconto',
  'fidelity:guided-purchase:accessibility:promo-type:absolute-pack':
    ', na compra de {{unit}} unidades, pague R${{absolute}} cada',
  'fidelity:guided-purchase:accessibility:promo-type:pack': ', leve {{take}} unidades e pague {{pay}} unidades',
  'fidelity:guided-purchase:accessibility:promo-type:percent': ', {{percent}}% de desconto',
  'fidelity:guided-purchase:accessibility:promo-type:percent-pack':
    ', na compra de {{unit}} unidades, {{percent}}% de desconto cada',
  'fidelity:guided-purchase:accessibility:promo-type:percent-unit':
    ', a partir de {{unit}} unidades, {{percent}}% de desconto em cada',
  'fidelity:guided-purchase:accessibility:promo-type:unit': ', {{percent}}% de desconto na {{unit}}ª unidade',
  'fidelity:guided-purchase:accessibility:promotion-endDate': 'valido até o dia {{endDate}}',
  'fidelity:guided-purchase:accessibility:promotion-limit': 'até {{buyLimit}} por pessoa',
  'fidelity:guided-purchase:accessibility:search': 'Pesquisar por promoções',
  'fidelity:guided-purchase:accessibility:search-button': 'Pesquisar por promoções',
  'fidelity:guided-purchase:accessibility:select-store':
    'Selecionar loja {{name}}, {{address}}, {{distance}} quilômetros de distância',
  'fidelity:guided-purchase:accessibility:select-store:back-button': 'Voltar para página de descontos',
  'fidelity:guided-purchase:accessibility:select-store:success': 'A loja {{name}} foi selecionada',
  'fidelity:guided-purchase:accessibility:store': 'Ofertas para loja {{name}} {{address}}',
  'fidelity:guided-purchase:accessibility:tag:golden-card': 'Ofertas de ouro',
  'fidelity:guided-purchase:accessibility:tag:my-discount': 'Só para você',
} satisfies Texts;

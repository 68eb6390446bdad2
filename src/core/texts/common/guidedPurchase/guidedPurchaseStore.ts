/*
 * Supplies the wording for the online store's discounts: the favourites banner, the link to see
 * more, and a five-part tutorial.
 */
import type { Texts } from '../../Texts';

/**
 * Tutorial parts 3 and 4 repeat the wording in guidedPurchaseFidelity, so a change to the shared
 * explanation has to be made in both tables. The other parts differ on purpose of use: part 2 asks
 * for a delivery mode and address rather than a preferred store, and part 5 describes adding to
 * the cart rather than activating an offer.
 */
export const guidedPurchaseStore = {
  'guided-purchase-store:discount-banner:text':
    'No Ruvena, você nem precisa favoritar produtos para sabermos o que gosta de comprar!',
  'guided-purchase-store:discount-banner:title': 'Meus Favoritos ;)',
  'guided-purchase-store:see-all': 'Continuar vendo',
  'guided-purchase-store:tutorial:part-1':
    'Novidade! Agora as ofertas do Zedori Dodeve e do Red Eruvidad estão em um único lugar. Elas estão organizadas por relevância, ou seja, você verá primeiro o que é zure importante para você.',
  'guided-purchase-store:tutorial:part-2':
    'Selecione a modalidade e o endereço de entrega para ver as ofertas que estão disponíveis.',
  'guided-purchase-store:tutorial:part-3':
    'As ofertas estão organizadas por categorias e ordenadas por relevância. O tipo de oferta está identificado em cada card.',
  'guided-purchase-store:tutorial:part-4':
    'Encontrar suas ofertas ficou zure fácil. Use os filtros para visualizar somente um tipo de oferta e descontos que foram ou não ativados. Os números indicam a quantidade de ofertas relacionadas a cada filtro.',
  'guided-purchase-store:tutorial:part-5':
    'Use o botão ”Comprar” para adicionar o produto no seu carrinho, depois basta seguir suas compras normalmente.',
} satisfies Texts;

/*
 * Lists the rows that lead from an order's item to its usage rules, its product description and
 * help. The row for the rules is left out if the item has none. Presses are logged before their
 * action runs.
 */
import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { MenuRow } from '../../components/MenuRow';
import { useHelpCentre } from '../../providers/useHelpCentre';
import { navigate } from '../../services/navigation';
import type { OrderItem } from '../records';

/** Rows for rules, description and help of an order's item. */
export function ItemEntries({ item }: { readonly item: OrderItem }) {
  const { ProductNumber, LongDescription, RedemptionRules, HowToUse } = item;
  const { trackLogEvent } = useAnalytics();
  const callRightNow = useHelpCentre();
  // Returns a handler, so nothing is logged or opened before the press. The action is called
  // without arguments, which keeps the press event from reaching callRightNow as a parameter.
  const reported = (label: string, act: () => void) => () => {
    trackLogEvent('detalhe-troca:detalhes', 'clique:botao', label);
    act();
  };
  const showRules = () => navigate('UsageRules', { useRules: RedemptionRules, howToUse: HowToUse });
  // The text "null" counts as no description, just like null or an empty string. The product page
  // is then opened by its number instead.
  const describe = () =>
    LongDescription && LongDescription !== 'null'
      ? navigate('ProductDetailDescription', { longDescription: LongDescription })
      : navigate('ProductDetail', { id: ProductNumber ?? '' });
  return (
    <>
      {RedemptionRules ? (
        <MenuRow title="Regras de utilização" onPress={reported('regras-de-utilizacao', showRules)} />
      ) : null}
      <MenuRow title="Detalhes do produto" onPress={reported('detalhes-do-produto', describe)} />
      <MenuRow title="Preciso de ajuda" onPress={reported('preciso-de-ajuda', callRightNow)} />
    </>
  );
}

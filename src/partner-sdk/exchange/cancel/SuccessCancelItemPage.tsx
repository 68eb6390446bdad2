/*
 * Confirms a cancellation and announces the refund. Its params are the `reported` part of the
 * cancelled item, which useCancelItem hands over when the request is done. On opening, an effect
 * reports the refund and the page view, and the same points value appears in the text. The two
 * buttons log the click and leave through resetTo, and goHome is handed to useSuccessPage as a
 * further way out.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import settings from '#settings';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { Button } from '../../design-system/Button';
import { Images } from '../../design-system/images/Images';
import { Text } from '../../design-system/Text';
import { OrbyThemeDefault } from '../../design-system/theme';
import { type PageProps, resetTo } from '../../services/navigation';
import { formatToThousand } from '../../utils/formatToThousand';
import { ValuePx } from '../../utils/ValuePx';
import { useSuccessPage } from '../useSuccessPage';

/**
 * Undefined is allowed here, so the page must cope with being opened without params; the component
 * then falls back to an empty object.
 */
declare module '../../services/navigation' {
  interface RouteParams {
    SuccessCancelItem: SuccessCancelItemParams | undefined;
  }
}

const { backgrounds, status } = OrbyThemeDefault.colorsOrby;

/**
 * All fields are optional, and some may be null, because cancelledItem copies them from back-end
 * records without filling the gaps.
 */
export interface SuccessCancelItemParams {
  /** Number of the item's voucher. */
  readonly id?: string | undefined;
  /** Points to be refunded. */
  readonly valueOrby?: number | undefined;
  /** Order number, for analytics. */
  readonly orderNumber?: string | undefined;
  /**
   * The item's own SkuId when the member has the bag, otherwise the repositoryId from the
   * voucher's SKU details.
   */
  readonly skuId?: string | undefined;
  /**
   * Taken from the Description of the exchanged item.
   */
  readonly itemName?: string | null | undefined;
  readonly brand?: string | null | undefined;
  /** Status of the item before its cancellation. */
  readonly dimension4?: string | null | undefined;
}

/**
 * Defined outside the component so that useSuccessPage receives the same function on each render.
 */
const goHome = () => resetTo('Home');

/** Success page for a cancelled item. */
export function SuccessCancelItemPage({ route: { params = {} } }: PageProps<'SuccessCancelItem'>) {
  const { analyticsRDEvent, trackScreenView, trackLogEvent, trackAdjustEvent } = useAnalytics();
  useSuccessPage(goHome);

  useEffect(() => {
    const { id, valueOrby, orderNumber, skuId, itemName, brand, dimension4 } = params;
    // Renames the params to the item fields of the analytics event. They go with the refund event
    // only; the screen view below carries just a name.
    const item = { item_id: skuId, price: valueOrby, item_name: itemName, item_brand: brand, dimension4 };
    // The refund is reported under the screen name of the step before, where the member asked for
    // it; the next event then names this page.
    analyticsRDEvent('refund', { screenName: `/orby/minhas_trocas/${id}/cancelamento_step2`, ...item });
    analyticsRDEvent('screenView', { screenName: `/orby/minhas_trocas/${id}/cancelamento_sucesso` });
    trackScreenView('page_view', `cancelar-item-${orderNumber}/sucesso`);
    trackAdjustEvent(settings.ORBY_CANCELLATION_EVENT);
  }, [params, analyticsRDEvent, trackScreenView, trackAdjustEvent]);

  // Called while rendering, it returns the actual press handler. For example,
  // leave('minhas-atividades', 'Extract') logs that label on a press and then resets to Extract.
  // The click is logged first, while this page is still the current one.
  const leave = (label: string, route: 'Explore' | 'Extract') => () => {
    trackLogEvent('cancelar-item:sucesso', 'clique:botao', label);
    resetTo(route);
  };
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.band}>
        <Images.DoneFilled width={ValuePx(200)} height={ValuePx(150)} />
        <Text bold type="h2" align="center" colorName="secondary" role="heading">
          Item cancelado com sucesso
        </Text>
      </View>
      <Text align="center" style={styles.text}>
        {`Você receberá o estorno de ${formatToThousand(params.valueOrby)} orby em até 24 horas. Acompanhe esta e todas as suas transações em ”Minhas atividades”`}
      </Text>
      <View style={styles.ways}>
        <Button text="Explorar prêmios" onPress={leave('explorar-premios', 'Explore')} />
        <Button
          text="Ir para Minhas atividades"
          buttonBackgroundColor="primaryLight"
          onPress={leave('minhas-atividades', 'Extract')}
        />
      </View>
    </ScrollView>
  );
}

/**
 * The band has a minimum height instead of a fixed one, so a title that wraps or uses larger text
 * makes it taller rather than being cut off. The growing `ways` area pushes the buttons to the
 * bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flexGrow: 1 },
  band: {
    minHeight: ValuePx(320),
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingVertical: 24,
    paddingHorizontal: 32,
    backgroundColor: status.success,
  },
  text: { padding: 24 },
  ways: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
});

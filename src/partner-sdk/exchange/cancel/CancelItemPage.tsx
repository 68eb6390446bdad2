/*
 * Asks the member why an exchanged item is being cancelled and starts the cancellation. The route
 * params are first converted to one item shape, which supplies the picture and name, the analytics
 * ids and, together with the current reason, the input of useCancelItem. The reason is derived on
 * each render from the selected radio button and the typed text, so the submit button and the
 * request work from the same value. While the cancellation is loading, the radio buttons and the
 * text field are locked.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { KeyboardRoom } from '@/platform/keyboard/KeyboardRoom';

import { useAnalytics } from '../../analytics/AnalyticsProvider';
import { Button } from '../../design-system/Button';
import { Header } from '../../design-system/Header';
import { Radio } from '../../design-system/Radio';
import { Text } from '../../design-system/Text';
import { TextField } from '../../design-system/TextField';
import { OrbyThemeDefault } from '../../design-system/theme';
import type { PageProps } from '../../services/navigation';
import { selectMultItens } from '../../store/configFeature';
import { useOrbySelector } from '../../store/hooks';
import { Item } from '../../vouchers/detail/Item';
import { useMembreVoucher } from '../../vouchers/MemberVoucherProvider';
import { useBackNavigation } from '../useBackNavigation';
import { cancelledItem, type CancelItemParams } from './cancelledItem';
import { reasons } from './reasons';
import { useCancelItem } from './useCancelItem';

/**
 * Declaration merging adds this route to the shared RouteParams, so that PageProps<'CancelItem'>
 * and calls of navigate are checked against CancelItemParams.
 */
declare module '../../services/navigation' {
  interface RouteParams {
    CancelItem: CancelItemParams;
  }
}

const { backgrounds, greys, status } = OrbyThemeDefault.colorsOrby;
/**
 * Limits the typed reason through the field's maxLength; the listed reasons are not measured
 * against it.
 */
const LONGEST_REASON = 140;
/** Scroll positions that keep the text field for the reason in view. */
const [TYPED_AT, TYPED_ABOVE_KEYBOARD_AT] = [200, 400];

/** Cancels an exchanged item, for a reason that the member chooses or enters. */
export function CancelItemPage({ route: { params } }: PageProps<'CancelItem'>) {
  const { trackScreenView, trackLogEvent, analyticsRDEvent } = useAnalytics();
  const view = useRef<ScrollViewInstance>(null);
  const [selectedItem, selectItem] = useState<number>();
  const [customReason, setCustomReason] = useState('');
  // The free-text reason is recognised by its position, so it must stay last in `reasons`. With
  // the four present entries, index 3 opens the text field; a new reason belongs before it.
  const isTyped = selectedItem === reasons.length - 1;
  // Empty until there is something to send, which keeps the button disabled. Without a selection,
  // index -1 finds no entry and gives ''. Index 0 gives 'Fiz a troca por engano.', and index 3
  // gives the typed text instead of the listed question.
  const reason = isTyped ? customReason : (reasons[selectedItem ?? -1]?.text ?? '');
  const hasBag = useOrbySelector(selectMultItens);
  const item = cancelledItem(params, hasBag, useMembreVoucher().skuDetails);
  const { cancel, isLoading } = useCancelItem(item, reason);
  const iconLeft = useBackNavigation(isLoading);

  const { voucherNumber, trackingId } = item;
  // Depends on the two strings rather than on `item`, because cancelledItem builds a new object on
  // each render. With the object as a dependency, typing a reason would report the page view again
  // for each character.
  useEffect(() => {
    analyticsRDEvent('screenView', { screenName: `/orby/minhas-trocas/${voucherNumber}/cancelamento-step2` });
    trackScreenView('page_view', `cancelar-item-${trackingId}`);
  }, [analyticsRDEvent, trackScreenView, voucherNumber, trackingId]);

  const scrollTo = (y: number) => view.current?.scrollTo({ y, animated: true });
  // The listener is registered once, with the scrollTo of the first render. That one stays usable
  // because it looks up the ref when called. Removing the subscription keeps it from outliving the
  // page.
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidShow', () => scrollTo(TYPED_ABOVE_KEYBOARD_AT));
    return () => subscription.remove();
  }, []);
  // Effects run after the commit, so the text field is already part of the content when the page
  // scrolls towards it. Without waiting for that, the scroll could stop at the end of the shorter
  // content.
  useEffect(() => {
    if (isTyped) scrollTo(TYPED_AT);
  }, [isTyped]);

  // Choosing any reason drops the typed text, so returning to the last option starts with an empty
  // field and a disabled button. Analytics receives the short label, not the sentence shown to the
  // member.
  const select = (index: number, label: string) => {
    selectItem(index);
    setCustomReason('');
    analyticsRDEvent('interaction', {
      eventCategory: 'cadastro_orby',
      eventAction: 'selecionou',
      eventLabel: label,
    });
  };
  // Both click events go out before the request starts, so they count attempts, whatever the
  // outcome.
  const send = () => {
    analyticsRDEvent('interaction', { eventCategory: 'cancelamento', eventAction: 'clicou', eventLabel: 'step_2' });
    trackLogEvent(`cancelar-item:${trackingId}`, 'clique:botao', 'cancelar-item');
    void cancel();
  };

  return (
    <KeyboardRoom style={styles.page}>
      <Header titleCenter="Cancelar Item" iconLeft={iconLeft} />
      <ScrollView ref={view} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <Text bold type="h4" colorName="secondary" role="heading">
          Você está cancelando o item:
        </Text>
        <Item image={item.image} partner={item.partner} name={item.name} />
        <Text bold type="h4" colorName="secondary" role="heading" style={styles.title}>
          Por que você está cancelando este item?
        </Text>
        <View role="radiogroup" aria-label="Motivo">
          {reasons.map(({ text, label }, index) => (
            <View key={label} style={styles.reason}>
              <Radio checked={index === selectedItem} disabled={isLoading} onPress={() => select(index, label)}>
                <Text style={styles.text}>{text}</Text>
              </Radio>
            </View>
          ))}
        </View>
        {isTyped && (
          <TextField
            placeholder="Digite um motivo"
            accessibilityLabel="Motivo do cancelamento"
            maxLength={LONGEST_REASON}
            editable={!isLoading}
            value={customReason}
            onChangeText={setCustomReason}
          />
        )}
        <View style={styles.foot}>
          <Button
            text={isLoading ? 'Carregando' : 'Cancelar Item'}
            loading={isLoading}
            disabled={!reason}
            iconColor={greys.white}
            onPress={send}
            style={styles.cancel}
            textStyle={styles.cancelText}
          />
          <Text type="cap1" align="center" colorName="grey5">
            Esta ação não poderá ser desfeita.
          </Text>
        </View>
      </ScrollView>
    </KeyboardRoom>
  );
}

/**
 * Since `content` and `foot` both grow, the button sits at the bottom of a tall screen, yet simply
 * follows the form and scrolls with it on a short one.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: backgrounds.lightDefault },
  content: { flexGrow: 1, padding: 16 },
  title: { marginTop: 24, marginBottom: 8 },
  reason: { minHeight: 48, justifyContent: 'center' },
  text: { flexShrink: 1, marginLeft: 12 },
  foot: { flexGrow: 1, justifyContent: 'flex-end', gap: 12, paddingTop: 24 },
  cancel: { backgroundColor: status.error },
  cancelText: { color: greys.white },
});

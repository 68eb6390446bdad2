/*
 * Lets the customer choose how to receive the next code and hands that choice to the `resendCode`
 * callback from the route's parameters. The page sends nothing itself and keeps only the selected
 * channel; the phone number comes from the fraud provider and is shown masked. Analytics are
 * reported only if the page was opened from a redemption.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useAnalytics } from '../analytics/AnalyticsProvider';
import { Button } from '../design-system/Button';
import { Header } from '../design-system/Header';
import { Radio } from '../design-system/Radio';
import { Text } from '../design-system/Text';
import { OrbyThemeDefault } from '../design-system/theme';
import type { Capability } from '../services/memberChanges';
import { goBack, type PageProps } from '../services/navigation';
import { useFraud } from './FraudProvider';

declare module '../services/navigation' {
  interface RouteParams {
    ResendCode: ResendCodeParams;
  }
}

interface ResendCodeParams {
  /** Closes this page and sends the code. */
  readonly resendCode: (channel: Capability) => void;
  /**
   * Only the value `redemption` has an effect: it turns on the reports. Anything else, or nothing,
   * keeps the page silent.
   */
  readonly origin?: string;
}

/**
 * The order here is the order of the options. The second item is the start of the label, which the
 * page completes with the masked number.
 */
const channels: readonly (readonly [Capability, name: string])[] = [
  ['sms', 'SMS para'],
  ['call', 'Ligação para'],
];

/** Choice between SMS and call for the next code. */
export function ResendCodePage({ route }: PageProps<'ResendCode'>) {
  const { resendCode, origin } = route.params;
  // One channel is selected from the start, so the button never has to deal with a missing choice.
  const [selected, setSelected] = useState<Capability>('sms');
  const { trackScreenView, trackLogEvent } = useAnalytics();
  const { codePhone } = useFraud();
  // `5511900001111` gives `1111`. Without a phone number the result is empty and the label ends
  // after the mask's dash.
  const lastDigits = (codePhone ?? '').slice(-4);

  const isRedemption = origin === 'redemption';
  useEffect(() => {
    if (isRedemption) trackScreenView('page_view', 'confirmar-troca-mfa/reenviar-codigo');
  }, [isRedemption, trackScreenView]);

  // The selected channel becomes part of the reported label, for example `call:reenviar-codigo`.
  // The report goes first because the callback closes the page.
  const send = () => {
    if (isRedemption)
      trackLogEvent('confirmar-troca-mfa:reenviar-codigo', 'clique:botao', `${selected}:reenviar-codigo`);
    // There is no `goBack` after this call: the callback already leaves the page, and a second
    // step back would go one page too far.
    resendCode(selected);
  };

  return (
    <View style={styles.page}>
      <Header titleCenter="Reenviar código" iconLeft={{ iconSource: 'chevron-left', onPress: goBack }} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text bold type="h4" colorName="secondary" role="heading">
          Selecione como você quer receber código de verificação:
        </Text>
        <View role="radiogroup" aria-label="Envio do código" style={styles.choices}>
          {channels.map(([channel, name]) => (
            <Radio key={channel} checked={selected === channel} onPress={() => setSelected(channel)}>
              <Text bold={selected === channel} style={styles.label}>
                {name}: (**) * ****-{lastDigits}
              </Text>
            </Radio>
          ))}
        </View>
        {selected === 'call' && (
          <Text type="body2" colorName="grey5" aria-live="polite">
            Não esqueça de anotar ou memorizar o código de 6 digitos que será falado pelo telefone (em português).
          </Text>
        )}
        <View style={styles.action}>
          <Button text="Reenviar código" onPress={send} />
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * `action` grows within the growing `content`, which keeps the button at the bottom even when the
 * hint for calls appears.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
  content: { flexGrow: 1, gap: 16, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  choices: { gap: 24, paddingVertical: 8 },
  label: { flexShrink: 1, marginLeft: 12 },
  action: { flexGrow: 1, justifyContent: 'flex-end' },
});

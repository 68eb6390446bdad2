/*
 * Lays out error stripes, empty states and footers in titled sections, each component filled with
 * fixed sample props. The connection stripe gets no props here, so an effect emits the connection
 * warning through the shared emitter shortly after mount. Every handler is the same empty
 * function, which means pressing a button leaves the sheet as it was.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ZOVErrorFeedback } from '@/components/notices/ZOVErrorFeedback';
import { ZOVErrorStripe } from '@/components/notices/ZOVErrorStripe';
import { ZOVNoConnectionStripe } from '@/components/notices/ZOVNoConnectionStripe';
import { ZOVNoPromotions } from '@/components/notices/ZOVNoPromotions';
import { ZOVFooter } from '@/components/screen/ZOVFooter';
import { ZOVFooterButtonWithIcon } from '@/components/screen/ZOVFooterButtonWithIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { NetInfoService } from '@/core/device/NetInfoService';
import { emitter } from '@/core/emitter';

import { Section } from './Section';

/**
 * Stands in for each handler the components ask for, so a press has nothing to change.
 */
const ignore = () => {};
/**
 * Two parts of one sentence, given as text keys, with just the first underlined. Both error
 * stripes read this array.
 */
const location = [
  { textKey: 'no-location-stripe:click-here', underline: true },
  { textKey: 'no-location-stripe:text' },
];

/** The kit's stripes, notices and footers. */
export function KitNotices() {
  // The empty dependency list makes this run on mount and not again on later renders of the sheet.
  useEffect(() => {
    // Emitting 100 ms after the effect leaves the stripes time to mount first; an event sent
    // before a listener exists would normally be lost.
    setTimeout(() => emitter.emit(NetInfoService.EVENTS.SHOW_WARNING, { isConnected: false }), 100);
  }, []);
  // The first stripe sits in a box of fixed height because an absolutely placed child adds no
  // height to its parent; without the box the following section could slide under it.
  return (
    <SafeAreaProvider>
      <View style={{ height: 110 }}>
        <ZOVErrorStripe
          isVisible
          absoluteOnTop
          icon="no-location"
          texts={location}
          onAction={ignore}
          hideStripe={ignore}
        />
      </View>
      <Section title="ZOVErrorStripe in the layout, ZOVNoConnectionStripe">
        <ZOVErrorStripe isVisible icon="no-location" texts={location} onAction={ignore} hideStripe={ignore} />
        <ZOVNoConnectionStripe />
      </Section>
      <Section title="ZOVErrorFeedback">
        <ZOVErrorFeedback description="app-under-maintenance:description" />
      </Section>
      <Section title="ZOVNoPromotions">
        <ZOVNoPromotions
          icon="discount"
          title="Nenhuma oferta por aqui"
          subtitle="Novas ofertas chegam toda semana. Volte em breve para conferir."
        />
        <ZOVNoPromotions icon="discount" size="small" subtitle="Você ainda não ativou nenhuma oferta." />
      </Section>
      <Section title="ZOVFooter">
        <ZOVFooter style={{ alignItems: 'center', backgroundColor: '#eee' }}>
          <ZOVText textKey="3 itens" />
        </ZOVFooter>
        <ZOVFooter
          type="Link"
          title="Retire na loja"
          text="Pronto em até duas horas"
          icon="chevron-right"
          action={ignore}
        />
      </Section>
      <Section title="ZOVFooterButtonWithIcon">
        <ZOVFooterButtonWithIcon text="Continuar" rightIcon="chevron-right" onPress={ignore} />
        <ZOVFooterButtonWithIcon text="Tirar outra foto" leftIcon="camera" onPress={ignore} />
        <ZOVFooterButtonWithIcon text="Continuar" isLoading onPress={ignore} />
        <ZOVFooterButtonWithIcon text="Continuar" disabled rightIcon="chevron-right" onPress={ignore} />
      </Section>
    </SafeAreaProvider>
  );
}

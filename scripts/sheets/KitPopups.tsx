/*
 * Presents menus, banners, modals and small notice pieces as separate scenes given to phones, most
 * of them over a plain offers page. Components that take a visibility prop are simply rendered
 * visible. Those that open on a press are wrapped in Pressed, which finds a control by its
 * accessible name in the browser document and clicks it after a short wait. Sample data is shared
 * at module level, and all callbacks do nothing, so a scene stays as it was opened.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ZOVGoogleBanner } from '@/components/lists/ZOVGoogleBanner';
import { ZOVCopyToClipboard } from '@/components/notices/ZOVCopyToClipboard';
import { ZOVNotificationBadge } from '@/components/notices/ZOVNotificationBadge';
import { ZOVContextMenu } from '@/components/popups/ZOVContextMenu';
import { ZOVEventModal } from '@/components/popups/ZOVEventModal';
import { ZOVFab } from '@/components/popups/ZOVFab';
import { ZOVFeatureTutorial } from '@/components/popups/ZOVFeatureTutorial';
import { ZOVImageZoomModal } from '@/components/popups/ZOVImageZoomModal';
import { ZOVInfo } from '@/components/popups/ZOVInfo';
import { ZOVInfoMenu } from '@/components/popups/ZOVInfoMenu';
import { ZOVNotificationBanner } from '@/components/popups/ZOVNotificationBanner';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVFilterModal } from '@/features/catalogue/products/filters/ZOVFilterModal';
import { ZOVTrackOrderModal } from '@/features/shops/scheduledPurchase/components/ZOVTrackOrderModal';
import { createStyles } from '@/theme/createStyles';

import { phones } from './Phones';

/**
 * One empty callback for every close, press and apply handler in the scenes.
 */
const ignore = () => {};
/**
 * Takes a bare file name: banner('aviso-feira') gives /api/image/banners/aviso-feira.svg.
 */
const banner = (name: string) => `/api/image/banners/${name}.svg`;
/**
 * Same rule for product pictures, so good('cafe') gives /api/image/produtos/cafe.svg.
 */
const good = (name: string) => `/api/image/produtos/${name}.svg`;

/**
 * The children come after the heading and the six cards, so an overlay placed among them is
 * painted above the page.
 */
const Screen = ({ children }: { children?: ReactNode }) => (
  <View style={styles.screen}>
    <ZOVText v4 semiBold textKey="Ofertas da semana" style={styles.heading} />
    {[0, 1, 2, 3, 4, 5].map((card) => (
      <View key={card} style={styles.card} />
    ))}
    {children}
  </View>
);

/** Presses the button with this name, so that the sheet shows what it opens. */
function Pressed({ name, children }: { name: string; children: ReactNode }) {
  // Depends on the name alone, so a re-render with the same name does not press again; a second
  // press could close what the first one opened.
  useEffect(() => {
    // The wait of 200 ms lets the control reach the document. The search covers the whole document
    // and takes the first match, so the name has to be unique up to that point in the scene. With
    // no match the optional call does nothing and the scene stays closed. The name goes into a
    // quoted selector, so it must not contain a double quote.
    const timer = setTimeout(() => document.querySelector<HTMLElement>(`[aria-label="${name}"]`)?.click(), 200);
    // Cancels a pending press on unmount or when the name changes, so that a late click cannot
    // land in another scene.
    return () => clearTimeout(timer);
  }, [name]);
  // Returned without a wrapper, so the pressed component keeps its place in the layout.
  return children;
}

/**
 * Shaped for ZOVInfoMenu, with callback as the handler's key. The context menu scene reuses the
 * texts but maps them to objects with onPress.
 */
const options = ['Editar endereço', 'Usar como principal', 'Excluir'].map((text) => ({ text, callback: ignore }));
/**
 * Common to both notice scenes, which add an image and, in the second, text and buttons. The flag
 * is called visible here but isVisible in event below, so the two objects are not interchangeable.
 */
const notice = { visible: true, handleClose: ignore, imageAccessibilityLabel: 'Feira fresca todo dia' };
/**
 * Common to the three event scenes. They differ in the image and in whether they pass a list of
 * buttons or a single floatingButton label.
 */
const event = { isVisible: true, handleClose: ignore, imageAccessibilityLabel: 'Semana do churrasco' };

/**
 * Turns plain names into filter entries. Counts fall from 24 by position, so the three categories
 * get 24, 23 and 22, and each section starts again at 24. The first option of every section is
 * selected. The title 'Categoria' is also the name pressed in the filters scene, so changing it
 * means changing both.
 */
const sections = [
  { title: 'Categoria', options: ['Cafés e Chás', 'Arroz, Feijão e Grãos', 'Massas e Molhos'] },
  { title: 'Marca', options: ['Serra Alta', 'Campo Belo'] },
  { title: 'Preço', options: ['r$0 - r$10', 'r$10 - r$25'] },
].map(({ title, options }) => ({
  title,
  navItemList: options.map((option, at) => ({ title: option, number: 24 - at, enable: true, isSelected: at === 0 })),
}));
/**
 * The order matters, because the filters scene picks its checked entry by index: counted from
 * zero, 1 is 'Menor Preço'.
 */
const sorts = ['Maior Preço', 'Menor Preço', 'A-Z', 'Z-A', 'Com Desconto'].map((title) => ({ title }));

/**
 * Scenes are functions keyed by name, so their elements are made when called. The keys are listed
 * unquoted where they are valid identifiers and quoted where they contain a hyphen.
 */
export const KitPopups = phones({
  // Pressed wraps the provider as well as the modal; since it searches the whole document, it
  // still finds the section button wherever the modal is mounted.
  filters: () => (
    <Pressed name="Categoria">
      <SafeAreaProvider>
        <ZOVFilterModal
          visible
          filters={sections}
          filterTypes={sorts}
          defaultCheckedFilterIndex={1}
          onApplyPress={ignore}
        />
      </SafeAreaProvider>
    </Pressed>
  ),
  // Small pieces that need no page behind them. The badge amounts have one, two and three digits
  // to show how its width copes, and the fourth badge is given an amount together with the flag to
  // hide it. The three banners differ only in placement.
  pieces: () => (
    <View style={styles.pieces}>
      <View style={styles.icons}>
        {[3, 12, 120].map((amount) => (
          <View key={amount}>
            <ZOVIcon name="notification" />
            <ZOVNotificationBadge hasUnreadNotifications unreadNotificationsAmount={amount} />
          </View>
        ))}
        <View>
          <ZOVIcon name="notification" />
          <ZOVNotificationBadge hasUnreadNotifications hideNotificationsAmount unreadNotificationsAmount={3} />
        </View>
      </View>
      <ZOVCopyToClipboard code="RUV-48Z1" label="Seu código" />
      <ZOVInfo
        icon="info"
        title="Retirada na loja: "
        description="leve um documento com foto e o número do pedido. Guardamos suas compras por três dias."
      />
      <ZOVGoogleBanner unitId="opening/opening/opening" placement="inline" size="320x100" />
      <ZOVGoogleBanner unitId="opening/opening/opening" placement="tvflash1" size="320x100" />
      <ZOVGoogleBanner unitId="opening/opening/opening" placement="header" size="320x100" />
    </View>
  ),
  'context-menu': () => (
    <Screen>
      <View style={styles.corner}>
        <Pressed name="Menu">
          <ZOVContextMenu menuOptions={options.map(({ text }) => ({ text, onPress: ignore }))} />
        </Pressed>
      </View>
    </Screen>
  ),
  'info-menu': () => (
    <Screen>
      <View style={styles.corner}>
        <Pressed name="Menu">
          <ZOVInfoMenu
            sections={[
              { title: 'Endereço', options, hasSeparator: true },
              { title: 'Ajuda', options: [{ text: 'Fale conosco', callback: ignore }] },
            ]}
          />
        </Pressed>
      </View>
    </Screen>
  ),
  'notice-picture': () => (
    <Screen>
      <ZOVNotificationBanner {...notice} image={banner('aviso-feira')} onImagePress={ignore} />
    </Screen>
  ),
  'notice-text': () => (
    <Screen>
      <ZOVNotificationBanner
        {...notice}
        image={good('tomate')}
        title="Feira fresca todo dia"
        text="Frutas, verduras e legumes escolhidos um a um, com entrega no mesmo dia para pedidos feitos até as 14 horas."
        buttons={[
          { text: 'Agora não', onPress: ignore, secondary: true },
          { text: 'Ver feira', onPress: ignore },
        ]}
      />
    </Screen>
  ),
  'event-buttons': () => (
    <Screen>
      <ZOVEventModal
        {...event}
        image={banner('evento-churrasco')}
        buttons={[
          { text: 'Depois', onPress: ignore },
          { text: 'Participar', onPress: ignore },
        ]}
      />
    </Screen>
  ),
  'event-floating': () => (
    <Screen>
      <ZOVEventModal {...event} image={banner('evento-churrasco')} floatingButton="Quero participar" />
    </Screen>
  ),
  'event-failed': () => (
    <Screen>
      <ZOVEventModal {...event} image="/api/image/banners/nenhum.svg" floatingButton="Quero participar" />
    </Screen>
  ),
  'track-order': () => (
    <SafeAreaProvider>
      <ZOVTrackOrderModal
        visible
        checked
        userName="Ana"
        onClosePress={ignore}
        onCheckPress={ignore}
        onBoughtPress={ignore}
      />
    </SafeAreaProvider>
  ),
  // The name to press must equal the button's accessibilityLabel, which react-native-web writes
  // out as aria-label. The labels of the two inner buttons differ from it, so the first match is
  // the main button.
  fab: () => (
    <Screen>
      <Pressed name="Ajuda">
        <ZOVFab
          icon="chat"
          activeIcon="close"
          accessibilityLabel="Ajuda"
          buttons={[
            { icon: 'cart', onPress: ignore, accessibilityLabel: 'Carrinho' },
            { icon: 'search', onPress: ignore, accessibilityLabel: 'Buscar' },
          ]}
        />
      </Pressed>
    </Screen>
  ),
  // Two pictures are passed so that there is something to move between.
  zoom: () => <ZOVImageZoomModal isVisible images={[good('cafe'), good('leite')]} onClose={ignore} />,
  // The three entries of SCREENS and the three of subtitle are meant to be read in step, so add or
  // remove them in pairs. Each subtitle entry is itself an array of texts, the first holding two,
  // and that is why every text has a key unique within its own array.
  tutorial: () => (
    <ZOVFeatureTutorial
      isVisible
      toggleModalFunction={ignore}
      source={{ BG: undefined, SCREENS: [{ uri: good('banana') }, { uri: good('cafe') }, { uri: good('queijo') }] }}
      subtitle={[
        [
          <ZOVText
            key="1"
            center
            textKey="Escolha suas ofertas e ative cada uma com um toque."
            style={styles.tutorial}
          />,
          <ZOVText key="2" center textKey="Elas valem na loja e no aplicativo." style={styles.tutorial} />,
        ],
        [<ZOVText key="1" center textKey="Passe no caixa e informe seu CPF." style={styles.tutorial} />],
        [<ZOVText key="1" center textKey="O desconto já vem na conta." style={styles.tutorial} />],
      ]}
    />
  ),
});

/**
 * The corner style takes the menu out of the column, so it sits at the top right without pushing
 * the cards down.
 */
const styles = createStyles({
  screen: { flex: 1, gap: 12, padding: 16, backgroundColor: '$silverV2Colors' },
  heading: { paddingVertical: 12, fontSize: 20 },
  card: { height: 96, borderRadius: 12, backgroundColor: '$secondaryBackgroundColor' },
  corner: { position: 'absolute', top: 12, right: 0 },
  pieces: { gap: 16, padding: 16, alignItems: 'center' },
  icons: { flexDirection: 'row', gap: 32, paddingVertical: 8 },
  tutorial: { fontSize: 18, color: '$tertiaryFontColor' },
});

/*
 * Shows alerts, modal sheets and toasts already open over a sample offers page, one scene for each
 * key passed to phones. Screen supplies the page and a Redux store whose reducer returns a fixed
 * state, so no action can alter a scene. Sheet and Lines fill the modal, and Toasted fires a toast
 * once its children have mounted. Visibility is fixed by props and the handlers do nothing, so the
 * components' callbacks cannot close a modal from here.
 */
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { ZOVAlert } from '@/components/popups/ZOVAlert';
import { ZOVFloatingModal, type ZOVFloatingModalProps } from '@/components/popups/ZOVFloatingModal';
import { ZOVToastr } from '@/components/popups/ZOVToastr';
import { ZOVText } from '@/components/text/ZOVText';
import { ToastrService } from '@/core/app/ToastrService';
import { createStyles } from '@/theme/createStyles';

import { phones } from './Phones';

/**
 * Fills the required callbacks without changing any state.
 */
const ignore = () => {};
/**
 * Shared by the four alert scenes, which add just the variant and the buttons. The text holds a
 * {{store}} placeholder, and textParams carries a value under that same name; rename both
 * together.
 */
const unavailable = {
  isVisible: true,
  onConfirm: ignore,
  title: 'Produto indisponível',
  text: 'O café torrado 500 g acabou na loja {{store}}. Quer trocar por outro parecido?',
  textParams: { store: 'Pinheiros' },
};

/**
 * The props are spread after the defaults, so a scene overrides whatever it names: title={null}
 * replaces the title instead of falling back to it. Content works differently: with no children
 * given, three sample lines are used, coloured to match darkMode.
 */
const Sheet = (props: Partial<ZOVFloatingModalProps>) => (
  <ZOVFloatingModal
    isFloatingModalVisible
    hideFloatingModal={ignore}
    title="Detalhes da oferta"
    textButton="Ativar oferta"
    {...props}
  >
    {props.children ?? <Lines dark={props.darkMode} count={3} />}
  </ZOVFloatingModal>
);

/**
 * Repeats one long sentence count times, so a scene sets its content height by number: 3 by
 * default in Sheet, 16 in the tall scene. When dark is false the style array contains false, which
 * React Native skips.
 */
const Lines = ({ count, dark = false }: { count: number; dark?: boolean | undefined }) => (
  <View style={{ gap: 16, paddingBottom: 24 }}>
    {Array.from({ length: count }, (_, i) => (
      <ZOVText
        key={i}
        v4
        style={[styles.line, dark && styles.darkLine]}
        textKey="Leve 3 e pague 2 em todos os cafés torrados e moídos da marca, até domingo, nas lojas e no aplicativo."
      />
    ))}
  </View>
);

/** A screen for the overlays to cover, with a store that knows its footer. */
const Screen = ({ children, state = {} }: { children: ReactNode; state?: object }) => (
  <Provider store={createStore(() => state)}>
    <View style={styles.screen}>
      <ZOVText textKey="Ofertas da semana" v4 semiBold style={styles.heading} />
      {[0, 1, 2, 3, 4].map((card) => (
        <View key={card} style={styles.card}>
          <View style={styles.picture} />
          <ZOVText textKey="Café torrado e moído 500 g" v4 medium style={styles.line} />
        </View>
      ))}
    </View>
    {children}
  </Provider>
);

function Toasted({ inModal, children }: { inModal?: boolean; children: ReactNode }) {
  // React runs the effects of children before those of their parent, so whatever a child sets up
  // in its own mount effect is ready when the toast is requested.
  useEffect(() => {
    // The chosen function is called on its own, detached from ToastrService, so neither of the two
    // may depend on this.
    const show = inModal ? ToastrService.showModalToastr : ToastrService.show;
    show('Café torrado adicionado ao carrinho', 60_000);
  }, [inModal]);
  // Adds no view of its own, which leaves the layout of the wrapped overlay untouched.
  return children;
}

/**
 * Each alert style appears with a cancel handler and again without one, where a confirm label is
 * given instead. The values are functions, so a scene's elements, and with them its store, are
 * created when the scene is called for and not on import.
 */
export const KitOverlays = phones({
  'alert-old': () => (
    <Screen>
      <ZOVAlert {...unavailable} onCancel={ignore} />
    </Screen>
  ),
  'alert-old-one': () => (
    <Screen>
      <ZOVAlert {...unavailable} onConfirmText="Entendi" />
    </Screen>
  ),
  'alert-v4': () => (
    <Screen>
      <ZOVAlert {...unavailable} v4 onCancel={ignore} />
    </Screen>
  ),
  'alert-v4-one': () => (
    <Screen>
      <ZOVAlert {...unavailable} v4 onConfirmText="Entendi" />
    </Screen>
  ),
  // With no props this is the baseline; the other sheet scenes each vary it through Sheet's
  // overrides. The tall one also raises a toast by the modal route, which is why it is wrapped in
  // Toasted with inModal.
  sheet: () => (
    <Screen>
      <Sheet />
    </Screen>
  ),
  'sheet-dark': () => (
    <Screen>
      <Sheet darkMode rightIconButton="chevron-right" textButtonV4 textButtonSemiBold />
    </Screen>
  ),
  'sheet-loading': () => (
    <Screen>
      <Sheet isLoading />
    </Screen>
  ),
  'sheet-tall': () => (
    <Screen>
      <Toasted inModal>
        <Sheet>
          <Lines count={16} />
        </Sheet>
      </Toasted>
    </Screen>
  ),
  'sheet-plain': () => (
    <Screen>
      <Sheet title={null} disabled />
    </Screen>
  ),
  // The two toast scenes differ only in store state: this one has an empty state, the next sets
  // app.isTabBarVisible to true.
  toast: () => (
    <Screen>
      <Toasted>
        <ZOVToastr />
      </Toasted>
    </Screen>
  ),
  'toast-tabs': () => (
    <Screen state={{ app: { isTabBarVisible: true } }}>
      <Toasted>
        <ZOVToastr />
      </Toasted>
    </Screen>
  ),
});

/**
 * The darkLine style is listed after line where the two are combined, so it adds its colour and
 * keeps the size and line height.
 */
const styles = createStyles({
  screen: { flex: 1, gap: 12, padding: 16, backgroundColor: '$silverV2Colors' },
  heading: { paddingVertical: 12, fontSize: 20 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 16,
    borderRadius: 12,
    backgroundColor: '$secondaryBackgroundColor',
  },
  picture: { width: 72, height: 72, borderRadius: 8, backgroundColor: '$secondaryLightColorV2Colors' },
  line: { fontSize: 14, lineHeight: 20 },
  darkLine: { color: '$darkModePrimaryFontColor' },
});

/*
 * Builds the screens that show legal documents as web pages. A factory takes the description of a
 * document and returns a ready screen, so the exported screens differ only in the data they pass.
 * On render, a screen reads the address from the settings in the store and hands it to the page
 * with the translated title. The privacy policy also passes a hook that, for a signed-in customer,
 * adds a script to the page and a handler for the message that leads to the deletion of their
 * data.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { View } from 'react-native';

import type { ZOVWebViewProps } from '@/components/media/ZOVWebView';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { setInitialFocusAccessibility } from '@/core/accessibility/setInitialFocusAccessibility';
import type { TextKey } from '@/core/getText';
import { getText } from '@/core/getText';
import { pushToDeleteUserDataScreen } from '@/core/navigation/fidelityStack';
import { useAppSelector } from '@/core/state';
import { selectUser } from '@/features/account/customer/selectors';
import { maxFontScale } from '@/platform/screen/maxFontScale';
import { createStyles } from '@/theme/createStyles';

import { CANCELLATION_REQUEST, cancellationLinkScript } from '../cancellationLink';
import { PageContent } from '../components/PageContent';
import { type RegulationName, selectRegulationUrl } from '../selectRegulationUrl';

type Additions = Pick<ZOVWebViewProps, 'injectedJavaScript' | 'onMessage'>;

interface Document {
  readonly title: TextKey;
  readonly name: RegulationName;
  /** Whether to wait for fresh settings instead of using the cached address. */
  readonly waitsForSettings?: boolean;
  /**
   * Called as a hook on each render of the screen, so it must call the same hooks every time.
   */
  readonly useAdditions?: () => Additions;
}

/** Length from which a title needs two lines in the top bar of a narrow phone. */
const LONG = 30;

const LongTitle = ({ text }: { text: string }) => (
  <ZOVText
    v4
    semiBold
    accessibilityRole="header"
    numberOfLines={2}
    maxFontSizeMultiplier={maxFontScale.line}
    textKey={text}
    style={styles.longTitle}
  />
);

/**
 * Default for `useAdditions`, and also the answer when the link must not appear. The page then
 * gets no extra props.
 */
const nothing = (): Additions => ({});

/**
 * Runs once per document while the module loads, so a screen keeps the same component type and the
 * same `useAdditions` hook for its whole life. Calling it during a render would create a new type
 * and remount the page.
 */
function legalScreen({ title, name, waitsForSettings = true, useAdditions = nothing }: Document) {
  function LegalScreen() {
    const page = useRef<ComponentRef<typeof View>>(null);
    const url = useAppSelector((state) => selectRegulationUrl(state, name));
    const isLoading = useAppSelector(({ appSettings }) => appSettings.loading);
    const additions = useAdditions();

    // `void` makes the effect return undefined, since React would take another returned value for
    // a cleanup function.
    useEffect(() => void setInitialFocusAccessibility(page), []);

    return (
      <View ref={page} style={styles.page}>
        <PageContent {...additions} title={getText(title)} url={url} loading={waitsForSettings && isLoading} />
      </View>
    );
  }
  // The length is that of the translated text, not of the key: 30 characters still use the plain
  // title, 31 get the two-line one.
  return withBaseScreen(LegalScreen, () => ({
    reportsOpening: true,
    topBar: {
      visible: true,
      title: getText(title).length > LONG ? { component: () => <LongTitle text={title} /> } : { text: title },
    },
  }));
}

/** Adds a link to leave the programme at the end of the privacy policy. */
function useCancellationLink(): Additions {
  // Both selectors run before the early return, because hooks must be called in the same order on
  // each render.
  const isActive = useAppSelector(({ appSettings }) => appSettings.settings?.features?.deleteUserData?.isActive);
  const isCustomer = useAppSelector((state) => !!selectUser(state));
  if (!isActive || !isCustomer) return nothing();
  return {
    injectedJavaScript: cancellationLinkScript(),
    // Any other message from the page compares as false and is ignored.
    onMessage: (message) => message === CANCELLATION_REQUEST && pushToDeleteUserDataScreen(),
  };
}

export const UserTermsScreenConnected = legalScreen({ title: 'about:links:user-terms', name: 'terms_of_use' });
export const ProgramRegulationScreenConnected = legalScreen({
  title: 'about:links:program-regulation',
  name: 'program_detail',
  waitsForSettings: false,
});
export const PrivacyPoliticsScreenConnected = legalScreen({
  title: 'about:links:privacy-politics',
  name: 'privacy_policy',
  useAdditions: useCancellationLink,
});
export const ScanAndGoRegulationScreenConnected = legalScreen({ title: 'about:links:scan-and-go', name: 'scan_go' });
export const VirtualMenuRegulationScreenConnected = legalScreen({
  title: 'about:links:virtual-menu',
  name: 'virtual_menu',
});

const styles = createStyles({
  page: { flex: 1 },
  longTitle: { paddingRight: 16, fontSize: 15, lineHeight: 19, color: '$topBar.textColor' },
});

/*
 * Shows shortcuts to the shop, a page of the brand, the store finder and the chat. The store's
 * link configuration decides which of them appear: until it is there, placeholders of the same
 * size hold the row. Afterwards the filtered names are looked up in a table of icons, labels and
 * handlers, and the row fades in.
 */
import { useWindowDimensions, View } from 'react-native';

import settings from '#settings';
import { ChatbotAnalytics } from '@/analytics/events/ChatbotAnalytics';
import { FastIcon, type FastIconProps } from '@/components/buttons/FastIcon';
import { ZOVContentLoader } from '@/components/loading/ZOVContentLoader';
import { pushToChatbotCpf, pushToFindStore } from '@/core/navigation/loginStack';
import { pushToWebView } from '@/core/navigation/openPage';
import { useAppSelector } from '@/core/state';
import { Motion } from '@/platform/modal/Motion';
import { createStyles } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';

import { selectActiveLinks } from './selectors';
import { UnauthenticatedLinksEnum } from './UnauthenticatedLinksEnum';
import { useFilteredUnauthenticatedLinks } from './useFilteredUnauthenticatedLinks';

/** The second link depends on the brand. */
export interface BrandLinks {
  readonly secondFastIconName: IconName;
  readonly secondFastIconOnPress: () => void;
  /**
   * The sizes vary because each brand has its own icons in these places.
   */
  readonly secondFastIconSize: number;
  readonly storeFastIconSize: number;
}

interface Props {
  readonly propsByBrand: BrandLinks;
  /** Name of the current screen. */
  readonly routeName: string;
}

/**
 * The Record demands an entry for each name in the enum, so a new link without one fails to
 * compile. The style is left out because the section sets it from the window width.
 */
type Links = Readonly<Record<UnauthenticatedLinksEnum, Omit<FastIconProps, 'style'>>>;

/**
 * Built per render, since the handlers depend on the props. The order matters for the placeholders
 * alone.
 */
const linksOf = ({ propsByBrand, routeName }: Props): Links => ({
  [UnauthenticatedLinksEnum.BUY_ONLINE]: {
    iconName: 'shopping-cart',
    label: 'home:buttons:buy-online:title',
    onPress: () => pushToWebView(settings.URL_WEBVIEW_ECOMMERCE, 'store-webview:title'),
    iconSize: 28,
  },
  [UnauthenticatedLinksEnum.BLOG]: {
    iconName: propsByBrand.secondFastIconName,
    label: 'home-buttons:blog',
    onPress: propsByBrand.secondFastIconOnPress,
    iconSize: propsByBrand.secondFastIconSize,
  },
  [UnauthenticatedLinksEnum.FIND_STORE]: {
    iconName: 'store2',
    label: 'login:find-store:label',
    onPress: pushToFindStore,
    iconSize: propsByBrand.storeFastIconSize,
  },
  [UnauthenticatedLinksEnum.CHAT]: {
    iconName: 'chat',
    label: 'home-buttons:chat',
    // The navigation is handed to the analytics call as a callback, so opening the chat depends on
    // that call.
    onPress: () =>
      ChatbotAnalytics.openChatbotFromLogin({ screenName: routeName, navigateToChatbot: pushToChatbotCpf }),
    iconSize: 24,
  },
});

/** Height of the label below the square. */
const LABEL_HEIGHT = 42;

/** Links to features that need no account. */
export function UnauthenticatedSection(props: Props) {
  // Edge length of the squares: a window 360 wide gives 60, one 390 wide gives 64.
  const side = useWindowDimensions().width > 370 ? 64 : 60;
  const names = useFilteredUnauthenticatedLinks();
  // Reduced to a boolean, so that an empty configuration can be told from one that hasn't arrived.
  // In the first case the row stays empty, in the second the placeholders show.
  const isKnown = useAppSelector((state) => !!selectActiveLinks(state));
  const links = linksOf(props);

  // The fixed height, 64 + 42 = 106 on a wider phone, leaves room for the labels, so the content
  // below doesn't jump when the links replace the placeholders. There are four placeholders, even
  // if fewer links follow.
  if (!isKnown) {
    return (
      <View style={[styles.row, { height: side + LABEL_HEIGHT }]}>
        {Object.keys(links).map((name) => (
          <View key={name} style={styles.cell}>
            <ZOVContentLoader style={[styles.bone, { width: side, height: side }]} />
          </View>
        ))}
      </View>
    );
  }
  // The links appear in the order of names, not in that of the table.
  return (
    <Motion play="fadeIn" durationMs={200} style={styles.row}>
      {names.map(
        (name) =>
          // The remote configuration may name links that this version doesn't know.
          Object.hasOwn(links, name) && (
            <View key={name} style={styles.cell}>
              <FastIcon {...links[name]} style={{ width: side, height: side }} />
            </View>
          ),
      )}
    </Motion>
  );
}

/**
 * The cells share the width equally, so three links spread over the same row as four.
 */
const styles = createStyles({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  cell: { flex: 1, alignItems: 'center' },
  bone: { borderRadius: '$defaultBorderRadiusV2Borders' },
});

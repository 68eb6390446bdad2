/*
 * Renders the help page held in the mobilePaymentInformation slice. The elements are taken in
 * their order, and an element's type picks the function in `blocks` that turns its content into a
 * view. A link carries the name of an action, which is looked up in a fixed map on a press, so a
 * page can choose among the functions listed here but can't bring its own.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVScrollView } from '@/components/layout/ZOVScrollView';
import { ZOVImage } from '@/components/media/ZOVImage';
import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVTagTypeEnum } from '@/core/enums/ZOVTagTypeEnum';
import { pushToIdAvailableStores } from '@/core/navigation/fidelityStack';
import { useAppSelector } from '@/core/state';
import { createStyles } from '@/theme/createStyles';
import { PAGE_MARGIN } from '@/theme/pageMargin';

import type { HelpElement } from '../MobilePaymentInformationReducer';

/** Actions that a help page's link may run. */
const actions = new Map([['pushToIdAvailableStores', pushToIdAvailableStores]]);

/**
 * Titles, texts and images need a plain string, which for an image is its address. Content in the
 * form of an object, which is meant for links, counts as no text here.
 */
const textOf = (content: HelpElement['content']) => (typeof content === 'string' ? content : '');

/**
 * Partial, because the back-end may send a type that has no entry. The optional call in the screen
 * then gives undefined, which React renders as nothing, and the blocks around it still appear.
 */
const blocks: Partial<Record<string, (content: HelpElement['content']) => ReactNode>> = {
  [ZOVTagTypeEnum.TITLE]: (content) => (
    <ZOVText v4 bold accessibilityRole="header" textKey={textOf(content)} style={styles.title} />
  ),
  [ZOVTagTypeEnum.TEXT]: (content) => <ZOVText v4 textKey={textOf(content)} style={styles.text} />,
  [ZOVTagTypeEnum.IMAGE]: (content) => (
    <ZOVImage source={{ uri: textOf(content) }} resizeMode="contain" style={styles.picture} />
  ),
  // With { text: 'Stores', action: 'pushToIdAvailableStores' } the link is labelled "Stores" and a
  // press opens the list of stores. An action that the map lacks leaves the link visible, but a
  // press on it does nothing.
  [ZOVTagTypeEnum.TOUCHABLE](content) {
    const { text, action = '' } = typeof content === 'object' ? content : {};
    return (
      <ZOVTouchable
        onPress={() => actions.get(action)?.()}
        accessibilityLabel={text}
        accessibilityRole="link"
        style={styles.link}
      >
        <ZOVText v4 semiBold center textKey={text} style={styles.linkText} />
      </ZOVTouchable>
    );
  },
};

/** A help page, rendered from the blocks that the back-end sends. */
function InformationScreen() {
  // Before the first load `json` is an array without `elements`. The check with Array.isArray
  // below covers that, and also a response in which `elements` has another form than the type
  // promises.
  const { elements } = useAppSelector(({ mobilePaymentInformation }) => mobilePaymentInformation.json);
  return (
    <ZOVScrollView contentContainerStyle={styles.page}>
      {Array.isArray(elements) &&
        (elements as readonly HelpElement[]).map(({ type, content }, i) => (
          // oxlint-disable-next-line react/no-array-index-key -- the page is replaced as a whole
          <View key={i}>{blocks[type]?.(content)}</View>
        ))}
    </ZOVScrollView>
  );
}

export const InformationScreenConnected = withBaseScreen(InformationScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'store:qrcodescreen:menu:help' } },
});

const styles = createStyles({
  page: { paddingHorizontal: PAGE_MARGIN, paddingTop: 16, paddingBottom: 60, gap: 12 },
  title: { fontSize: 20, lineHeight: 26, color: '$graphiteV2Colors' },
  text: { lineHeight: 24, color: '$leadV2Colors' },
  picture: { width: '100%', height: 300, borderRadius: '$defaultBorderRadiusV2Borders' },
  link: { minHeight: 44, justifyContent: 'center' },
  linkText: { color: '$primaryColorV2Colors' },
});

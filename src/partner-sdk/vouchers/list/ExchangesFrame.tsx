/*
 * Lays out header, tab row, list and footer around the rows that the caller has built. The caller
 * owns the current tab and the data; this component keeps only the scroll position of each tab.
 * Changing the tab remounts the list through its `key`, and the new list then asks for the stored
 * position.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { TabRow } from '../../components/TabRow';
import { isStandalone } from '../../config/environments';
import { Header } from '../../design-system/Header';
import { OrbyThemeDefault } from '../../design-system/theme';
import { goBackOrHome } from '../../services/navigation';
import type { PagedList } from '../usePagedList';
import { ExchangesList } from './ExchangesList';
import type { Tab } from './useExchangesTab';

/**
 * The record type demands a label for each `Tab`, so a new tab fails to compile until it is named
 * here.
 */
const tabs: Readonly<Record<Tab, string>> = { recentes: 'Recentes', concluidas: 'Concluídas' };

interface ExchangesFrameProps {
  readonly tab: Tab;
  readonly onTab: (tab: Tab) => void;
  readonly list: PagedList<unknown>;
  /** Rows of the current tab; undefined until the list has loaded. */
  readonly rows: readonly ReactNode[] | undefined;
  readonly onRetry: () => void;
  readonly onMore: () => void;
  /** Handler of Android's back button. */
  readonly onBackKey?: (() => void) | undefined;
  /** Fixed footer below the list. */
  readonly foot?: ReactNode;
}

/** Frame of the page "Minhas trocas", with or without the bag. */
export function ExchangesFrame({ tab, onTab, onBackKey = goBackOrHome, foot, ...list }: ExchangesFrameProps) {
  /** Scroll position of each tab. */
  const offsets = useRef<Record<Tab, number>>({ recentes: 0, concluidas: 0 });
  // The default applies only to undefined, so a caller that wants the key to do nothing has to
  // pass an empty function.
  useBackPress(onBackKey);
  return (
    <View style={styles.page}>
      {isStandalone ? (
        <Header titleLeft="Minhas trocas" />
      ) : (
        <Header titleCenter="Minhas trocas" iconLeft={{ iconSource: 'chevron-left', onPress: goBackOrHome }} />
      )}
      <TabRow tabs={tabs} active={tab} onChange={onTab} />
      <ExchangesList
        key={tab}
        {...list}
        startsAt={() => offsets.current[tab]}
        onScrolled={(offset) => {
          // Written to a ref, so scrolling does not render the page again. The closure belongs to
          // the tab it was rendered for, which keeps the two positions apart.
          offsets.current[tab] = offset;
        }}
      />
      {foot}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: OrbyThemeDefault.colorsOrby.backgrounds.lightDefault },
});

import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { useBackPress } from '@/platform/backButton/useBackPress';

import { TabRow } from '../../components/TabRow';
import { isAlone } from '../../config/environments';
import { Header } from '../../design-system/Header';
import { OrbyThemeDefault } from '../../design-system/theme';
import { goBackOrHome } from '../../services/navigation';
import type { PagedList } from '../usePagedList';
import { ExchangesList } from './ExchangesList';
import type { Tab } from './useExchangesTab';

const tabs: Readonly<Record<Tab, string>> = { recentes: 'Recentes', concluidas: 'Concluídas' };

interface ExchangesFrameProps {
  readonly tab: Tab;
  readonly onTab: (tab: Tab) => void;
  readonly list: PagedList<unknown>;
  /** What the tab shows of the list; absent until the list has come. */
  readonly rows: readonly ReactNode[] | undefined;
  readonly onRetry: () => void;
  readonly onMore: () => void;
  /** What the phone's back key does. */
  readonly onBackKey?: (() => void) | undefined;
  /** Stands still under the list. */
  readonly foot?: ReactNode;
}

/** My exchanges, with a bag or without. */
export function ExchangesFrame({ tab, onTab, onBackKey = goBackOrHome, foot, ...list }: ExchangesFrameProps) {
  /** How far each tab was scrolled. */
  const offsets = useRef<Record<Tab, number>>({ recentes: 0, concluidas: 0 });
  useBackPress(onBackKey);
  return (
    <View style={styles.page}>
      {isAlone ? (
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

/*
 * Offers the stores in a sheet with two pages side by side, a list and a map, inside a horizontal
 * scroll view that the customer cannot swipe. The current tab decides the rest: which page is
 * scrolled to, which tab is highlighted, whether the list is hidden from screen readers and
 * whether the map is mounted. Both pages share one filter and one select function, which returns
 * to the list before it passes the store on. The sheet never hides itself, since visible belongs
 * to the parent, which has to react to onClose and onSelectStore.
 */
import { useCallback, useRef, useState } from 'react';
import { type ScrollViewInstance, Platform, ScrollView, useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVModal } from '@/components/popups/ZOVModal';
import { titleLabel } from '@/components/text/titleLabel';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { getText } from '@/core/getText';
import type { Store } from '@/core/models/Store';
import { screenEdges } from '@/platform/screen/screenEdges';
import { createStyles } from '@/theme/createStyles';
import { withTheme } from '@/theme/withTheme';
import { containsIgnoreCase } from '@/utils/texts';

import { StoreList, type StoreListProps } from './StoreList';
import { StoreMap, type StoreMapProps } from './StoreMap';

/**
 * Joins the props of both pages, without those that the sheet works out from stores: the filter
 * and hasStores.
 */
export interface ZOVSelectStoreModalProps
  extends Omit<StoreListProps, 'handleStoresFilter'>, Omit<StoreMapProps, 'handleStoresFilter' | 'hasStores'> {
  visible: boolean;
  onClose: () => void;
  /** Stores in the list, which the map's search finds too. */
  stores: readonly Store[];
}

/**
 * These numbers are also the positions of the pages, since the scroll offset is the tab times the
 * width. On a window 360 wide the list is at 0 and the map at 360, so the order of the pages below
 * must match.
 */
const LIST = 0;
const MAP = 1;
/**
 * The bar made from these is hidden from screen readers, which are therefore offered the list and
 * no way to the map.
 */
const tabs = [
  { tab: LIST, text: 'commons:list', icon: 'lista' },
  { tab: MAP, text: 'commons:map', icon: 'mapa' },
] as const;

/** A sheet to select a store from a list or on a map. */
export function ZOVSelectStoreModal({ visible, onClose, stores, onSelectStore, ...others }: ZOVSelectStoreModalProps) {
  // The width sizes each page and the scroll steps; an eighth of the height stays free above the
  // sheet, 100 of 800.
  const { width, height } = useWindowDimensions();
  const pager = useRef<ScrollViewInstance>(null);
  const [current, setCurrent] = useState(LIST);
  // Also passed on to both pages within others; here it blocks the tabs, so without the permission
  // the list page with its hint cannot be left for the map.
  const { hasLocationPermission } = others;

  // A store matches when at least one of the four fields contains the text, so '12' finds it by
  // its number as well as by its address. The number becomes a text first, as the comparison works
  // on texts. The callback keeps its identity until stores changes, and the matches keep the order
  // of stores.
  const handleStoresFilter = useCallback(
    (text: string) =>
      stores.filter(({ name, address, city, number }) =>
        [name, address, city, String(number)].some((field) => containsIgnoreCase(field, text)),
      ),
    [stores],
  );

  // The state changes at once and the scroll follows: the map is mounted as it slides in and
  // unmounted as soon as the way back begins.
  const show = (tab: number) => {
    setCurrent(tab);
    pager.current?.scrollTo({ x: tab * width, animated: true });
  };
  // The tab would outlast a closed sheet if the parent keeps this component mounted, so it is
  // reset here for the next opening.
  const close = () => {
    setCurrent(LIST);
    onClose();
  };
  // Does not call onClose: the parent decides whether a selection closes the sheet, and if it
  // stays open the list is in view again.
  const select = (store: Store) => {
    show(LIST);
    onSelectStore(store);
  };

  const title = getText('commons:pick-store');
  return (
    <ZOVModal
      isVisible={visible}
      onBackdropPress={close}
      animationIn="slideInUp"
      accessibilityLabel={title}
      style={styles.overlay}
    >
      <View style={[styles.sheet, { marginTop: height / 8 }]}>
        <View style={styles.header}>
          <View
            accessible
            accessibilityLabel={titleLabel(title)}
            // Browsers ignore the label of an element without a role.
            accessibilityRole={Platform.OS === 'web' ? 'header' : undefined}
            style={styles.spokenTitle}
          />
          <ZOVTouchable
            onPress={close}
            accessibilityRole="link"
            accessibilityLabel="fidelity:guided-purchase:accessibility:select-store:back-button"
            style={styles.close}
          >
            <ZOVIcon name="close" size={18} style={themed.closeIcon} />
          </ZOVTouchable>
          <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.title}>
            <ZOVText v4 medium center textKey="commons:pick-store" style={styles.titleText} />
          </View>
          <View style={styles.close} />
        </View>
        <ScrollView
          ref={pager}
          horizontal
          scrollEnabled={false}
          showsHorizontalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          style={styles.pager}
        >
          <View {...(current !== LIST && outOfSight)} style={{ width }}>
            <StoreList {...others} handleStoresFilter={handleStoresFilter} onSelectStore={select} />
          </View>
          <View style={{ width }}>
            {current === MAP && (
              <StoreMap
                {...others}
                hasStores={stores.length > 0}
                handleStoresFilter={handleStoresFilter}
                onSelectStore={select}
              />
            )}
          </View>
        </ScrollView>
        <View
          aria-hidden
          importantForAccessibility="no-hide-descendants"
          style={[styles.tabs, { paddingBottom: screenEdges.bottom }]}
        >
          {tabs.map(({ tab, text, icon }) => {
            // Shared by the icon and the text of a tab, so both change together.
            const color = tab === current ? themed.current : styles.other;
            return (
              <ZOVTouchable
                key={text}
                onPress={() => show(tab)}
                disabled={!hasLocationPermission || tab === current}
                activeOpacity={0.6}
                style={styles.tab}
              >
                <ZOVIcon name={icon} size={24} style={color} />
                <ZOVText v4 semiBold={tab === current} textKey={text} style={[styles.tabText, color]} />
              </ZOVTouchable>
            );
          })}
        </View>
      </View>
    </ZOVModal>
  );
}

/**
 * The list stays mounted beside the map, which keeps its search text, so it has to be hidden from
 * screen readers explicitly while it is scrolled away. Two props are needed because
 * importantForAccessibility works on Android alone. The map needs neither, as it is unmounted when
 * not current.
 */
const outOfSight = { 'aria-hidden': true, importantForAccessibility: 'no-hide-descendants' } as const;

/**
 * The close style is used twice in the header, for the button and for an empty box of the same
 * width on the other side, which keeps the title centred. The spoken title is a strip 1 wide
 * placed before the button, so a screen reader can reach the title first while the visible one is
 * hidden from it.
 */
const styles = createStyles({
  overlay: { margin: 0, justifyContent: 'flex-end' },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: '$secondaryBackgroundColor',
  },
  header: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: '$lightLineSeparator',
  },
  spokenTitle: { position: 'absolute', left: 0, width: 1, height: '100%' },
  close: { width: 60, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, paddingVertical: 8 },
  titleText: { fontSize: 14, lineHeight: 20, color: '$leadV2Colors' },
  pager: { flex: 1 },
  tabs: {
    flexDirection: 'row',
    backgroundColor: '$secondaryBackgroundColor',
    boxShadow: '0 -2px 8px rgba(0, 0, 0, 0.08)',
  },
  tab: { flex: 1, height: 65, alignItems: 'center', justifyContent: 'center', gap: 4 },
  tabText: { fontSize: 12, lineHeight: 16 },
  other: { color: '$mutedFontColor' },
});

/**
 * As in the favourite store's line, ru keeps the shared colours, and ke uses its primary colour
 * for the current tab and the close icon.
 */
const themed = withTheme(
  { current: { color: '$gunPowderV2Colors' }, closeIcon: { color: '$leadV2Colors' } },
  { ru: {}, ke: { current: { color: '$primaryColorV2Colors' }, closeIcon: { color: '$primaryColorV2Colors' } } },
);

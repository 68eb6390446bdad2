/*
 * Shows one store on a small map, with its name, distance and address in a card below. The content
 * scrolls, while the button that opens the maps app stays fixed at the bottom. All data comes in
 * through the props; nothing is loaded here. Screens choose the subtitle and icon colour, so the
 * same view can serve different features.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZOVButtonFooter } from '@/components/buttons/ZOVButtonFooter';
import { ZOVMap } from '@/components/media/ZOVMap';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import type { TextKey } from '@/core/getText';
import type { Store } from '@/core/models/Store';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles, styleText } from '@/theme/createStyles';
import type { IconName } from '@/theme/icons/iconList';
import type { StyleVariable } from '@/theme/styleVariables';

import { openStoreOnMap } from './openStoreOnMap';

interface Props {
  store: Store;
  subtitle: TextKey;
  /**
   * Off by default. Even when on, the distance appears only if the store has one.
   */
  hasDistance?: boolean;
  iconColor: StyleVariable;
}

/**
 * Degrees shown on the map. 0.01 degrees of latitude is about 1.1 km, enough for the streets
 * around a single store.
 */
const SPAN = 0.01;

/** A store's details, with a button for directions. */
export function StoreDetail({ store, subtitle, hasDistance = false, iconColor }: Props) {
  // Height that the system covers at the bottom edge. It is added to both the footer's minimum
  // height and its padding, so the button keeps its size: an inset of 34 gives 120 and 50.
  const { bottom } = useSafeAreaInsets();
  // Large text puts name and distance below each other, since they would not fit side by side. The
  // line between them is then shown as well.
  const hasLargeText = useHasLargeText();
  const { latitude, longitude, name } = store;
  const region = { latitude, longitude, latitudeDelta: SPAN, longitudeDelta: SPAN };
  // `Fact` passes the colour to the icon as a plain string, so the theme variable is resolved once
  // here.
  const color = styleText(iconColor);
  return (
    <View style={styles.page}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <ZOVText v4 bold center accessibilityRole="header" textKey={subtitle} style={styles.title} />
        </View>
        <View style={styles.map}>
          <ZOVMap initialRegion={region} markers={[{ latitude, longitude, name }]} />
        </View>
        <View style={styles.card}>
          <View style={[styles.row, hasLargeText && styles.column]}>
            <Fact icon="loja2" color={color} title="fidelity:storedetail:store" text={name} isWide />
            {hasDistance && store.distance && (
              <>
                <View style={[styles.line, !hasLargeText && styles.narrowLine]} />
                <Fact icon="pin" color={color} title="fidelity:storedetail:distance" text={`${store.distance}Km`} />
              </>
            )}
          </View>
          <View style={styles.line} />
          <Fact
            icon="endereco"
            color={color}
            title="fidelity:storedetail:address"
            text={`${store.address}, ${store.city}`}
          />
        </View>
      </ScrollView>
      <ZOVButtonFooter
        accessibilityLabel="footer:seeonmap"
        onPress={() => void openStoreOnMap(store)}
        wrapperStyle={{ minHeight: 86 + bottom, paddingBottom: 16 + bottom }}
        style={styles.button}
      >
        <ZOVText v4 semiBold center accessible={false} textKey="footer:seeonmap" style={styles.buttonText} />
      </ZOVButtonFooter>
    </View>
  );
}

interface FactProps {
  icon: IconName;
  color: string;
  /**
   * A text key, whereas `text` is ready to show, such as a name or '2.5Km'. Both go through
   * `textKey` of `ZOVText`.
   */
  title: string;
  text: string;
  /**
   * Gives the fact twice the share of the free width, which suits a store name next to a short
   * distance.
   */
  isWide?: boolean;
}

/**
 * An icon with a title above a value. The value is cut after two lines, and `flexShrink` on the
 * words lets long text wrap inside the row instead of pushing past its edge.
 */
const Fact = ({ icon, color, title, text, isWide = false }: FactProps) => (
  <View style={[styles.fact, isWide && styles.wideFact]}>
    <ZOVIcon name={icon} size={20} color={color} />
    <View style={styles.words}>
      <ZOVText v4 bold textKey={title} style={styles.text} />
      <ZOVText v4 numberOfLines={2} textKey={text} style={[styles.text, styles.value]} />
    </View>
  </View>
);

/**
 * The second set overrides the first. It stacks the row and shows `narrowLine`, and these two
 * belong together: a divider in a horizontal row would make no sense, and stacked facts without it
 * would run together.
 */
const styles = createStyles(
  {
    page: { flex: 1 },
    content: { paddingBottom: 16 },
    heading: { minHeight: 70, alignItems: 'center', justifyContent: 'center' },
    title: { fontSize: 18, lineHeight: 24, color: '$graphiteV2Colors' },
    map: { height: 155 },
    card: {
      margin: 15,
      padding: 25,
      gap: 24,
      borderRadius: '$defaultBorderRadiusV2Borders',
      backgroundColor: '$secondaryBackgroundColor',
      boxShadow: '0 1px 5px rgba(0, 0, 0, 0.08)',
    },
    row: { flexDirection: 'row', gap: 12 },
    column: { flexDirection: 'column', gap: 24 },
    line: { height: 1, backgroundColor: '$lightLineSeparator' },
    narrowLine: { display: 'none' },
    fact: { flexDirection: 'row', gap: 12, flexGrow: 1, flexShrink: 1 },
    wideFact: { flexGrow: 2 },
    words: { flexShrink: 1 },
    text: { fontSize: 14, lineHeight: 20, color: '$graphiteV2Colors' },
    value: { color: '$leadV2Colors' },
    button: {
      padding: 0,
      borderRadius: '$defaultBorderRadiusMediumV2Borders',
      backgroundColor: '$primaryColorV2Colors',
    },
    buttonText: { fontSize: 20, color: '$tertiaryFontColor' },
  },
  { row: { flexDirection: 'column', gap: 24 }, narrowLine: { display: 'flex' } },
);

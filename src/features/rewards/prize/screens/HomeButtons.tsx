/*
 * Draws three shortcuts that lead to the explanation of earning, the customer's exchanges and a
 * web page about the partner programme. The cards share one row and take their size from the
 * window. With large text the row wraps, and the cards give up their fixed width.
 */
import { useWindowDimensions, View } from 'react-native';

import settings from '#settings';
import { MyPrizesAnalytics } from '@/analytics/events/MyPrizesAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVCard } from '@/components/layout/ZOVCard';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVOrbyScreensEnum } from '@/core/enums/ZOVOrbyScreensEnum';
import { pushToOrby } from '@/core/navigation/fidelityStack';
import { pushToMyPrizesEarn } from '@/core/navigation/myPrizesStack';
import { pushToWebView } from '@/core/navigation/openPage';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import type { IconName } from '@/theme/icons/iconList';
import { withTheme } from '@/theme/withTheme';

/**
 * The event is sent before the navigation, and only for this shortcut.
 */
function openEarn() {
  MyPrizesAnalytics.openHowGetOrby();
  pushToMyPrizesEarn();
}

/**
 * Shortcuts in a row, or two by two with large text.
 * @param orbyUrl page about the partner programme; its public site when empty
 */
export function HomeButtons({ orbyUrl }: { orbyUrl?: string | undefined }) {
  // The same key labels the shortcut and goes along to the web view.
  const about = 'my-prizes:home-buttons:about-orby';
  return (
    <View style={[styles.row, useHasLargeText() && styles.wrapped]}>
      <Shortcut text="my-prizes:home-buttons:earn-brand" icon="brand-simplified-logo" onPress={openEarn} />
      <Shortcut
        text="my-prizes:home-buttons:redeemed"
        icon="wallet2"
        onPress={() => pushToOrby(ZOVOrbyScreensEnum.MY_EXCHANGES)}
      />
      <Shortcut
        text={about}
        icon="orby-simplified"
        onPress={() => pushToWebView(orbyUrl || settings.URL_ORBY_SITE, about)}
      />
    </View>
  );
}

interface ShortcutProps {
  text: string;
  icon: IconName;
  onPress: () => void;
}

function Shortcut({ text, icon, onPress }: ShortcutProps) {
  const { width } = useWindowDimensions();
  // A third of the window after 60 points are set aside for the space around and between the
  // cards. A window of 360 gives (360 - 60) / 3 = 100, used as the width and as the minimum
  // height, so a longer label can still stretch the card. At 360 the icon is 35, since 45 starts
  // above 370.
  const size = (width - 60) / 3;
  return (
    <ZOVCard base style={[styles.card, { width: size, minHeight: size }, useHasLargeText() && styles.half]}>
      <ZOVTouchable onPress={onPress} accessibilityRole="link" accessibilityLabel={text} style={styles.button}>
        <ZOVIcon name={icon} size={width <= 370 ? 35 : 45} style={styles.icon} />
        <ZOVText v4 medium center textKey={text} style={styles.text} />
      </ZOVTouchable>
    </ZOVCard>
  );
}

/**
 * In the card's style list, half comes last so that its automatic width replaces the computed one.
 * With a basis of 40%, two cards fit in a row and a third would need 120%, so it wraps and grows
 * to fill its own row. The icon style is empty here because its colour depends on the brand.
 */
const styles = withTheme(
  {
    row: { flexDirection: 'row', justifyContent: 'space-between' },
    wrapped: { flexWrap: 'wrap', gap: 12 },
    card: { padding: 0 },
    half: { width: 'auto', flexGrow: 1, flexBasis: '40%' },
    button: { flex: 1, alignItems: 'center', gap: 8, paddingTop: 16, paddingHorizontal: 8, paddingBottom: 8 },
    icon: {},
    text: { fontSize: 12, lineHeight: 15, color: '$graphiteV2Colors' },
  },
  { ru: { icon: { color: '$primaryColorV2Colors' } }, ke: { icon: { color: '$secondaryColorV2Colors' } } },
  { text: { fontSize: 10, lineHeight: 13 } },
);

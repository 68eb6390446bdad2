/*
 * Draws the logo in the middle of the header, with the chat and notification buttons to its right.
 * The state decides between two forms: a band that floats over the first banner, or a bar that
 * takes up its own height. On mount the component asks whether the chat is available, and on each
 * focus it checks for new notifications. Both results return through the store and change the
 * buttons.
 */
import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useEffect } from 'react';
import { Platform, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ChatbotAnalytics } from '@/analytics/events/ChatbotAnalytics';
import { HomeAnalytics } from '@/analytics/events/HomeAnalytics';
import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVNotificationBadge } from '@/components/notices/ZOVNotificationBadge';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { selectIsScreenReaderActive } from '@/core/app/selectors';
import { ZOVFeaturesEnum } from '@/core/enums/ZOVFeaturesEnum';
import { pushToChatbot, pushToNotifications } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { checkIfFeatureIsAvailable } from '@/core/toggles/featureToggleActions';
import { brandSelect } from '@/environments/brand';
import { checkNewNotifications } from '@/features/support/notification/actions';
import { selectNotification } from '@/features/support/notification/selectors';
import { createStyles } from '@/theme/createStyles';

import { selectBeginsWithSpotlight } from '../selectors';

/**
 * Measures for each brand, without the top inset, which is added on rendering. In both brands
 * solidHeight is 9 more than the tag's height (65 and 56, 77 and 68), so the solid bar ends 9
 * below the tag.
 */
const look = brandSelect({
  ru: { shade: 'rgba(0, 0, 0, 0.7)', logo: 40, tag: { width: 64, height: 56 }, iconsTop: 6, solidHeight: 65 },
  ke: { shade: 'rgba(0, 0, 0, 0.5)', logo: 60, tag: { width: 76, height: 68 }, iconsTop: 3, solidHeight: 77 },
});

/**
 * The chat is opened through the analytics call, which receives the navigation as a callback.
 * Removing the event would also remove the navigation.
 */
const openChatbot = () => ChatbotAnalytics.openChatbotFromHomeScreen({ navigateToChatbot: pushToChatbot });
function openNotifications() {
  pushToNotifications();
  HomeAnalytics.notificationsPress();
}

/** Lies over the spotlight banners. A solid bar when there are none, or on an iPhone with a screen reader. */
export function OldHomeHeaderSectionConnnected() {
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // Compared with true, so the button stays hidden until the feature is known to be on.
  const hasChatbot = useAppSelector(
    ({ featureToggle }) => featureToggle.features[ZOVFeaturesEnum.CHATBOT_HOME] === true,
  );
  const { hasUnreadNotifications, unreadNotificationsAmount } = useAppSelector(selectNotification);
  const isReadOut = useAppSelector(selectIsScreenReaderActive) && Platform.OS === 'ios';
  // The selector stands first so that its hook runs in each render. Behind !isReadOut it would be
  // skipped whenever that is false, which breaks React's order of hooks.
  const isOverPicture = useAppSelector(selectBeginsWithSpotlight) && !isReadOut;

  // useCallback is needed here: with a new function in each render, the check would run again
  // after each render while focused. void discards the result of dispatch, since a returned value
  // would be taken for a cleanup.
  useFocusEffect(useCallback(() => void dispatch(checkNewNotifications()), [dispatch]));
  useEffect(() => {
    dispatch(checkIfFeatureIsAvailable(ZOVFeaturesEnum.CHATBOT_HOME));
  }, [dispatch]);

  // Both sides have flex 1, so the tag stays centred with one button or two. The negative margin
  // pulls the tag up over the row's top padding. With an inset of 47 and a tag of 56 it reaches
  // from 0 to 103, and its own padding keeps the logo below the status bar.
  return (
    <View style={isOverPicture ? styles.band : [styles.solid, { height: top + look.solidHeight }]}>
      {isOverPicture && <LinearGradient colors={[look.shade, 'transparent']} style={styles.shade} />}
      <View style={[styles.row, { paddingTop: top }]}>
        <View style={styles.side} />
        <View style={[styles.tag, { height: top + look.tag.height, marginTop: -top, paddingTop: top }]}>
          <ZOVIcon name="brand" size={look.logo} />
        </View>
        <View style={[styles.side, styles.icons]}>
          {hasChatbot && (
            <ZOVTouchable
              onPress={openChatbot}
              activeOpacity={0.5}
              accessibilityLabel="accessibility:chat"
              style={styles.button}
            >
              <ZOVIcon name="chat" size={20} style={styles.icon} />
            </ZOVTouchable>
          )}
          <ZOVTouchable
            onPress={openNotifications}
            activeOpacity={0.5}
            accessibilityLabel="accessibility:notification"
            style={styles.button}
          >
            <View>
              <ZOVIcon name="notification" size={24} style={styles.icon} />
              <ZOVNotificationBadge {...{ hasUnreadNotifications, unreadNotificationsAmount }} />
            </View>
          </ZOVTouchable>
        </View>
      </View>
    </View>
  );
}

/**
 * box-none lets touches on empty parts of the band, the row and the sides reach the banners below,
 * while the buttons still react. Each wrapper needs it, as one without it would swallow the
 * touches. The gradient takes none at all.
 */
const styles = createStyles({
  band: { position: 'absolute', zIndex: 2, top: 0, right: 0, left: 0, height: 110, pointerEvents: 'box-none' },
  solid: { backgroundColor: brandSelect({ ru: '$accessibilityHeaderRu', ke: '$accessibilityHeaderKe' }) },
  shade: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  row: { flexDirection: 'row', alignItems: 'flex-start', pointerEvents: 'box-none' },
  side: { flex: 1, pointerEvents: 'box-none' },
  // The logo's colours are invisible on a dark picture.
  tag: {
    width: look.tag.width,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: '$defaultBorderRadiusV2Borders',
    borderBottomRightRadius: '$defaultBorderRadiusV2Borders',
    backgroundColor: '$secondaryBackgroundColor',
  },
  icons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 2, marginTop: look.iconsTop, paddingRight: 6 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  icon: { color: '$whiteIconColor' },
});

/*
 * Shows a card that leads to the chat, provided that the feature toggle in the store is on.
 * Mounting dispatches a check of the toggle, and the card appears or disappears when the store
 * changes. Window width and text size choose between style variants, which are laid over the base
 * styles.
 */
import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { ZOVTouchable } from '@/components/buttons/ZOVTouchable';
import { ZOVIcon } from '@/components/text/ZOVIcon';
import { ZOVText } from '@/components/text/ZOVText';
import { ZOVFeaturesEnum } from '@/core/enums/ZOVFeaturesEnum';
import { pushToChatbot } from '@/core/navigation/fidelityStack';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { checkIfFeatureIsAvailable } from '@/core/toggles/featureToggleActions';
import { brandSelect } from '@/environments/brand';
import { useHasLargeText } from '@/platform/screen/useHasLargeText';
import { createStyles } from '@/theme/createStyles';

const { CHATBOT_CONTACT_US } = ZOVFeaturesEnum;

/** Button that opens the chat. Hidden while the feature is switched off. */
export function ChatbotButton() {
  const dispatch = useAppDispatch();
  // Compares with true, so a toggle that has no entry yet counts as off and the card stays hidden
  // until the check has put one there.
  const isChatbotActive = useAppSelector(({ featureToggle }) => featureToggle.features[CHATBOT_CONTACT_US] === true);
  // The hook follows changes of the window, so the card adapts while it is on screen. A width of
  // 370 is still narrow, 371 is not.
  const isNarrow = useWindowDimensions().width <= 370;
  // Large text puts the icon above the words, which then get the full width of the card.
  const hasLargeText = useHasLargeText();

  // Asks on mount, even while the card is hidden. It has to stay above the early return: hooks
  // must run in the same order on every render, and a hidden card would otherwise never ask.
  useEffect(() => void dispatch(checkIfFeatureIsAvailable(CHATBOT_CONTACT_US)), [dispatch]);

  if (!isChatbotActive) return null;
  // One label on the touchable speaks for the whole card, which is why the texts inside are not
  // accessible by themselves.
  return (
    <ZOVTouchable
      onPress={pushToChatbot}
      activeOpacity={0.6}
      accessibilityLabel="chatbot-contact-button:acessibility-text"
      style={[styles.card, hasLargeText && styles.stacked]}
    >
      <ZOVIcon name="chat" size={35} style={[styles.icon, isNarrow && styles.narrowIcon]} />
      <View style={styles.words}>
        <ZOVText
          v4
          semiBold
          accessible={false}
          textKey="chatbot-contact:chat-text"
          style={[styles.title, isNarrow && styles.narrowTitle]}
        />
        <ZOVText
          v4
          accessible={false}
          textKey="chatbot-contact:updated-informations-text"
          style={[styles.line, isNarrow && styles.narrowLine]}
        />
        <View style={[styles.box, isNarrow && styles.narrowBox]}>
          <ZOVText
            v4
            medium
            center
            accessible={false}
            textKey="chatbot-contact:enter-on-chat-text"
            style={[styles.label, isNarrow && styles.narrowLabel]}
          />
        </View>
      </View>
    </ZOVTouchable>
  );
}

/**
 * The narrow variants hold just what differs and must come after their base style in the arrays,
 * as later entries win. On a narrow window the title drops from 17 to 15 but keeps its line height
 * of 24.
 */
const styles = createStyles({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 30,
    padding: 20,
    borderRadius: 15,
    backgroundColor: brandSelect({ ru: '$primaryColor', ke: '$primaryColorV2Colors' }),
  },
  stacked: { flexDirection: 'column', alignItems: 'stretch', gap: 12 },
  icon: { marginLeft: 5, marginRight: 25, color: '$defaultRippleColor' },
  narrowIcon: { marginLeft: 0, marginRight: 20 },
  words: { flex: 1 },
  title: { fontSize: 17, lineHeight: 24, letterSpacing: 2, color: '$defaultRippleColor' },
  narrowTitle: { fontSize: 15, letterSpacing: 1 },
  // Wider letter spacing would wrap this line on most phones.
  line: { fontSize: 14, lineHeight: 20, letterSpacing: 1.2, color: '$defaultRippleColor' },
  narrowLine: { fontSize: 13, letterSpacing: 0 },
  box: {
    alignSelf: 'flex-start',
    minWidth: 170,
    marginTop: 15,
    paddingVertical: 10,
    paddingHorizontal: 8,
    borderRadius: 5,
    backgroundColor: brandSelect({ ru: '$blackWithOpacity50V2Colors', ke: '$defaultRippleColor' }),
  },
  narrowBox: { minWidth: 140 },
  label: {
    fontSize: 17,
    lineHeight: 24,
    color: brandSelect({ ru: '$defaultRippleColor', ke: '$primaryColorV2Colors' }),
  },
  narrowLabel: { fontSize: 15 },
});

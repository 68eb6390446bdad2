/*
 * Shows a link and, after a press, a modal with the programme's rules as HTML. Whether the modal
 * is open is local state, so it starts closed each time the component mounts.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { NavigationAnalytics } from '@/analytics/events/NavigationAnalytics';
import { ZOVLink } from '@/components/buttons/ZOVLink';
import { HtmlText } from '@/components/media/HtmlText';
import { ZOVFloatingModal } from '@/components/popups/ZOVFloatingModal';
import { FIDELITY_STACK } from '@/core/navigation/fidelityStack';
import { createStyles } from '@/theme/createStyles';

import { accentColor } from './accentColor';

/** Link that opens an explanation of the invitation programme. */
export function ZOVHowMGMWorks({ html = '' }: { html?: string }) {
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    // The modal opens without a navigation call in this component, so the screen view is reported
    // here, once for each press.
    NavigationAnalytics.openScreen({ screenName: FIDELITY_STACK.SCREEN.MGM_HOW_IT_WORKS });
    setOpen(true);
  };
  return (
    <>
      <ZOVLink v4 semiBold text="mgm:create-share:how-it-works-link" onPress={open} style={styles.link} />
      <ZOVFloatingModal
        isFloatingModalVisible={isOpen}
        hideFloatingModal={() => setOpen(false)}
        title="mgm:create-share:how-it-works-title"
      >
        <View style={styles.body}>
          <HtmlText v4 html={html} style={styles.text} tagStyles={tagStyles} />
        </View>
      </ZOVFloatingModal>
    </>
  );
}

/**
 * Declared below the component, which is fine because the styles are read only when it renders,
 * after the module has been evaluated.
 */
const styles = createStyles({
  link: {
    paddingVertical: 12,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: accentColor,
  },
  body: { paddingBottom: 24 },
  text: { fontSize: 18, lineHeight: 26, color: '$leadV2Colors' },
});
/**
 * Keeps paragraphs of the HTML apart.
 */
const tagStyles = { p: { marginBottom: 10 } };

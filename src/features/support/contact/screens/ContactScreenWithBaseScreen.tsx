/*
 * Stacks a heading, the chat button and the phone card in one scrolling column. The two components
 * get no props: the button reads its own toggle and may render nothing, which moves the phone card
 * up, and the card places the call itself.
 */
import { ScrollView } from 'react-native';

import { withBaseScreen } from '@/components/screen/withBaseScreen';
import { ZOVText } from '@/components/text/ZOVText';
import { createStyles } from '@/theme/createStyles';

import { ChatbotButton } from '../components/ChatbotButton';
import { PhoneCard } from '../components/PhoneCard';

/** Contact options of the brand's customer service. */
const ContactScreen = () => (
  <ScrollView contentContainerStyle={styles.page}>
    <ZOVText center accessibilityRole="header" textKey="contact:call-center" style={styles.title} />
    <ZOVText v4 center textKey="contact:how-to-help" style={styles.subtitle} />
    <ChatbotButton />
    <PhoneCard />
  </ScrollView>
);

export const ContactScreenWithBaseScreen = withBaseScreen(ContactScreen, {
  reportsOpening: true,
  topBar: { title: { text: 'menu:contact-us' } },
});

/**
 * The page fills narrow parents and stops at 600: in one 800 wide, 100 stay free on either side.
 */
const styles = createStyles({
  page: { width: '100%', maxWidth: 600, alignSelf: 'center', padding: 20 },
  title: { fontFamily: '$tertiaryFont', fontSize: 22, lineHeight: 28, color: '$contactTitle' },
  subtitle: { marginTop: 20, fontSize: 16, lineHeight: 24, color: '$leadV2Colors' },
});

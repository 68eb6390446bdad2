import NunitoSans_400Regular from '@expo-google-fonts/nunito-sans/400Regular/NunitoSans_400Regular.ttf';
import NunitoSans_700Bold from '@expo-google-fonts/nunito-sans/700Bold/NunitoSans_700Bold.ttf';

import { loadFonts } from '@/platform/fonts/loadFonts';

/**
 * Loads the programme's fonts, except Montserrat, which the host loads. On phones, text rendered earlier would keep the
 * system font, so the entry waits for this.
 */
export const loadPartnerFonts = () =>
  loadFonts({ 'NunitoSans-Regular': NunitoSans_400Regular, 'NunitoSans-Bold': NunitoSans_700Bold });

import NunitoSans_400Regular from '@expo-google-fonts/nunito-sans/400Regular/NunitoSans_400Regular.ttf';
import NunitoSans_700Bold from '@expo-google-fonts/nunito-sans/700Bold/NunitoSans_700Bold.ttf';

import { loadFonts } from '@/platform/fonts/loadFonts';

/**
 * The programme's own letters; Montserrat is the host's. On phones a text that is shown before keeps the system's
 * letters, so the entry waits for this.
 */
export const loadPartnerFonts = () =>
  loadFonts({ 'NunitoSans-Regular': NunitoSans_400Regular, 'NunitoSans-Bold': NunitoSans_700Bold });

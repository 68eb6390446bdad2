/*
 * Lists the font files of one brand under the names that its style variables use as font families.
 * Each weight and slant has a name of its own, so a style picks a bold or italic face by its name.
 * Roboto comes in five weights, and Montserrat only in semibold and extra bold, each with an
 * italic.
 */
import Montserrat_600SemiBold from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf';
import Montserrat_600SemiBold_Italic from '@expo-google-fonts/montserrat/600SemiBold_Italic/Montserrat_600SemiBold_Italic.ttf';
import Montserrat_800ExtraBold from '@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf';
import Montserrat_800ExtraBold_Italic from '@expo-google-fonts/montserrat/800ExtraBold_Italic/Montserrat_800ExtraBold_Italic.ttf';
import Roboto_300Light from '@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf';
import Roboto_300Light_Italic from '@expo-google-fonts/roboto/300Light_Italic/Roboto_300Light_Italic.ttf';
import Roboto_400Regular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import Roboto_400Regular_Italic from '@expo-google-fonts/roboto/400Regular_Italic/Roboto_400Regular_Italic.ttf';
import Roboto_500Medium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import Roboto_500Medium_Italic from '@expo-google-fonts/roboto/500Medium_Italic/Roboto_500Medium_Italic.ttf';
import Roboto_700Bold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';
import Roboto_700Bold_Italic from '@expo-google-fonts/roboto/700Bold_Italic/Roboto_700Bold_Italic.ttf';
import Roboto_900Black from '@expo-google-fonts/roboto/900Black/Roboto_900Black.ttf';
import Roboto_900Black_Italic from '@expo-google-fonts/roboto/900Black_Italic/Roboto_900Black_Italic.ttf';

/**
 * The keys have to be exactly the Roboto and Montserrat names among this brand's style variables:
 * the theme's tests fail for a missing font as well as for one that no variable names. "Roboto"
 * and "Roboto-Regular" share a file, because brandTheme uses the bare name as a font too. There is
 * no semibold Roboto, so the brand's semibold text is "Roboto-Medium", and that entry has to stay
 * as long as brandTheme joins those two parts.
 */
export const fonts = {
  Roboto: Roboto_400Regular,
  'Roboto-Light': Roboto_300Light,
  'Roboto-LightItalic': Roboto_300Light_Italic,
  'Roboto-Regular': Roboto_400Regular,
  'Roboto-Italic': Roboto_400Regular_Italic,
  'Roboto-Medium': Roboto_500Medium,
  'Roboto-MediumItalic': Roboto_500Medium_Italic,
  'Roboto-Bold': Roboto_700Bold,
  'Roboto-BoldItalic': Roboto_700Bold_Italic,
  'Roboto-Black': Roboto_900Black,
  'Roboto-BlackItalic': Roboto_900Black_Italic,
  'Montserrat-SemiBold': Montserrat_600SemiBold,
  'Montserrat-SemiBoldItalic': Montserrat_600SemiBold_Italic,
  'Montserrat-ExtraBold': Montserrat_800ExtraBold,
  'Montserrat-ExtraBoldItalic': Montserrat_800ExtraBold_Italic,
};

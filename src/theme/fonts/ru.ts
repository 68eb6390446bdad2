/*
 * Lists the font files of one brand under the names that its style variables use as font families.
 * Here Montserrat is the main family, in seven weights from light to black, each upright and
 * italic. Roboto has just the regular, medium and bold weights and no italics, so a style that
 * needs another face of it also needs a new import and entry here.
 */
import Montserrat_300Light from '@expo-google-fonts/montserrat/300Light/Montserrat_300Light.ttf';
import Montserrat_300Light_Italic from '@expo-google-fonts/montserrat/300Light_Italic/Montserrat_300Light_Italic.ttf';
import Montserrat_400Regular from '@expo-google-fonts/montserrat/400Regular/Montserrat_400Regular.ttf';
import Montserrat_400Regular_Italic from '@expo-google-fonts/montserrat/400Regular_Italic/Montserrat_400Regular_Italic.ttf';
import Montserrat_500Medium from '@expo-google-fonts/montserrat/500Medium/Montserrat_500Medium.ttf';
import Montserrat_500Medium_Italic from '@expo-google-fonts/montserrat/500Medium_Italic/Montserrat_500Medium_Italic.ttf';
import Montserrat_600SemiBold from '@expo-google-fonts/montserrat/600SemiBold/Montserrat_600SemiBold.ttf';
import Montserrat_600SemiBold_Italic from '@expo-google-fonts/montserrat/600SemiBold_Italic/Montserrat_600SemiBold_Italic.ttf';
import Montserrat_700Bold from '@expo-google-fonts/montserrat/700Bold/Montserrat_700Bold.ttf';
import Montserrat_700Bold_Italic from '@expo-google-fonts/montserrat/700Bold_Italic/Montserrat_700Bold_Italic.ttf';
import Montserrat_800ExtraBold from '@expo-google-fonts/montserrat/800ExtraBold/Montserrat_800ExtraBold.ttf';
import Montserrat_800ExtraBold_Italic from '@expo-google-fonts/montserrat/800ExtraBold_Italic/Montserrat_800ExtraBold_Italic.ttf';
import Montserrat_900Black from '@expo-google-fonts/montserrat/900Black/Montserrat_900Black.ttf';
import Montserrat_900Black_Italic from '@expo-google-fonts/montserrat/900Black_Italic/Montserrat_900Black_Italic.ttf';
import Roboto_400Regular from '@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf';
import Roboto_500Medium from '@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf';
import Roboto_700Bold from '@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf';

/**
 * The keys have to be exactly the Roboto and Montserrat names among this brand's style variables,
 * which the theme's tests compare in both directions. An entry therefore comes and goes together
 * with the variable that names it. "Roboto" is the same file as "Roboto-Regular", since brandTheme
 * uses the bare name as a font. Montserrat has no such bare entry: its name has to be followed by
 * a weight, as in "Montserrat-SemiBold", which brandTheme's fontV2 and fontV2SemiBold make up
 * together.
 */
export const fonts = {
  Roboto: Roboto_400Regular,
  'Roboto-Regular': Roboto_400Regular,
  'Roboto-Medium': Roboto_500Medium,
  'Roboto-Bold': Roboto_700Bold,
  'Montserrat-Light': Montserrat_300Light,
  'Montserrat-LightItalic': Montserrat_300Light_Italic,
  'Montserrat-Regular': Montserrat_400Regular,
  'Montserrat-Italic': Montserrat_400Regular_Italic,
  'Montserrat-Medium': Montserrat_500Medium,
  'Montserrat-MediumItalic': Montserrat_500Medium_Italic,
  'Montserrat-SemiBold': Montserrat_600SemiBold,
  'Montserrat-SemiBoldItalic': Montserrat_600SemiBold_Italic,
  'Montserrat-Bold': Montserrat_700Bold,
  'Montserrat-BoldItalic': Montserrat_700Bold_Italic,
  'Montserrat-ExtraBold': Montserrat_800ExtraBold,
  'Montserrat-ExtraBoldItalic': Montserrat_800ExtraBold_Italic,
  'Montserrat-Black': Montserrat_900Black,
  'Montserrat-BlackItalic': Montserrat_900Black_Italic,
};

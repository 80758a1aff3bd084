import { Roboto_100Thin } from '@expo-google-fonts/roboto/100Thin';
import { Roboto_100Thin_Italic } from '@expo-google-fonts/roboto/100Thin_Italic';
import { Roboto_300Light } from '@expo-google-fonts/roboto/300Light';
import { Roboto_300Light_Italic } from '@expo-google-fonts/roboto/300Light_Italic';
import { Roboto_400Regular } from '@expo-google-fonts/roboto/400Regular';
import { Roboto_400Regular_Italic } from '@expo-google-fonts/roboto/400Regular_Italic';
import { Roboto_500Medium } from '@expo-google-fonts/roboto/500Medium';
import { Roboto_500Medium_Italic } from '@expo-google-fonts/roboto/500Medium_Italic';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { Roboto_700Bold_Italic } from '@expo-google-fonts/roboto/700Bold_Italic';
import { Roboto_900Black } from '@expo-google-fonts/roboto/900Black';
import { Roboto_900Black_Italic } from '@expo-google-fonts/roboto/900Black_Italic';

/** Faces that no text of our own asks for: nothing has to wait for them. */
export const otherFonts = {
  Roboto_Black: Roboto_900Black,
  Roboto_BlackItalic: Roboto_900Black_Italic,
  Roboto_Bold: Roboto_700Bold,
  Roboto_BoldItalic: Roboto_700Bold_Italic,
  Roboto_Italic: Roboto_400Regular_Italic,
  Roboto_Light: Roboto_300Light,
  Roboto_LightItalic: Roboto_300Light_Italic,
  Roboto_Medium: Roboto_500Medium,
  Roboto_MediumItalic: Roboto_500Medium_Italic,
  Roboto_Regular: Roboto_400Regular,
  Roboto_Thin: Roboto_100Thin,
  Roboto_ThinItalic: Roboto_100Thin_Italic,
};

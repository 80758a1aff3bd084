import { NotoSansThai_400Regular } from '@expo-google-fonts/noto-sans-thai/400Regular';
import { NotoSansThai_500Medium } from '@expo-google-fonts/noto-sans-thai/500Medium';
import { NotoSansThai_600SemiBold } from '@expo-google-fonts/noto-sans-thai/600SemiBold';
import { NotoSansThai_700Bold } from '@expo-google-fonts/noto-sans-thai/700Bold';

/**
 * The faces of `fontStyles`, Latin and Thai: load them with expo-font before the first text is drawn. A browser thickens
 * a face by itself when it is asked for more weight than the face says it has, hence the weights.
 */
export const textFonts = {
  NotoSans_Regular: { uri: NotoSansThai_400Regular, weight: 400 },
  NotoSans_Medium: { uri: NotoSansThai_500Medium, weight: 500 },
  NotoSans_SemiBold: { uri: NotoSansThai_600SemiBold, weight: 600 },
  NotoSans_Bold: { uri: NotoSansThai_700Bold, weight: 600 },
};

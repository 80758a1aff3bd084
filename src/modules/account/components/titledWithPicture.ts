import { ImageManager } from '@/common/assets/ImageManager';
import { getNormalNavbarWithIcon } from '@/common/components/Base/navbar';
import { t } from '@/core/locale/Translations';

/** The options of a route whose header shows this label, and a picture at its right edge. */
export const titledWithPicture =
  (title: string, picture: keyof typeof ImageManager.v2.icon32) =>
  ({ navigation, route }: { navigation: { pop(): void }; route: unknown }) =>
    getNormalNavbarWithIcon(navigation, route, t(title), ImageManager.v2.icon32[picture]);

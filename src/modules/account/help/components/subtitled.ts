import { getNormalNavbar } from '@/common/components/Base/navbar';
import { t } from '@/core/locale/Translations';

/** The options of a route whose header shows a label above a text that is read when the screen opens. */
export const subtitled =
  (title: string, subtitle: () => string) =>
  ({ navigation, route }: { navigation: { pop(): void }; route: unknown }) =>
    getNormalNavbar(navigation, route, t(title), subtitle());

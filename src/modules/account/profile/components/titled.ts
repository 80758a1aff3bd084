import { getNormalNavbar } from '@/common/components/Base/navbar';
import { t } from '@/core/locale/Translations';

/** The options of a route whose header shows this label. */
export const titled =
  (title: string, subtitle?: string) =>
  ({ navigation, route }: { navigation: { pop(): void }; route: unknown }) =>
    getNormalNavbar(navigation, route, t(title), subtitle && t(subtitle));

import { getNormalNavbar } from '@/common/components/Base/navbar';
import { t } from '@/core/locale/Translations';

/** The options of a screen with the usual header. */
export const titled =
  (label: string) =>
  ({ navigation, route }: { navigation: { pop: () => void }; route: unknown }) =>
    getNormalNavbar(navigation, route, t(label));

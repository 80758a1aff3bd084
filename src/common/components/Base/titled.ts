import { t } from '@/core/locale/Translations';
import { getNormalNavbar, getTransparentNavbar } from './navbar';

const labelled =
  (getNavbar: typeof getNormalNavbar) =>
  (title: string, subtitle?: string) =>
  ({ navigation, route }: { navigation: { pop(): void }; route: unknown }) =>
    getNavbar(navigation, route, title && t(title), subtitle && t(subtitle));

/** The options of a route whose header shows this label; it is looked up whenever the header is drawn. */
export const titled = labelled(getNormalNavbar);

/** The same, with the header lying over the screen. */
export const titledTransparent = labelled(getTransparentNavbar);

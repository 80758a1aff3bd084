import { links } from './links';
import { isPageAddress } from './mayLeave';

/** A tab of its own is the browser's sheet. Call it straight from a press, or the tab is blocked. */
export const openInApp = async (url: string) => isPageAddress(url) && links.open(url);

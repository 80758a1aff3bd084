import { openInApp } from '@/platform/links/browser';

/** Opens documents and pages in the browser view over the app. */
export const LinkingManager = {
  openUrl(address?: string): void {
    if (address) void openInApp(address);
  },
};

/** A page of the web, or of the site that serves the app. */
export const isPageAddress = (address: string): boolean => /^(https?:|\/)/i.test(address);

const OF_OTHER_APPS = /^(tel|sms|mailto|geo|itms-apps|market|app-settings|line|fb-messenger|vovazuzodizov):/i;

/** Whether an address may be opened. Services and pages hand them in, and a "javascript:" one would run as the app. */
export const mayLeave = (address: string): boolean => isPageAddress(address) || OF_OTHER_APPS.test(address);

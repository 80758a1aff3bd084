/** Only a browser window can be wider than a phone. */
export const drawPhoneFrame = (_logo: string): boolean => false;

/** Only a browser window can be wider than a phone. */
export const drawPhoneFrame = (): boolean => false;

/** The banner of a message that arrives while the app is open. */
export const NotificationQueue = () => null;

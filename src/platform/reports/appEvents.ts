/**
 * The social network's count of app starts. It needs a native build with its kit, which this project does not hold:
 * a build that has one puts it in here; without it nothing is sent.
 */
export interface AppEvents {
  askForTracking(): Promise<boolean>;
  /** Starts the kit with the advertiser's tracking and its own events switched on. */
  start(appId: string): Promise<void>;
  log(event: string): void;
}
export const appEvents: { kit?: AppEvents } = {};

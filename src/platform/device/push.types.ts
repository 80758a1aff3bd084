/** A message as the phone hands it over. `data` comes from outside: read it with `Fields`. */
export interface PushContent {
  readonly title: string | null;
  readonly body: string | null;
  readonly data?: Readonly<Record<string, unknown>>;
}
export interface PushNotification {
  readonly request: { readonly identifier: string; readonly content: PushContent };
}
/** A tap on a message. */
export interface PushResponse {
  readonly notification: PushNotification;
}

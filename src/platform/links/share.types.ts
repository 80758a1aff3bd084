/** What goes with a shared text, where the receiving app has a use for it. */
export interface ShareDetails {
  readonly title?: string;
  /** The subject of an e-mail. */
  readonly subject?: string;
  readonly url?: string;
}

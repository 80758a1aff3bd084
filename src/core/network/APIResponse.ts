/** The result of a call: the reply's body, or the error when there was no reply. */
export class APIResponse {
  constructor(
    readonly data: unknown,
    readonly success = false,
  ) {}

  /** No service answers so: a Wi-Fi login page has come in its place, and nothing was done. */
  get isWebPage(): boolean {
    return typeof this.data === 'string' && this.data.trimStart().startsWith('<');
  }
}

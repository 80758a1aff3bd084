/** The result of a call: the reply's body, or the error when there was no reply. */
export class APIResponse {
  constructor(
    readonly data: unknown,
    readonly success = false,
  ) {}
}

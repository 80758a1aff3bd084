/** The result of a call: the reply's body, or the error when there was no reply. */
export class APIResponse {
  constructor(
    readonly data: unknown,
    readonly success = false,
    /** The status that a refusal came with. */
    readonly status?: number,
  ) {}
}

/** Whether a call failed without the service's own word: no connection, a service in trouble, a Wi-Fi login page. */
export const isUnanswered = (failure: unknown): boolean =>
  !(failure instanceof APIResponse) || failure.status === undefined || failure.status >= 500;

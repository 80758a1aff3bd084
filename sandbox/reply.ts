/** The envelope in which the own services answer. */
export const answer = (data: unknown) => ({ status: 200, code: 'SUCCESS', message: 'success', data });

/** Throw it to refuse a call: the caller gets the HTTP status and an envelope with the code and the message. */
export class Refusal extends Error {
  readonly statusCode: number;
  readonly code: string | number;
  constructor(code: string | number, message: string, statusCode = 400) {
    super(message);
    this.code = code;
    this.statusCode = statusCode;
  }
}

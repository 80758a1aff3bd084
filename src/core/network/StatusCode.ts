/**
 * Names the numbers that a reply's status is compared with; `Response` takes SUCCESS alone as
 * success.
 */
export enum StatusCode {
  SUCCESS = 200,
  BAD_REQUEST = 400,
  UNAUTHORIZED = 401,
}

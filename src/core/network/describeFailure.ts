import type { APIRequest } from './APIRequest';
import { Response } from './Response';

/** What a log may say of a failed call. Bodies, headers and queries stay out: they hold passwords, codes and cards. */
export function describeFailure(request: APIRequest, cause: unknown, status?: number) {
  const { code, message } = new Response(cause);
  return {
    method: request.method,
    address: request.url.replace(/[?#].*/, ''),
    status,
    code,
    message: cause instanceof Error ? cause.message : message,
  };
}

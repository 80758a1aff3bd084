/** The name by which others reach a sandbox that listens on `host`. */
export const reachedAt = (host?: string): string =>
  !host || ['127.0.0.1', '0.0.0.0', '::'].includes(host) ? 'localhost' : host;

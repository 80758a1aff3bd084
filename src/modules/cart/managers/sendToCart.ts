import { APIManager } from '@/core/network/APIManager';
import type { APIRequest } from '@/core/network/APIRequest';

/** The reply, if it is a success. */
export async function sendToCart(request: APIRequest) {
  const reply = await APIManager.fetch(request).catch(() => undefined);
  return reply?.success ? reply : undefined;
}

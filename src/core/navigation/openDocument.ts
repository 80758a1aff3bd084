import { LinkingManager } from '@/core/navigation/LinkingManager';

/** Opens a paper of a booking. What is encoded in its address already stays as it is: signed addresses need it. */
export function openDocument(address: string | undefined): void {
  if (address && /^https?:/i.test(address))
    LinkingManager.openUrl(encodeURI(address).replace(/%25(?=[\da-f]{2})/gi, '%'));
}

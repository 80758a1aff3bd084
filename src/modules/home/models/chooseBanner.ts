import { Datetime } from '@/core/locale/Datetime';
import type { Member } from './ContentMember';

const time = (text?: string) => (text && Datetime.createDatetime(text)?.getTime()) || Number.NaN;

/** A visitor gets the first banner, a member the first one for accounts as old as theirs. */
export function chooseBanner(
  banners: readonly Member[],
  isAuthen: boolean,
  profile?: { readonly createdAt?: string },
): Member | undefined {
  if (!isAuthen) return banners[0];
  if (!profile) return undefined;
  const created = time(profile.createdAt);
  return banners.find(
    ({ registerAfter, registerBefore }) =>
      (!registerAfter || created > time(registerAfter)) && (!registerBefore || created < time(registerBefore)),
  );
}

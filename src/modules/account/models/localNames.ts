import { TextUtil } from '@/core/locale/TextUtil';

interface EnglishNames {
  readonly firstnameEn: string;
  readonly midnameEn: string;
  readonly lastnameEn: string;
}
export interface LocalNames {
  readonly firstname: string;
  readonly midname: string;
  readonly lastname: string;
}

/**
 * The names in the person's own script to send with a save. No form asks for them, and none could bring them back: each
 * stays as it is stored while its English one does, and follows a new one.
 */
export function localNames(saved: EnglishNames, stored?: EnglishNames & LocalNames): LocalNames {
  const name = (local: keyof LocalNames) => {
    const english = TextUtil.removeSpace(saved[`${local}En`]);
    return (stored?.[`${local}En`] === english && stored[local]) || english;
  };
  return { firstname: name('firstname'), midname: name('midname'), lastname: name('lastname') };
}

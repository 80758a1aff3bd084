import { runInAction } from 'mobx';
import { TextUtil } from '@/core/locale/TextUtil';

/** Names are saved without blanks around them. Changes the record itself: a form shows what was sent. */
export function trimNames(person: { firstnameEn: string; lastnameEn: string }): void {
  runInAction(() => {
    person.firstnameEn = TextUtil.removeSpace(person.firstnameEn);
    person.lastnameEn = TextUtil.removeSpace(person.lastnameEn);
  });
}

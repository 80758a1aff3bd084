import { DateManager } from '@/core/locale/DateManager';
import { Datetime } from '@/core/locale/Datetime';
import type { DateValue } from '@/core/locale/readDate';
import { copyRecord } from '@/modules/account/models/copyRecord';
import { Family } from '@/modules/account/models/Family';
import { TitleName } from '@/modules/account/models/TitleName';
import { PassengerTitle } from '../models/PassengerTitle';

/** Somebody of the profile, as a booking form is offered them: the title may have been taken away. */
export type FamilyTraveller = Omit<Family, 'title'> & { readonly title: TitleName | null };

const adultTitles = ['mr', 'ms', 'mrs'];
const youngTitles = ['mstr', 'miss'];

/** No date, or one that cannot be read, stands for now. */
const read = (date: DateValue): Date => Datetime.newDate(date) ?? new Date();
const { addYears, startOfDay, sub } = DateManager;

const hasTitle = ({ title }: Family): boolean => (title?._id ?? -1) >= 0;
const titleCode = ({ title }: Family): string => FamilyMemberManager.convertTitleMemberToFlight(title).title;
/** They may be anybody. */
const isUnknown = (member: Family): boolean => !hasTitle(member) && !member.birthdate;

/** On calendar days, as `birthDateRange` has them. */
type Rule = (birth: Date, travel: Date) => boolean;
const isAdult: Rule = (birth, travel) => birth <= addYears(travel, -12);
const isInfant: Rule = (birth, travel) => birth > addYears(travel, -2);
const isChild: Rule = (birth, travel) => !isAdult(birth, travel) && !isInfant(birth, travel);

/** Which of a member's family can travel as what, and how their records translate to the flight service's. */
export const FamilyMemberManager = {
  /** "Mr." as "mr": compare it with the service's titles in any letter case. */
  convertTitleMemberToFlight(title?: TitleName | null): PassengerTitle {
    const code = (title?.name_en ?? '').replace(/^\.+|\.+$/g, '').toLowerCase();
    return new PassengerTitle({ id: title?._id || -1, title: code === 'master' ? 'mstr' : code });
  },
  /** Where a member's title stands among those that a form offers; -1 when it is not there. */
  titleIndex(titles: readonly PassengerTitle[], title?: TitleName | null): number {
    const code = FamilyMemberManager.convertTitleMemberToFlight(title).title;
    return titles.findIndex((entry) => entry.title.toLowerCase() === code);
  },
  convertTitleFlightToMember(title?: PassengerTitle): TitleName {
    return new TitleName({ _id: title?.id, name: title?.title });
  },

  /** Many countries want half a year more than the trip. */
  isUsablePassport: (expiry: DateValue, travel: DateValue): boolean => sub(read(expiry), { months: 6 }) > read(travel),

  getAdults: (travel: string, members: readonly Family[]) => choose(travel, members, isAdult),
  getChildren: (travel: string, members: readonly Family[]) => choose(travel, members, isChild).map(withYoungTitle),
  getInfants: (travel: string, members: readonly Family[]) => choose(travel, members, isInfant).map(withYoungTitle),
  /** The people who may answer for the booking. */
  getContactInfoMember: (travel: string, members: readonly Family[]) =>
    choose(travel, members, isAdult, (member) => hasTitle(member) && adultTitles.includes(titleCode(member))),
};

/** The members' own records stay as they are. */
function choose(
  travel: string,
  members: readonly Family[],
  rule: Rule,
  isChosen: (member: Family) => boolean = () => false,
): readonly FamilyTraveller[] {
  const day = read(travel.slice(0, 10)); // the airport's, wherever the phone is
  return members
    .filter((member) => isUnknown(member) || isChosen(member) || rule(startOfDay(read(member.birthdate)), day))
    .map((member) => {
      const { expire_date } = member.passport;
      if (!expire_date || FamilyMemberManager.isUsablePassport(expire_date, travel)) return member;
      const passport = Object.assign(copyRecord(member.passport), { expire_date: null });
      return Object.assign(new Family(), member, { passport });
    });
}

function withYoungTitle(member: FamilyTraveller): FamilyTraveller {
  const isYoung = youngTitles.includes(FamilyMemberManager.convertTitleMemberToFlight(member.title).title);
  return isYoung || !member.title ? member : Object.assign(new Family(), member, { title: null });
}

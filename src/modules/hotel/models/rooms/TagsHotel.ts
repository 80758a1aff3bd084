import { HotelDefaultValueManager } from '../../managers/HotelDefaultValueManager';
import { CHARGED_CANCELLATION, FREE_CANCELLATION } from './ModelcancellationPolicies';

export type TagOptions = {
  /** Shown as it is when `isTranslateInCMS` is off. */
  readonly text?: string;
  readonly isTranslateInCMS?: boolean;
  readonly keyIcon?: string;
};

type Look = readonly [type: string, order: number];

const BEDS = 'ROOM.BEDTYPES';
const icon16 = (name: string) => `default.v2.icon16.${name}`;
const ANY_BED = icon16('bed_double_16px');
const CANCELLATIONS = [FREE_CANCELLATION, CHARGED_CANCELLATION];

const ICONS = new Map([
  [`${BEDS}.KING_BED`, icon16('bed_king_16px')],
  [`${BEDS}.QUEEN_BED`, icon16('bed_queen_16px')],
  [`${BEDS}.SEMI_DOUBLE-BED`, icon16('bed_single_16px')],
  [`${BEDS}.STANDARD_BED`, icon16('bed_single_16px')],
  [FREE_CANCELLATION, icon16('Check_Fill_16px')],
  [CHARGED_CANCELLATION, icon16('Check_Fill_16px')],
  ['ROOM.POLICY_ROOM_SIZE.ROOM_SIZE', icon16('Room_16px')],
]);

const POSITIVE: Look = ['positive', 1];
const INFORMATION: Look = ['information', 1];
const ALERT: Look = ['alert', 5];
const PLAIN: Look = ['default', 2];

/** The looks by the type that a service gives. */
const LOOKS = new Map<string, Look>([
  ['complete', POSITIVE],
  ['complete-1', ['complete', 1]],
  ['error-1', ['error', 5]],
  ['error', ALERT],
  ['primary', INFORMATION],
  ['RoomDetail', INFORMATION],
  ['BedType', INFORMATION],
  ['Policy', INFORMATION],
  ['fillComplete', ['fillComplete', 3]],
  ['n', ['alert', 4]],
]);

/** A configured exact rule replaces a built-in one; among beginnings and endings the first one wins. */
function ruleFor(key: string) {
  const { eqOnly, startsWithOnly, endsWithOnly } = HotelDefaultValueManager.tagsConfigInit;
  return (
    eqOnly.findLast((rule) => key === rule.key) ??
    startsWithOnly.find((rule) => key.startsWith(rule.key)) ??
    endsWithOnly.find((rule) => key.endsWith(rule.key))
  );
}

/** A short fact about a room or a rate. Its key is also the key of its label. */
export class TagsHotel {
  readonly text: string;
  readonly isTranslateInCMS: boolean;
  readonly keyIcon?: string;
  /** The mode of its chip. */
  type: string;
  /** Lower first. */
  order: number;

  constructor(
    readonly key: string,
    givenType: string,
    readonly value: Readonly<Record<string, string>> = {},
    { text = '', isTranslateInCMS = true, keyIcon }: TagOptions = {},
  ) {
    const isBed = key.startsWith(BEDS);
    const known = LOOKS.get(givenType);
    const [type, order] = known ?? (isBed ? INFORMATION : PLAIN);
    const icon = isBed ? ((known && ICONS.get(key)) ?? ANY_BED) : (ICONS.get(key) ?? keyIcon);
    const rule = ruleFor(key);
    this.text = text;
    this.isTranslateInCMS = isTranslateInCMS;
    this.keyIcon = rule?.icon ?? icon;
    this.type = rule?.type ?? type;
    this.order = CANCELLATIONS.includes(key) ? 6 : (rule?.order ?? order);
  }

  setType(type: string): void {
    [this.type, this.order] = [POSITIVE, ALERT, INFORMATION].find(([name]) => name === type) ?? PLAIN;
  }
}

import { readFileSync } from 'node:fs';
import { chance } from '../chance.ts';
import type { WordPair } from '../language/say.ts';
import { Refusal } from '../reply.ts';
import { type Kind, kinds, type Offer } from './catalogue/kinds.ts';
import { type Town, towns } from './catalogue/towns.ts';

export type Trait =
  /** Cancelling costs a fee, or gives nothing back; without either it is free. */
  | 'conditional'
  | 'final'
  /** The weekend costs no more. */
  | 'flat'
  /** Thai nationals pay less than visitors from abroad. */
  | 'byMarket'
  /** Seniors and infants have rows of their own; or children have none. */
  | 'allAges'
  | 'adultsOnly'
  /** The second package is sold to couples only. */
  | 'forTwo'
  /** The organiser has questions, and confirms by hand. */
  | 'asks'
  /** Three places a show time. */
  | 'few'
  | 'noPictures'
  | 'noRoute'
  | 'soldOut';

export interface Question {
  readonly code: string;
  readonly text: WordPair;
  readonly required: boolean;
}

export interface Package extends Offer {
  readonly id: string;
  readonly activity: Activity;
  readonly questions: readonly Question[];
}

export interface Activity {
  readonly id: string;
  readonly name: WordPair;
  readonly address: WordPair;
  readonly town: Town;
  readonly latitude: number;
  readonly longitude: number;
  readonly kind: Kind;
  readonly categories: readonly string[];
  /** WordPair for its pictures. */
  readonly scene: string;
  /** The price for an adult in its first package, on a weekday. */
  readonly listPrice: number;
  readonly cancellation: 'FREE.CANCELLATION' | 'CANCEL.CONDITION' | 'NON.REFUNDABLE';
  readonly isInstantConfirmation: boolean;
  /** The cheapest first. */
  readonly packages: readonly Package[];
  has(trait: Trait): boolean;
}

const questions: readonly Question[] = [
  { code: 'EMAIL', text: ['E-mail address', 'อีเมล'], required: true },
  { code: 'PHONE NUMBER', text: ['Phone number', 'เบอร์โทรศัพท์'], required: true },
  { code: 'HOTEL NAME', text: ['Name of your hotel', 'ชื่อโรงแรมที่พัก (ภาษาอังกฤษ)'], required: true },
  { code: 'DIET', text: ['Food that you avoid', 'อาหารที่ไม่รับประทาน (ภาษาอังกฤษ)'], required: false },
];

function named<Entry>(table: Record<string, Entry>, name: string): Entry {
  const entry = table[name];
  if (!entry) throw new Error(`The list of activities names "${name}", which is unknown`);
  return entry;
}

function readActivity(line: string): Activity {
  const [id = '', townName = '', kindName = '', price, groups = '', scene = '', traits = '', ...words] =
    line.split(' | ');
  const [en = '', th = '', addressEn = '', addressTh = ''] = words;
  const [town, kind] = [named(towns, townName), named<Kind>(kinds, kindName)];
  const has = (trait: Trait) => traits.split(' ').includes(trait);
  const near = (degrees: number) => Number((degrees + (chance(`${id}${degrees}`) - 0.5) * 0.06).toFixed(5));
  const packages: Package[] = [];
  const activity: Activity = {
    id,
    town,
    kind,
    scene,
    packages,
    has,
    name: [en, th],
    address: [addressEn, addressTh],
    latitude: near(town.latitude),
    longitude: near(town.longitude),
    categories: groups.split(' '),
    listPrice: Number(price),
    cancellation: has('final') ? 'NON.REFUNDABLE' : has('conditional') ? 'CANCEL.CONDITION' : 'FREE.CANCELLATION',
    isInstantConfirmation: !has('asks'),
  };
  for (const offer of has('soldOut') ? [] : kind.offers)
    packages.push({ ...offer, id: `${id}-${offer.code}`, activity, questions: has('asks') ? questions : [] });
  return activity;
}

/** The most popular first. */
export const activities: readonly Activity[] = readFileSync(`${import.meta.dirname}/catalogue/activities.txt`, 'utf8')
  .split('\n')
  .filter((line) => line && !line.startsWith('#'))
  .map(readActivity);

/** An unknown id is refused. */
export function findActivity(activityId: unknown): Activity {
  const activity = activities.find(({ id }) => id === activityId);
  if (!activity) throw new Refusal('ACTIVITY_NOT_FOUND', 'No such activity', 404);
  return activity;
}

/** A package's id is its own in the whole catalogue. An unknown one is refused. */
export function findPackage(packageId: unknown): Package {
  const found = activities.flatMap(({ packages }) => packages).find(({ id }) => id === packageId);
  if (!found) throw new Refusal('PACKAGE_NOT_FOUND', 'No such package', 404);
  return found;
}

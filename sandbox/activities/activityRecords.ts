/*
 * Turns the catalogue's activities and packages into the records that the service answers with,
 * from a short card to a full detail with packages, days, times and prices. A detail builds its
 * packages, and each package builds its days through the same function that answers a request for
 * days alone, so a day looks alike in both. Cards and details also share their summary and
 * pictures. Texts are word pairs, from which say picks by the language that is passed down through
 * the calls.
 */
import { dayAfter } from '../geography/clocks.ts';
import { say, type WordPair } from '../language/say.ts';
import { pictureUrl } from '../pictures/pictureUrl.ts';
import type { World } from '../world.ts';
import { categoryKey } from './catalogue/categories.ts';
import { terms } from './catalogue/kinds.ts';
import { type Activity, activities, type Package } from './catalogue.ts';
import { activityFrom, amountsOf, packageFrom, priceRows, requiredTargets, targetMarkets } from './prices.ts';
import { allotment, cancellationPolicy, openDays, salePeriods, showTimeOf, today } from './showTimes.ts';

const HOUR = 3600;
const WEEK = ['MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY', 'SUNDAY'];
const SIZES = { SMALL: 300, MEDIUM: 600, LARGE: 900 };

/** Its own scene first, then the same at another hour, then its town. */
export function pictureOf(
  world: World,
  { id, scene, town }: Activity,
  view: number,
  width: number,
  height: number,
): string {
  const [subject = ''] = scene.split('-');
  // Only the first two views can be of food or a room. The third shows the town, so it is drawn as
  // a place whatever the activity's subject is.
  const kind = view < 2 && (subject === 'food' || subject === 'room') ? subject : 'place';
  // For the scene 'islands-noon', view 0 gives 'islands-noon', view 1 gives 'islands' and view 2
  // the town's scene. In view 1 a room keeps its whole scene and food becomes 'mango'. There are
  // three entries, so a view above 2 would put the word 'undefined' into the picture's name.
  const words = [scene, { room: scene, food: 'mango', place: subject }[kind], town.scene][view];
  // The id only makes the picture its own: its words must not choose the scene.
  return pictureUrl(world, kind, `${words}-${id.replaceAll('-', '')}${view}`, { width, height });
}

/**
 * Each view comes in three sizes, two thirds as high as they are wide: 300 by 200, 600 by 400 and
 * 900 by 600. With 'noPictures' the list is empty, but it is still a list.
 */
export const imageRecords = (world: World, activity: Activity) =>
  (activity.has('noPictures') ? [] : [0, 1, 2]).map((view) => ({
    imageType: 'image/jpeg',
    urls: Object.entries(SIZES).map(([imageSize, width]) => ({
      imageSize,
      resource: pictureOf(world, activity, view, width, (width * 2) / 3),
    })),
  }));

/** The duration in seconds; 0 for a ticket that is good all day. */
export const durationOf = (pack: Package | undefined): number => (pack?.hours ?? 0) * HOUR;

export const questionRecords = ({ questions }: Package, lang: unknown) =>
  questions.map(({ code, text, required }) => ({ code, text: say(text, lang), required }));

const summary = (activity: Activity, lang: unknown) => ({
  activityId: activity.id,
  activityName: say(activity.name, lang),
  activityType: activity.kind.type,
  country: say(activity.town.country, lang),
  destination: say(activity.town.name, lang),
  currency: 'THB',
  categories: activity.categories.map(categoryKey),
  cancellationPolicy: { type: activity.cancellation },
});

/**
 * The duration is that of the first package alone. Best sellers are the first five of the
 * catalogue, so reordering it changes them. Pass the catalogue's own object: indexOf compares by
 * identity and gives -1 for a copy, which is below 5 too.
 */
export const cardRecord = (world: World, activity: Activity, lang: unknown) => ({
  ...summary(activity, lang),
  latitude: activity.latitude,
  longitude: activity.longitude,
  duration: durationOf(activity.packages[0]),
  image: imageRecords(world, activity),
  isOpenDated: false,
  isInstantConfirmation: activity.isInstantConfirmation,
  isBestSeller: activities.indexOf(activity) < 5,
  when: today(),
  amountFrom: activityFrom(activity),
});

/**
 * Does not check that the package runs on this day: both callers pass days that come from
 * openDays. The rate key given with each time is what an order later names to say which show it
 * wants.
 */
export const operationDateRecord = (world: World, pack: Package, day: string, lang: unknown) => ({
  date: day,
  amountFrom: packageFrom(pack, day),
  targetMarkets: targetMarkets(pack),
  operationDetails: pack.times.map((time) => {
    const show = showTimeOf(pack, day, time);
    return {
      showTime: time,
      allotment: allotment(world, show),
      requiredTargets: requiredTargets(pack, lang),
      resourceData: { rateKey: show.rateKey, cancellationPolicies: [cancellationPolicy(show)] },
      // No tag is shown beside a visitor: the amount for a member's is left out.
      paxAmounts: priceRows(pack, day, lang).map(({ sellingSavePrice: _tag, ...row }) => row),
    };
  }),
});

export type Period = { readonly from?: string; readonly to?: string };

/**
 * The validity decides three fields. 'duration' fills ticketValidity; 'season' sets the redeem
 * dates, from the day after today to the end of the last sale period; anything else leaves the
 * text empty and the dates null. The amounts here are asked for without a day, while those under
 * operationDates belong to their own day.
 */
function packageRecord(world: World, pack: Package, lang: unknown, { from, to }: Period) {
  // One end alone counts as no period. The cut to five days applies only then; a full period
  // brings all its open days, each with its times and prices.
  const days = from && to ? openDays(pack, from, to) : openDays(pack).slice(0, 5);
  return {
    packageId: pack.id,
    packageName: say(pack.name, lang),
    packageDetails: [
      { key: 'package', title: say(['In this package', 'ในแพ็กเกจนี้'], lang), content: [say(pack.includes, lang)] },
      { key: 'redeem', title: say(['On the day', 'วิธีใช้'], lang), content: [say(pack.activity.kind.meeting, lang)] },
    ],
    ticketValidity: pack.validity === 'duration' ? 'Duration' : '',
    redeemStart: pack.validity === 'season' ? dayAfter(today()) : null,
    redeemEnd: pack.validity === 'season' ? salePeriods().at(-1)?.to : null,
    duration: durationOf(pack),
    amountsFrom: priceRows(pack).map((row) => ({ priceName: row.paxType, ...amountsOf(row) })),
    extraDatas: questionRecords(pack, lang),
    operationDates: days.map((day) => operationDateRecord(world, pack, day, lang)),
  };
}

/**
 * The hours come from the first offer of the activity's kind, not from its packages. If that offer
 * starts at '09:30:00', the route begins at '09:30' with no end, and no opening hours are listed.
 * Without a start, both the route and the opening hours run from 10:00 to 21:00, on all seven
 * days.
 */
function placeRecords(activity: Activity, lang: unknown) {
  const { kind, town, address, latitude, longitude } = activity;
  const [first] = kind.offers;
  const start = first?.times[0]?.slice(0, 5);
  const pointOfInterest = {
    type: 'LANDMARK',
    address: say(address, lang),
    city: say(town.name, lang),
    geolocation: { latitude, longitude },
  };
  const route = { timeFrom: start || '10:00', timeTo: start ? '' : '21:00', duration: (first?.hours ?? 0) * HOUR };
  return {
    ...(!activity.has('noRoute') && {
      routes: [{ ...route, points: [{ order: 1, type: 'LANDMARK', pointOfInterest }] }],
    }),
    scheduling: { opened: start ? [] : [{ weekDays: WEEK, openingTime: '10:00', closeTime: '21:00' }] },
    location: {
      startingPoints: [
        {
          meetingPoint: { country: { name: say(town.country, lang) } },
          pickupInstructions: [{ description: say(kind.meeting, lang) }],
        },
      ],
      endPoints: [{ description: say(['Ends where it began', 'สิ้นสุดที่จุดเริ่มต้น'], lang) }],
    },
  };
}

/** Without a period, each package has its first few days. */
export function detailRecord(world: World, activity: Activity, lang: unknown, period: Period = {}) {
  const { highlights, included, excluded } = activity.kind;
  const section = (key: string, lines: readonly WordPair[]) => ({
    key,
    content: lines.map((line) => `• ${say(line, lang)}<br />`),
  });
  // The period narrows only the days inside the packages; operationFetchDates lists the sale
  // periods whatever was asked for.
  return {
    ...summary(activity, lang),
    ...placeRecords(activity, lang),
    termsAndConditions: terms.map((line) => say(line, lang)),
    images: imageRecords(world, activity),
    activityDetails: [section('highligths', highlights), section('included', included), section('excluded', excluded)],
    operationFetchDates: salePeriods(),
    packages: activity.packages.map((pack) => packageRecord(world, pack, lang, period)),
  };
}

/*
 * Holds the choices behind a booking and derives from them the BookedItem that can be confirmed.
 * Little is stored: a package id, a date, a show time text, the markets and the counted rows.
 * Getters look up the rest in detailStore, so refreshed calendar data is followed without copying.
 * Control runs from coarse to fine, since choosing a day or another show time clears the markets
 * and rows beneath it. The order is therefore init or initFromCart, then the show time, then
 * markets where the show requires them, then people.
 */
import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { DateManager } from '@/core/locale/DateManager';
import { readDate } from '@/core/locale/readDate';
import { Questions } from '@/core/state/Questions';
import { ActivitiesQuery } from '../../api/ActivitiesQuery';
import { ActivityDetail } from '../../models/ActivityDetail';
import { find_package } from '../../models/ActivityPackage';
import { type BookedItem, rowKey, thumbnailOf, totalsOf, visitorGroups } from '../../models/booking/BookedItem';
import * as rules from '../../models/booking/countingRules';
import { initPax, isSameMarket, marketItems, type VisitorItems } from '../../models/booking/visitorItems';
import type { PaxAmount, Target } from '../../models/PaxAmount';
import type { ActivitiesDetailStore } from '../detail/ActivitiesDetailStore';

/** The day, the show time and the visitors that a traveller chooses for a package of the activity in `detailStore`. */
export class ActivitiesSelectBookingStore {
  isLoading = false;
  isError = false;
  /** The error was no word of the service's: the activity may still be there. */
  isUnanswered = false;
  selectedPackage?: string = undefined;
  date: { readonly start?: Date } = {};
  /** The chosen show time as its text: the calendar may read the day anew. */
  selectedShowTime?: string = undefined;
  /** The markets whose prices are shown, in the order of their adding. */
  selectedNationalityList: readonly Target[] = [];
  items: VisitorItems = {};

  private readonly questions = new Questions();

  constructor(readonly detailStore: ActivitiesDetailStore) {
    // The date, the markets and the rows are observed by reference. A change must assign a new
    // object, because a mutation in place would reach no observer.
    makeAutoObservable<this, 'questions'>(this, {
      detailStore: false,
      questions: false,
      date: observableRef,
      selectedNationalityList: observableRef,
      items: observableRef,
    });
  }

  get selectedPackageData() {
    return find_package(this.detailStore.detailData?.packages, this.selectedPackage);
  }
  get selectedOperationData() {
    return this.selectedPackageData?.findOperationDate(this.date.start);
  }
  get showTimes() {
    return this.selectedOperationData?.operationDetails ?? [];
  }
  /** The place among the day's show times; -1 for none. */
  get selectedDepartureTimeIndex(): number {
    // When the chosen text has vanished from the day this is -1, which makes
    // selectedOperationDetail undefined and choice with it.
    return this.showTimes.findIndex(({ showTime }) => showTime === this.selectedShowTime);
  }
  get selectedOperationDetail() {
    return this.showTimes[this.selectedDepartureTimeIndex];
  }

  /** The day's times without their languages; the empty text is the whole day. */
  get times(): readonly string[] {
    // The show times 09:00 EN, 09:00 TH and 13:00 EN give 09:00 and 13:00.
    return [...new Set(this.showTimes.map(({ showTime }) => timeOf(showTime)))];
  }
  get time(): string | undefined {
    return this.selectedOperationDetail && timeOf(this.selectedOperationDetail.showTime);
  }
  /** The languages of the chosen time. */
  get languages(): readonly string[] {
    // While 09:00 EN is chosen, 09:00 EN and 09:00 TH give EN and TH. A show time without a
    // language part adds nothing, because blanks are filtered out.
    const atTime = this.showTimes.filter(({ showTime }) => timeOf(showTime) === this.time);
    return [...new Set(atTime.map(({ showTime }) => languageOf(showTime)))].filter(Boolean);
  }
  get language(): string {
    return languageOf(this.selectedOperationDetail?.showTime ?? '');
  }

  get totalPersonQuantity(): number {
    return Object.values(this.items).reduce((sum, { quantity }) => sum + quantity, 0);
  }
  get canGotoConfirm(): boolean {
    return !!this.choice;
  }
  get allMINMAX(): rules.Allotment {
    // A limit of 0 sets no bound of its own. With 9 places remaining, a limit of 4 gives max 4 and
    // a limit of 0 gives 9; with 2 remaining, a limit of 4 gives 2. Without a chosen show time max
    // is 0.
    const { remain = 0, limit = 0 } = this.selectedOperationDetail?.allotment ?? {};
    return { qty: this.totalPersonQuantity, max: limit > 0 ? Math.min(limit, remain) : remain };
  }

  /** What is chosen, once somebody is counted. */
  get choice(): BookedItem | undefined {
    const { selectedPackageData: pack, selectedOperationData: day, selectedOperationDetail: show } = this;
    const detail = this.detailStore.detailData;
    // A row with quantity 2 becomes two visitors, so that a position in the list stands for a
    // single person. Both refer to the same row object.
    const visitors = Object.values(this.items).flatMap(({ raw, quantity, nationable }) =>
      Array.from({ length: quantity }, () => ({ row: raw, nationable })),
    );
    if (!detail || !pack || !day || !show || visitors.length === 0) return undefined;
    return {
      key: pack.packageId,
      activityId: detail.activityId,
      packageId: pack.packageId,
      activityName: detail.activityName,
      packageName: pack.packageName,
      thumbnail: thumbnailOf(detail.images),
      serviceDate: day.date,
      showTime: show.showTime,
      rateKey: show.resourceData.rateKey,
      cancellationType: show.resourceData.cancellationPolicies[0]?.lastingType ?? '',
      duration: pack.duration,
      questions: pack.extraDatas,
      visitors,
      totals: totalsOf(visitors),
    };
  }

  /** Begins with the package's first day. */
  init(packageId: string): void {
    // The answer of a cart load still under way must not overwrite this choice. That load then
    // returns early, so its isLoading is reset here.
    this.questions.drop();
    this.isLoading = this.isError = false;
    this.selectedPackage = packageId;
    this.selectNewOperationTime({ start: readDate(this.selectedPackageData?.operationDates[0]?.date) });
  }

  /** Loads the activity of an item of the cart, and chooses as much of the item as is still on sale. */
  async initFromCart(item: BookedItem, language: string): Promise<void> {
    const counts = this.questions.ask();
    this.isError = false;
    this.isLoading = true;
    // The day asked for is the later of the service date and now, so a past item is looked up for
    // today. restore still searches for the item's own date, so today is not chosen in its stead.
    const [booked, now] = [readDate(item.serviceDate), new Date()];
    const day = DateManager.format(booked && booked > now ? booked : now, 'yyyy-MM-dd');
    const query = { activityId: item.activityId, language, from: day, to: day };
    const { data, isUnanswered = false } = await ActivitiesQuery().getDetail(query);
    // A load that no longer counts stops here, before it touches the flags or the detail store.
    if (!counts()) return;
    const detail = ActivityDetail.from(data);
    // Code after an await runs outside the action, so these writes need one of their own. It also
    // lets observers see the finished restore instead of its steps.
    runInAction(() => {
      this.isLoading = false;
      this.isError = !detail;
      this.isUnanswered = isUnanswered;
      if (!detail) return;
      // The detail must be in place first, because restore finds the package, the day and the show
      // time through it.
      this.detailStore.initData(item.activityId, detail);
      this.restore(item);
    });
  }

  selectNewOperationTime({ start }: { start?: Date }): void {
    this.date = { start: DateManager.isValid(start) ? start : undefined };
    // Two days can both have 09:00 EN, so a kept text would choose a show time on the new day
    // unasked.
    this.selectedShowTime = undefined;
    this.clearAll();
  }

  selectDepartTime(index: number): void {
    // Choosing the same show time again keeps the counted visitors. A different index, even one
    // out of range, clears them.
    if (index === this.selectedDepartureTimeIndex) return;
    this.selectedShowTime = this.showTimes[index]?.showTime;
    this.clearAll();
    const show = this.selectedOperationDetail;
    // Without required markets the rows can be offered at once. Otherwise they arrive through
    // addNationalityToList.
    if (show?.requiredTargets.length === 0) this.items = initPax(show.paxAmounts);
  }
  /** A time that is offered in several languages begins with the first. */
  selectTime(time: string): void {
    // Compared without the language, so choosing 09:00 while 09:00 TH is selected does not jump
    // back to 09:00 EN.
    if (time !== this.time)
      this.selectDepartTime(this.showTimes.findIndex(({ showTime }) => timeOf(showTime) === time));
  }
  selectLanguage(language: string): void {
    this.selectShowTime(`${this.time} ${language}`);
  }

  addNationalityToList(market: Target): void {
    // New rows replace those with the same key, so a market that is already listed is turned away
    // to keep its counts.
    if (this.isListed(market)) return;
    this.selectedNationalityList = [...this.selectedNationalityList, market];
    this.addPaxWithTargetMarket(market);
  }
  removeNationalityOnList(market: Target): void {
    this.selectedNationalityList = this.selectedNationalityList.filter(({ code }) => !isSameMarket(code, market.code));
    this.removePaxWithTargetMarket(market);
  }
  /** The new market takes the old one's place. */
  replaceNationalityOnList(old: Target, market: Target): void {
    // A swap for a market that is already listed, itself included, does nothing, so no market
    // appears twice. Replacing TH in TH, SOUTH by FOREIGN lists FOREIGN, SOUTH, while the new rows
    // join at the end of items.
    if (!this.isListed(old) || this.isListed(market)) return;
    this.selectedNationalityList = this.selectedNationalityList.map((each) =>
      isSameMarket(each.code, old.code) ? market : each,
    );
    this.removePaxWithTargetMarket(old);
    this.addPaxWithTargetMarket(market);
  }
  isListed(market: Target): boolean {
    return this.selectedNationalityList.some(({ code }) => isSameMarket(code, market.code));
  }
  /** All rows, or those of one market. */
  itemsOf(market?: Target) {
    return Object.entries(this.items).filter(([, { raw }]) => !market || belongsTo(raw, market));
  }

  canBeAddPerson(key: string): boolean {
    return rules.canBeAdd(this.items, key, this.allMINMAX);
  }
  canBeSubtractPerson(key: string): boolean {
    return rules.canBeSubtract(this.items, key);
  }
  addPerson(key: string): void {
    // At the limit the count comes back unchanged, so callers need not ask canBeAddPerson first.
    this.items = rules.add(this.items, key, this.allMINMAX);
  }
  subtractPerson(key: string): void {
    this.items = rules.subtract(this.items, key);
  }

  /** Nobody is counted, and no market chosen. */
  clearAll(): void {
    this.items = {};
    this.selectedNationalityList = [];
  }

  private selectShowTime(text: string): void {
    // The texts keep the places of the show times, so the index can be passed on. An unknown text
    // gives -1, which leaves no show time chosen.
    this.selectDepartTime(this.showTimes.map(({ showTime }) => showTime).lastIndexOf(text));
  }
  private addPaxWithTargetMarket({ code }: Target): void {
    const { selectedOperationData: day, selectedOperationDetail: show } = this;
    if (day && show) this.items = { ...this.items, ...marketItems(show.paxAmounts, day.targetMarkets, code) };
  }
  private removePaxWithTargetMarket(market: Target): void {
    const others = this.itemsOf().filter(([, { raw }]) => !belongsTo(raw, market));
    // The adults may have left with their market, so children who remain alone go back to 0.
    this.items = rules.withoutLoneChildren(Object.fromEntries(others));
  }

  private restore(item: BookedItem): void {
    // Day and show time each clear the markets and rows, so both must be set before the counting
    // starts.
    this.selectedPackage = item.packageId;
    this.selectNewOperationTime({ start: readDate(item.serviceDate) });
    this.selectShowTime(item.showTime);
    for (const { row, count } of visitorGroups(item)) {
      const market = this.selectedOperationDetail?.requiredTargets.find((each) => belongsTo(row, each));
      // Adults and children of one market come as separate groups. The second call for that market
      // changes nothing, so the count restored by the first survives.
      if (market) this.addNationalityToList(market);
      const { priceId } = row.amountDetails;
      const rows = this.itemsOf(market);
      // A row with the same price id wins. Where the id is absent or no longer offered, rowKey
      // decides, and a group that matches neither way is left out.
      const [key] =
        rows.find(([, { raw }]) => priceId && raw.amountDetails.priceId === priceId) ??
        rows.find(([, { raw }]) => rowKey(raw) === rowKey(row)) ??
        [];
      if (key) this.items = rules.withQuantity(this.items, key, count);
    }
  }
}

const timeOf = (showTime: string) => showTime.split(' ')[0] ?? '';
/**
 * In 09:00 TH the time has 5 characters, so the cut at 6 skips the space and leaves TH. A text
 * without a space leaves nothing.
 */
const languageOf = (showTime: string) => showTime.slice(timeOf(showTime).length + 1);
const belongsTo = ({ requiredTarget }: PaxAmount, { code }: Target) => isSameMarket(requiredTarget?.code, code);

import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { onMemberLeave } from '@/core/state/onMemberChange';
import { Questions } from '@/core/state/Questions';
import { loadFormLists } from '@/modules/checkout/managers/loadFormLists';
import { isCorrected } from '@/modules/checkout/models/isCorrected';
import type { BookedItem } from '../../models/booking/BookedItem';
import { type Answers, shownQuestions, validateAllExtra } from '../../models/booking/questions';
import { isSamePerson, type SavedPerson } from '../../models/booking/SavedPerson';
import { ActivitiesTaxAddressStore } from './ActivitiesTaxAddressStore';

const slotKey = ({ key }: BookedItem, position: number) => `${key}-${position}`;

/**
 * What is being booked and for whom: the contact, each item's visitors, the answers to its questions, and the tax
 * invoice.
 */
export class BookingParty {
  items: readonly BookedItem[] = [];
  contact?: SavedPerson = undefined;
  /** The lists of the forms are on their way. */
  isInitailizeFormData = false;

  private visitorList: Readonly<Record<string, SavedPerson>> = {};
  private answers: Readonly<Record<string, Answers>> = {};
  private readonly loads = new Questions();

  /** With `allQuestionsBlock`, also the optional questions need an answer. */
  constructor(
    readonly rootStore: RootStore,
    readonly allQuestionsBlock = false,
    readonly taxAddress = new ActivitiesTaxAddressStore(),
  ) {
    makeAutoObservable<this, 'visitorList' | 'answers' | 'loads'>(this, {
      rootStore: false,
      allQuestionsBlock: false,
      taxAddress: false,
      loads: false,
      items: observableRef,
      contact: observableRef,
      visitorList: observableRef,
      answers: observableRef,
    });
    onMemberLeave(rootStore, () => this.clear());
  }

  /** Begins a booking of these items, with nobody named. */
  open(items: readonly BookedItem[]): void {
    this.items = items;
    this.clear();
  }
  /** Forgets the people and the invoice. The items stay for the screens that are still sliding away. */
  clear(): void {
    this.contact = undefined;
    this.visitorList = {};
    this.answers = {};
    this.taxAddress.clearAll();
  }
  async prepare(): Promise<void> {
    const counts = this.loads.ask();
    this.isInitailizeFormData = true;
    await loadFormLists(this.rootStore);
    if (counts())
      runInAction(() => {
        this.isInitailizeFormData = false;
      });
  }

  /** Visitors who are the same as the contact are corrected too. */
  saveContact(person: SavedPerson): void {
    const { contact: before } = this;
    this.contact = person;
    if (!before || !isCorrected(before, person)) return;
    for (const item of this.items)
      this.visitorsOf(item).forEach((visitor, position) => {
        if (!visitor?.sameAsContact || !isSamePerson(visitor, before)) return;
        // A price for some nationalities is for no other.
        const { nationable = [] } = item.visitors[position] ?? {};
        const isAllowed = nationable.length === 0 || nationable.includes(person.nationality?.code ?? '');
        const { nationality } = isAllowed ? person : visitor;
        const { answers } = visitor;
        this.saveVisitor(item, position, { ...person, nationality, answers, sameAsContact: isAllowed });
      });
  }
  saveVisitor(item: BookedItem, position: number, person: SavedPerson): void {
    this.visitorList = { ...this.visitorList, [slotKey(item, position)]: person };
  }
  saveAnswers({ key }: BookedItem, answers: Answers): void {
    this.answers = { ...this.answers, [key]: answers };
  }

  /** The people in the order of the item's visitors; none where the form has not been saved. */
  visitorsOf(item: BookedItem): readonly (SavedPerson | undefined)[] {
    return item.visitors.map((_visitor, position) => this.visitorList[slotKey(item, position)]);
  }
  answersOf({ key }: BookedItem): Answers {
    return this.answers[key] ?? {};
  }
  isAnswered(item: BookedItem): boolean {
    return validateAllExtra(shownQuestions(item.questions), this.answersOf(item), this.allQuestionsBlock);
  }

  get canGotoConfirmStep(): boolean {
    const isReady = (item: BookedItem) =>
      item.visitors.length > 0 && this.visitorsOf(item).every(Boolean) && this.isAnswered(item);
    return !!this.contact && this.items.length > 0 && this.items.every(isReady);
  }
}

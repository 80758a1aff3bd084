/*
 * Turns the traveller's choice of price order and filters into the list of rooms on show, and
 * holds which cards and sheets are open. A change of choice, like a new answer in
 * `RoomsListStore`, runs `onUpdatefilterId`, which arranges the rooms of the answer and hands the
 * result back through `show`. The choices outlive both a new answer and `leave`, while open cards
 * and sheets end with the page.
 */
import { makeAutoObservable, observableRef, reaction } from 'mobx';
import type { RootStore } from '@/app/RootStore';
import { arrangeRooms, type RateFilter, type RateFlag } from '../../models/rooms/arrangeRooms';
import type { ModelcancellationPolicies } from '../../models/rooms/ModelcancellationPolicies';
import type { ModelNotePolicy } from '../../models/rooms/ModelNotePolicy';
import type { TagsHotel } from '../../models/rooms/TagsHotel';
import type { RoomsListStore } from './RoomsListStore';

/**
 * No entry of `SORTS` has this index, so the lookup gives undefined and `arrangeRooms` gets no
 * direction.
 */
const NO_SORT = -1;
const SORTS = [
  { key: 'hotel.detail.room.filter.low', vaule: 'asc' },
  { key: 'hotel.detail.room.filter.high', vaule: 'desc' },
] as const;

/** How the rooms of one hotel are shown: their order, the filters, the open cards and the sheets. */
export class RoomsListUIStore {
  sortPrice = { index: NO_SORT, list: SORTS };
  filter: RateFilter = { isFreeCancellation: false, isBreakfast: false, isPromotion: false };
  /** Asks the first card to open itself, once. */
  isInitializeAnimate = false;
  /** The `roomIdRef` of each open room. */
  readonly openRooms = new Set<string>();

  isOpenModalSortPrice = false;
  isOpenModalFreeCancellation = false;
  dataModalCancellationPolicies: readonly ModelcancellationPolicies[] = [];
  isOpenModalNotePolicy = false;
  dataModalNotePolicy: readonly ModelNotePolicy[] = [];
  isOpenModalAmenity = false;
  dataModalItemsIncluded: readonly TagsHotel[] = [];

  constructor(
    readonly rootStore: RootStore,
    readonly roomsListStore: RoomsListStore,
  ) {
    // `observableRef` watches the reference alone, so these fields must be replaced whole, as
    // `onSortPrice` does: a write inside the object would notify nobody. `autoBind` lets the
    // reaction below take `onUpdatefilterId` as a bare function.
    makeAutoObservable(
      this,
      {
        rootStore: false,
        roomsListStore: false,
        sortPrice: observableRef,
        filter: observableRef,
        dataModalCancellationPolicies: observableRef,
        dataModalNotePolicy: observableRef,
        dataModalItemsIncluded: observableRef,
      },
      { autoBind: true },
    );
    // What is chosen holds for every new answer too.
    reaction(() => roomsListStore.roomList._roomDetails, this.onUpdatefilterId);
  }

  /** Choosing the chosen order again takes it back. */
  onSortPrice(index: number): void {
    // With 1 chosen, pressing 1 gives -1 (no order) and pressing 0 gives 0 (ascending).
    this.sortPrice = { list: SORTS, index: index === this.sortPrice.index ? NO_SORT : index };
    this.onUpdatefilterId();
  }

  toggleFilter(flag: RateFlag): void {
    this.filter = { ...this.filter, [flag]: !this.filter[flag] };
    this.onUpdatefilterId();
  }

  /**
   * Starts from `_roomDetails` and not from the list on show, so that rooms hidden by a filter can
   * come back. `show` carries `_roomDetails` over by reference, so the reaction on it does not
   * fire again and no loop arises.
   */
  onUpdatefilterId(): void {
    const { filter, sortPrice, roomsListStore: rooms } = this;
    const isMember = this.rootStore.AuthStore.isAuthenticated;
    rooms.show(
      arrangeRooms(rooms.roomList._roomDetails, { filter, direction: SORTS[sortPrice.index]?.vaule, isMember }),
    );
  }

  setInitializeAnimate(isWanted: boolean): void {
    this.isInitializeAnimate = isWanted;
  }

  openFirstRoom(roomIdRef: string): void {
    this.openRooms.add(roomIdRef);
    // Taken back here, so that cards drawn later do not open themselves too.
    this.isInitializeAnimate = false;
  }

  toggleRoom(roomIdRef: string): void {
    // `delete` tells whether the room was open; one that was not is added instead.
    if (!this.openRooms.delete(roomIdRef)) this.openRooms.add(roomIdRef);
  }

  /** The rooms page has closed: its cards and sheets close with it, while the order and the filters stay. */
  leave(): void {
    this.openRooms.clear();
    this.dataModalCancellationPolicies = [];
    this.onCloseModalSortPrice();
    this.onCloseModalFreeCancellation();
    this.onCloseModalNotePolicy();
    this.onCloseModalAmenity();
  }

  onOpenModalSortPrice(): void {
    this.isOpenModalSortPrice = true;
  }
  onCloseModalSortPrice(): void {
    this.isOpenModalSortPrice = false;
  }

  onOpenModalFreeCancellation(steps: readonly ModelcancellationPolicies[]): void {
    // Without steps the sheet stays shut, and the data held from before is kept.
    if (steps.length === 0) return;
    this.dataModalCancellationPolicies = steps;
    this.isOpenModalFreeCancellation = true;
  }
  onCloseModalFreeCancellation(): void {
    this.isOpenModalFreeCancellation = false;
  }

  onOpenModalNotePolicy(notes: readonly ModelNotePolicy[]): void {
    if (notes.length === 0) return;
    this.dataModalNotePolicy = notes;
    this.isOpenModalNotePolicy = true;
  }
  onCloseModalNotePolicy(): void {
    this.isOpenModalNotePolicy = false;
  }

  onOpenModalAmenity(tags: readonly TagsHotel[]): void {
    // There is no check for an empty list here: this sheet opens without tags too.
    this.dataModalItemsIncluded = tags;
    this.isOpenModalAmenity = true;
  }
  onCloseModalAmenity(): void {
    this.isOpenModalAmenity = false;
  }
}

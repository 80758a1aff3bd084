import { Fields } from '@/core/network/Fields';
import { SSRCategoryEnum } from '../../models/booking/SSRCategoryEnum';
import { SSRModel } from '../../models/booking/SSRModel';

export const ElementTypeEnum = {
  SEAT: 'SEAT',
  SPACE: 'SPACE',
  TOILET: 'TOILET',
  EXIT: 'EXIT',
  GALLEY: 'GALLEY',
} as const;
export const SeatStatusEnum = { AVAILABLE: 'AVAILABLE', OCCUPIED: 'OCCUPIED', BLOCKED: 'BLOCKED' } as const;

/** A cell of a seat map. */
export class SeatData {
  readonly row: unknown;
  /** An `ElementTypeEnum` value. */
  readonly type: string;
  readonly specialities: unknown;
  /** "12A" */
  readonly no: string;
  /** A `SeatStatusEnum` value. */
  readonly status: string;
  readonly price: number;
  /** The reference that buys it. */
  readonly ssr_ref: string;
  readonly remark: unknown;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.row = fields.value('row');
    this.type = fields.text('type');
    this.specialities = fields.value('specialities');
    this.no = fields.text('no');
    this.status = fields.text('status');
    this.price = fields.number('price');
    this.ssr_ref = fields.text('ssr_ref');
    this.remark = fields.value('remark');
  }

  get isFreeSeat(): boolean {
    return this.type === ElementTypeEnum.SEAT && this.status === SeatStatusEnum.AVAILABLE;
  }
  /** What a tap on it picks. */
  get choice(): SSRModel {
    const { no, price, ssr_ref } = this;
    const seat = { category: SSRCategoryEnum.SEAT, name: no, seatNumber: no, available: true };
    return new SSRModel({ ...seat, SSRReference: ssr_ref, price, currency: 'THB' });
  }
}

export class SeatLayout {
  readonly row: unknown;
  readonly number_of_seats: unknown;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.row = fields.value('row');
    this.number_of_seats = fields.value('number_of_seats');
  }
}

/** A deck. */
export class SeatLayoutDetail {
  readonly floor: unknown;
  readonly layout: readonly SeatLayout[];
  /** The rows from front to back, each from left to right. */
  readonly data: readonly (readonly SeatData[])[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.floor = fields.value('floor');
    this.layout = fields.list('layout').map((entry) => new SeatLayout(entry));
    this.data = fields.list('data').map((row) => (Array.isArray(row) ? row.map((cell) => new SeatData(cell)) : []));
  }
}

export class AircraftSeatLayout {
  readonly number_of_floor: number;
  readonly seat_layouts_data: readonly SeatLayoutDetail[];

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.number_of_floor = fields.number('number_of_floor');
    this.seat_layouts_data = fields.list('seat_layouts_data').map((entry) => new SeatLayoutDetail(entry));
  }
}

/** The seat map of one flight of a reservation. */
export class AncillarySeat {
  /** -1, like the next, when the service does not say: such a map belongs to no flight. */
  readonly journeyIndex: number;
  readonly segmentIndex: number;
  readonly layout: AircraftSeatLayout;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.journeyIndex = fields.number('journeyIndex', -1);
    this.segmentIndex = fields.number('segmentIndex', -1);
    this.layout = new AircraftSeatLayout(fields.value('layout'));
  }

  /** What its free seats cost, lowest first. */
  get prices(): readonly number[] {
    const cells = this.layout.seat_layouts_data.flatMap(({ data }) => data.flat());
    return [...new Set(cells.filter((cell) => cell.isFreeSeat).map(({ price }) => price))].sort((a, b) => a - b);
  }
}

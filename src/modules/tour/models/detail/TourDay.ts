import { Fields } from '@/core/network/Fields';

/** A day of a tour's programme. */
export class TourDay {
  /** The place in the programme, from 0. */
  readonly order: number;
  readonly dayNum: string;
  readonly title: string;
  /** Holds B, L and D for the meals that are served. */
  readonly meal: string;
  readonly detailHtml: string;

  constructor(reply?: unknown, place = 0) {
    const fields = new Fields(reply);
    this.order = fields.number('order', place);
    this.dayNum = fields.text('dayNum');
    this.title = fields.text('title');
    this.meal = fields.text('meal');
    this.detailHtml = fields.text('detailHtml');
  }
}

import { Fields } from '@/core/network/Fields';

/** When guests come and go; a time that is not known is empty. */
export class ModelTimeOfStay {
  readonly checkInFrom: string;
  readonly checkInTo: string;
  readonly checkOutFrom: string;
  readonly checkOutTo: string;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.checkInFrom = fields.text('checkInFrom');
    this.checkInTo = fields.text('checkInTo');
    this.checkOutFrom = fields.text('checkOutFrom');
    this.checkOutTo = fields.text('checkOutTo');
  }
}

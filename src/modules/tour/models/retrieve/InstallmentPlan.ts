import { Datetime } from '@/core/locale/Datetime';
import { readDeadline } from '@/core/locale/readDeadline';
import { Fields } from '@/core/network/Fields';

export class Installment {
  /** A label, or a text as it is. */
  readonly name: string;
  /** The day when it is due; empty when the operator's date cannot be read. */
  readonly date: string;
  readonly price: number;
  readonly refNo: string;
  /** Goes back to the operator as it came. */
  readonly periodNo: number | string;
  /** "T" paid, "F" open, "O" overdue. */
  readonly paidStatus: string;

  constructor(reply: unknown, place: number) {
    const fields = new Fields(reply);
    const period = fields.value('period');
    this.name = fields.text('period_name');
    this.date = Datetime.newDate(fields.text('duedate')) ? fields.text('duedate') : '';
    this.price = fields.number('amount_total');
    this.refNo = fields.text('ref_no') || String(place);
    this.periodNo = typeof period === 'number' ? period : fields.text('period');
    this.paidStatus = fields.text('paid_status');
  }

  get paid(): boolean {
    return this.paidStatus === 'T';
  }
  get isOpen(): boolean {
    return this.paidStatus === 'F';
  }
  get expired(): boolean {
    return this.paidStatus === 'O';
  }
}

/** How a booking is paid. It is empty until the operator has answered. */
export class InstallmentPlan {
  readonly installmentDataTable: readonly Installment[];
  readonly totalInstallment: number;

  constructor(reply?: unknown) {
    const fields = new Fields(reply);
    this.installmentDataTable = fields.list('period_info').map((period, place) => new Installment(period, place));
    this.totalInstallment = fields.number('payment_amount');
  }

  get hasInstallment(): boolean {
    return this.installmentDataTable.length > 0;
  }
  /** The one that was paid last. */
  get lastInstallment(): Installment | undefined {
    return this.installmentDataTable.filter(({ paid }) => paid).at(-1);
  }
  /** The one to pay next. */
  get focusPay(): Installment | undefined {
    return this.installmentDataTable.find(({ isOpen }) => isOpen);
  }
  get bookingExpired(): string | undefined {
    return this.focusPay?.date;
  }
  get hasOverTime(): boolean {
    return this.installmentDataTable.some(({ expired }) => expired);
  }
  /** True also where the operator has not marked it yet. */
  get isExpired(): boolean {
    const isLate = ({ isOpen, date }: Installment) => isOpen && Number(readDeadline(date)) < Date.now();
    return this.hasOverTime || this.installmentDataTable.some(isLate);
  }
  get isCompletedPayment(): boolean {
    return this.installmentDataTable.every(({ paid }) => paid);
  }

  /** Nothing else is left to pay. */
  isLastOpen(installment: Installment): boolean {
    return this.installmentDataTable.every((other) => other === installment || !other.isOpen);
  }
}

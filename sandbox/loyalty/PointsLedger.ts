import type { Member, Members } from '../member/members.ts';
import { Refusal } from '../reply.ts';
import { sampleRows } from './sampleRows.ts';

export interface Entry {
  /** The points: above 0 earned, below 0 spent. */
  readonly amount: number;
  readonly type: 'EARN' | 'REDEEM' | 'TRANSFER' | 'PAYMENT' | 'REFUND';
  /** "English | ไทย"; without one the app names the type. */
  readonly description?: string;
}

export interface LedgerRow extends Entry {
  readonly id: number;
  readonly createdAt: string;
  readonly status: 'success' | 'pending' | 'fail';
}

/** The one way to change a member's points: the successful rows add up to the balance. */
export class PointsLedger {
  private readonly ledgers = new Map<string, LedgerRow[]>();
  private lastId = 0;

  constructor(members: Members) {
    const first = members.byEmail('demo@example.com');
    if (first) this.open(first, sampleRows());
  }

  /** Newest first. */
  rowsOf(member: Member): readonly LedgerRow[] {
    return this.ledgerOf(member).toReversed();
  }

  /** Refuses what the balance does not cover. */
  write(member: Member, entry: Entry): LedgerRow {
    const ledger = this.ledgerOf(member);
    if (member.points.balance + entry.amount < 0) throw new Refusal('POINTS', 'There are too few points');
    const row = { ...entry, id: ++this.lastId, createdAt: new Date().toISOString(), status: 'success' } as const;
    ledger.push(row);
    member.points.balance += entry.amount;
    return row;
  }

  private ledgerOf(member: Member): LedgerRow[] {
    return this.ledgers.get(member.id) ?? this.open(member, []);
  }

  /** What the rows leave unexplained was there from the first day. */
  private open(member: Member, known: readonly Omit<LedgerRow, 'id'>[]): LedgerRow[] {
    const amount = known.reduce(
      (rest, row) => rest - (row.status === 'success' ? row.amount : 0),
      member.points.balance,
    );
    const welcome = {
      amount,
      createdAt: member.created_at,
      description: 'Welcome points | คะแนนต้อนรับ',
      ...({ type: 'EARN', status: 'success' } as const),
    };
    const rows = (amount ? [welcome, ...known] : known).map((row) => ({ ...row, id: ++this.lastId }));
    this.ledgers.set(member.id, rows);
    return rows;
  }
}

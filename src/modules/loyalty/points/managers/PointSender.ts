import { isUnanswered } from '@/core/network/APIResponse';
import type { TransferBody } from '../models/TransferPreview';
import { PointServiceFactory, TransferFailure } from './PointServiceFactory';
import { TrasactionFactory } from './TrasactionFactory';

const newestRows = () =>
  TrasactionFactory()
    .fetch()
    .then(
      ({ items }) => items,
      () => undefined,
    );

/** Sends each transfer once: where its answer is lost, the member's transactions tell whether the points have gone. */
export class PointSender {
  /** The transactions before the transfer. */
  private before: ReturnType<typeof newestRows> = Promise.resolve(undefined);
  /** A transfer without an answer, which may still arrive at the service: another try looks for it first. */
  private openBody = '';

  /** Looks at the transactions while the member looks at the preview. */
  prepare(body: TransferBody): void {
    if (this.openBody === JSON.stringify(body)) return;
    this.openBody = '';
    this.before = newestRows();
  }

  /** Fails with a `TransferFailure` when no points have gone, as far as can be told. */
  async send(body: TransferBody): Promise<void> {
    if (this.openBody) {
      const isMade = await this.isMade(body);
      if (isMade === undefined) throw new TransferFailure();
      this.openBody = '';
      if (isMade) return;
    }
    // Without the look before it, a lost answer could not be told from a refusal, and the next try would send twice.
    if (!(await this.before)) this.before = newestRows();
    if (!(await this.before)) throw new TransferFailure();
    try {
      await PointServiceFactory().transferPointToReferrer(body);
    } catch (failure) {
      if (await this.isMade(body)) return;
      if (failure instanceof TransferFailure && isUnanswered(failure.cause)) this.openBody = JSON.stringify(body);
      throw failure;
    }
  }

  /** Nothing when the service does not tell. */
  private async isMade({ amount }: TransferBody): Promise<boolean | undefined> {
    const [before, now] = [await this.before, await newestRows()];
    const isNew = (id: string) => !before?.some((row) => row.id === id);
    return before && now?.some((row) => row.amount === -amount && row.status !== 'fail' && isNew(row.id));
  }
}

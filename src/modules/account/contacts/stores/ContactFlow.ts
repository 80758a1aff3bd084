import { OneAtATime } from '@/core/state/OneAtATime';
import { MemberQuestions } from '@/core/state/Questions';
import { whileBusy } from '@/core/state/whileBusy';
import type { CodeCheck } from '@/modules/memberAccount/stores/finishSignup';
import { codeScreen } from '../../stores/codeScreen';

interface CodeRequest extends CodeCheck {
  readonly send: () => Promise<string | null>;
  /** The code screen has opened. */
  readonly onSent?: () => void;
  readonly onRefused: () => void;
}

/** The steps that numbers and addresses share, each under the busy overlay: request, code, back to the list. */
export class ContactFlow {
  private readonly sending = new OneAtATime();
  private readonly questions = new MemberQuestions();

  /** `list` is the route of the stack that starts with the list. */
  constructor(private readonly list: string) {}

  /** A second press does nothing. */
  async once(work: () => Promise<unknown>): Promise<void> {
    await this.sending.run(work);
  }

  async askForCode({ send, onSent, onRefused, ...check }: CodeRequest): Promise<void> {
    await this.once(async () => {
      const counts = this.questions.ask();
      const otpToken = await whileBusy(send);
      if (!counts()) return;
      if (!otpToken) return onRefused();
      codeScreen.open(otpToken, check);
      onSent?.();
    });
  }

  async verify(check: () => Promise<boolean>): Promise<boolean> {
    const isRight = await whileBusy(check);
    if (isRight) codeScreen.returnTo(this.list);
    return isRight;
  }

  /** A change without a code. Only the list tells how it went. */
  async change(send: () => Promise<boolean>): Promise<void> {
    await this.once(() => whileBusy(send));
  }
}

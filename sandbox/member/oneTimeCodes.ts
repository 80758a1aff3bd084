import { randomInt } from 'node:crypto';
import { Refusal } from '../reply.ts';
import type { Mail } from '../world.ts';
import type { Contact } from './contacts.ts';

const LIFE = 10 * 60_000;
const TRIES = 5;
const PAUSE = 45;

interface Sent {
  /** What the code is for: "signup", say. A code for one thing does nothing else. */
  readonly purpose: string;
  readonly contact: Contact;
  readonly code: string;
  readonly at: number;
  wrongTries: number;
}

const isSame = (sent: Sent, purpose: string, to: string) => sent.purpose === purpose && sent.contact.to === to;

/** The codes that show that a mailbox or a phone is somebody's. Each is known by the token of its sending. */
export class OneTimeCodes {
  private readonly sent = new Map<string, Sent>();
  private readonly outbox: Mail[];
  constructor(outbox: Mail[]) {
    this.outbox = outbox;
  }

  /** Sends a code and gives its token. An earlier code for the same thing to the same place ends. */
  send(purpose: string, contact: Contact): string {
    const { to } = contact;
    for (const [token, other] of this.sent) if (isSame(other, purpose, to)) this.sent.delete(token);
    const [token, code] = [crypto.randomUUID(), String(randomInt(1_000_000)).padStart(6, '0')];
    this.sent.set(token, { purpose, contact, code, at: Date.now(), wrongTries: 0 });
    const text = `${code} is your Wendora code. It is good for 10 minutes. Nobody of ours will ever ask you for it.`;
    this.outbox.unshift({ to, subject: `Your code: ${code}`, text, code, at: new Date() });
    return token;
  }

  /** Sends another code to the place that a token is of. */
  resend(purpose: string, token: string): string {
    return this.send(purpose, this.find(purpose, token).contact);
  }

  /** Refuses a second code within a short while. */
  pause(purpose: string, { to }: Contact): void {
    const last = this.sent.values().find((other) => isSame(other, purpose, to));
    const seconds = last ? Math.ceil(PAUSE - (Date.now() - last.at) / 1000) : 0;
    if (seconds > 0) throw new Refusal('WAIT', `Please wait for ${seconds} seconds`);
  }

  /** Where the code went, if it is right. It stays good until it is spent; after some wrong tries it is not. */
  check(purpose: string, token: string, code: string): Contact {
    const sent = this.find(purpose, token);
    if (sent.code === code) return sent.contact;
    if (++sent.wrongTries === TRIES) this.sent.delete(token);
    throw new Refusal('CODE', 'Wrong code');
  }
  spend(token: string): void {
    this.sent.delete(token);
  }

  private find(purpose: string, token: string): Sent {
    const sent = this.sent.get(token);
    if (sent?.purpose !== purpose || Date.now() - sent.at > LIFE)
      throw new Refusal('CODE_TOKEN', 'The code is used, replaced or too old', 401);
    return sent;
  }
}

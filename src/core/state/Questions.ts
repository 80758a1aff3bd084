import { session } from '@/core/session';

/** Knows which answers still count: those to the newest question of their topic, while the same member is signed in. */
export class Questions {
  private readonly newest = new Map<string, symbol>();

  /** Ask before a call; what it gives tells afterwards whether the answer counts. */
  ask(...topics: readonly string[]): (topic: string) => boolean {
    const question = Symbol();
    const { token } = session;
    for (const topic of topics) this.newest.set(topic, question);
    return (topic) => session.token === token && this.newest.get(topic) === question;
  }
}

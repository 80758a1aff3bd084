import { session } from '../session';

const ONLY_TOPIC = '';

/** Knows which answers still count: those to the newest question of their topic. */
export class Questions {
  private readonly newest = new Map<string, symbol>();

  /** Ask before a call; what it gives tells afterwards whether the answer counts. One kind of question needs no topic. */
  ask(...topics: readonly string[]): (topic?: string) => boolean {
    const [first = ONLY_TOPIC, ...others] = topics;
    const question = Symbol();
    for (const topic of [first, ...others]) this.newest.set(topic, question);
    return (topic = first) => this.newest.get(topic) === question;
  }

  /** No answer that is still out counts: of these topics, or of any. */
  drop(...topics: readonly string[]): void {
    if (topics.length === 0) this.newest.clear();
    for (const topic of topics) this.newest.delete(topic);
  }
}

/** Questions about a member's own data: an answer also stops counting when that member has gone. */
export class MemberQuestions extends Questions {
  override ask(...topics: readonly string[]): (topic?: string) => boolean {
    const counts = super.ask(...topics);
    const { token } = session;
    return (topic) => session.token === token && counts(topic);
  }
}

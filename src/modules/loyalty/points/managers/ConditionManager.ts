/*
 * Keeps the published conditions in two maps: one by full key for single look-ups, one by language
 * for ordered lists. `fetch` fills both from one reply, and the readers answer from memory without
 * waiting. Before a first successful fetch, `list` gives undefined and `get` a blank condition, so
 * a screen can draw at any time.
 */
import { APIManager } from '@/core/network/APIManager';
import { contentRecords } from '@/core/network/ContentAPIRequest';
import { Fields } from '@/core/network/Fields';
import { session } from '@/core/session';
import { KudoraConditionRequest } from '../api/pointRequests';
import { Condition } from '../models/Condition';

/** The conditions of the points programme, by language and key. */
class Conditions {
  private readonly data = new Map<string, Condition>();
  private readonly listMap = new Map<string, readonly Condition[]>();
  /**
   * Answers for unknown keys; `has` tells such a blank from a real condition.
   */
  private readonly defaultCondition = new Condition({ order: 0 });

  list(locale = session.locale): readonly Condition[] | undefined {
    return this.listMap.get(locale);
  }
  setList(locale: string, condition: Condition): void {
    // Builds a new array for each addition, so a list already handed out does not change under its
    // reader.
    if (condition.order !== 0) this.listMap.set(locale, [...(this.list(locale) ?? []), condition]);
  }

  /** The condition of a full key: "en.exchange.rate". */
  get(key: string): Condition & { readonly key: string } {
    // The asked key is added even to the blank condition, so a caller can see what was looked up.
    return { ...(this.data.get(key) ?? this.defaultCondition), key };
  }
  has(key: string): boolean {
    return this.data.has(key);
  }
  set(key: string, condition: Condition): true {
    this.data.set(key, condition);
    return true;
  }
  t(key: string, locale = session.locale): Condition & { readonly key: string } {
    // In the language "en", `exchange.rate` is looked up as `en.exchange.rate`.
    return locale ? this.get(`${locale}.${key}`) : { ...this.defaultCondition, key };
  }

  /** Never fails: without an answer the conditions stay as they are. */
  async fetch(): Promise<void> {
    const reply = await APIManager.fetch(new KudoraConditionRequest()).catch(() => undefined);
    // Leaving before the lists are cleared is what keeps the earlier conditions after a failed or
    // empty reply.
    if (!reply?.success || !new Fields(reply.data).has('data')) return;
    const records = contentRecords(reply);
    const translations = records
      .flatMap((record) => new Fields(record).list('localizations.data'))
      .map((entry) => new Fields(entry).value('attributes'));
    // A record and its translations become separate conditions, each with its own locale and its
    // own `serve` switch.
    const served = [...records, ...translations].map((record) => new Condition(record)).filter(({ serve }) => serve);
    this.listMap.clear();
    // `setList` only appends, so sorting first gives each list its order: 1, 2, then 100 for those
    // without a number.
    for (const condition of served.sort((one, other) => one.order - other.order)) {
      this.setList(condition.locale, condition);
      this.set(`${condition.locale}.${condition.original_key}`, condition);
    }
  }
}

export const ConditionManager = new Conditions();

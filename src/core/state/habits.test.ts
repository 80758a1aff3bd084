/*
 * Tests the guards that keep overlapping asynchronous work in order: which answers still count,
 * one press at a time, changes in turn, member changes and paging. Promises are mostly settled by
 * hand, so each test decides which answer comes first.
 */
import { describe, expect, test, vi } from 'vitest';
import type { RootStore } from '@/app/RootStore';
import { AuthStore } from '../auth/AuthStore';
import { session } from '../session';
import { InTurn } from './InTurn';
import { OneAtATime } from './OneAtATime';
import { onMemberChange } from './onMemberChange';
import { type Page, Paging } from './Paging';
import { MemberQuestions, Questions } from './Questions';

describe('questions', () => {
  test('only the newest of a topic counts, until it is dropped', () => {
    const questions = new Questions();
    // A question without a topic has one of its own, so the second 'a' outdates the first 'a' but
    // not `other`.
    const [old, other, newest] = [questions.ask('a'), questions.ask(), questions.ask('a')];
    expect([old(), other(), newest()]).toEqual([false, true, true]);
    questions.drop('a');
    expect([other(), newest()]).toEqual([true, false]);
    questions.drop();
    expect(other()).toBe(false);
  });

  test("a member's answer does not count for the next member", () => {
    const [own, general] = [new MemberQuestions().ask(), new Questions().ask()];
    // `MemberQuestions` noted the token when it was asked and compares it now; plain `Questions`
    // never looks at the session.
    session.token = 'another';
    expect([own(), general()]).toEqual([false, true]);
  });
});

test('a second press does nothing until the first has its outcome, a failure too', async () => {
  const guard = new OneAtATime();
  const booking = Promise.withResolvers<string>();
  const book = vi.fn(() => booking.promise);
  const first = guard.run(book);
  // The first press set the flag before its first await, so this one returns without calling
  // `book`.
  expect(await guard.run(book)).toBeUndefined();
  expect(book).toHaveBeenCalledOnce();
  booking.reject(new Error('refused'));
  await expect(first).rejects.toThrow('refused');
  // The guard was made without a rest, so it is free as soon as the failure is out.
  expect(await guard.run(async () => 'booked')).toBe('booked');
});

test('changes of one stored thing each start from what the one before left, also after one that failed', async () => {
  const turns = new InTurn();
  let stored = '';
  const change = (letter: string, isFull = false) =>
    turns.run(async () => {
      // The await leaves a gap between reading and writing. Without turns all three would start
      // from '', and 'c' would be stored instead of 'ac'.
      const changed = await Promise.resolve(stored + letter);
      if (isFull) throw new Error('full');
      stored = changed;
      return changed;
    });
  const changes = [change('a'), change('b', true), change('c')];
  await expect(changes[1]).rejects.toThrow('full');
  expect(await Promise.all([changes[0], changes[2]])).toEqual(['a', 'ac']);
});

test('the member changes at a sign-in and a sign-out, not at the start or with a renewed token', () => {
  const auth = new AuthStore({} as RootStore);
  const changed = vi.fn();
  onMemberChange({ AuthStore: auth }, changed);
  auth.keep('stored');
  auth.keep('renewed');
  expect(changed).not.toHaveBeenCalled();
  auth.clear();
  auth.clear();
  auth.setAuthenticated(true, 'next');
  // Three steps make two changes: the second `clear` finds no member left to sign out.
  expect(changed).toHaveBeenCalledTimes(2);
});

describe('paging', () => {
  function list() {
    const calls: (PromiseWithResolvers<Page<string>> & { asked: string })[] = [];
    const paging = new Paging(
      (query: string, page) => {
        // Each call keeps its own resolvers, so a test can answer the calls in any order.
        const call = { ...Promise.withResolvers<Page<string>>(), asked: `${query} ${page}` };
        calls.push(call);
        return call.promise;
      },
      (item: string) => item,
    );
    const answer = async (at: number, items?: string[], hasMore = true) => {
      if (items) calls[at]!.resolve({ items, hasMore });
      else calls[at]!.reject(new Error('cut off'));
      // A timer fires after the pending promise callbacks, so the paging has taken in the answer
      // before the test looks.
      await new Promise((resolve) => setTimeout(resolve));
    };
    return { paging, answer, asked: () => calls.map((call) => call.asked) };
  }

  test('asks again for a page that failed, once at a time, and stops at the end', async () => {
    const { paging, answer, asked } = list();
    void paging.first('sea');
    await answer(0, ['a', 'b']);
    void paging.next();
    // Ignored, since the call before has already set `loading`.
    void paging.next();
    await answer(1);
    expect(paging.hasFailed).toBe(true);
    // The failure left `page` at 1, so page 2 is asked for again.
    void paging.next();
    await answer(2, ['b', 'c'], false);
    void paging.next();
    expect(asked()).toEqual(['sea 1', 'sea 2', 'sea 2']);
    // 'b' came on both pages and is held once, by its key.
    expect(paging.items).toEqual(['a', 'b', 'c']);
  });

  test("takes no page of an earlier search, and goes on with the held list's query after a failed one", async () => {
    const { paging, answer, asked } = list();
    void paging.first('sea');
    await answer(0, ['a']);
    void paging.next();
    void paging.first('hills');
    // This answers page 2 of 'sea', which the question for 'hills' has outdated, so 'late' is
    // dropped.
    await answer(1, ['late']);
    await answer(2);
    void paging.next();
    // 'hills' failed, so items, query and page are still those of 'sea', and the next call is for
    // its page 2.
    expect([paging.items, asked().at(-1)]).toEqual([['a'], 'sea 2']);
    paging.clear();
    // `clear` dropped the question still out, so its answer neither fills the list nor touches
    // `loading`.
    await answer(3, ['later']);
    expect([paging.items, paging.loading]).toEqual([[], undefined]);
  });
});

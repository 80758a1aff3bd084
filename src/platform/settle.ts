/**
 * The answer of a phone service. It fails after `ms` without one: start-up waits for some of them, so none may hang.
 * Leave `ms` out only where the system closes a sheet by itself.
 */
export function answer<T>(work: () => Promise<T> | T, ms?: number): Promise<T> {
  return new Promise((resolve, reject) => {
    const timer = ms === undefined ? undefined : setTimeout(() => reject(new Error('The phone did not answer')), ms);
    Promise.resolve()
      .then(work)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}

/** The answer of a phone service that the app can do without, or `otherwise`. */
export const settle = <T>(work: () => Promise<T> | T, otherwise: T, ms?: number): Promise<T> =>
  answer(work, ms).catch(() => otherwise);

/** Whether the work got done in time. */
export const done = (work: () => Promise<unknown> | unknown, ms?: number): Promise<boolean> =>
  settle(() => Promise.resolve(work()).then(() => true), false, ms);

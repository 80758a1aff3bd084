import { APIResponse } from '@/core/network/APIResponse';
import { Response } from '@/core/network/Response';

/** A step of the start that failed, by its name, and why. */
export class StartFailure extends Error {
  constructor(
    readonly step: string,
    readonly cause: unknown,
  ) {
    super('load resource error');
  }

  get reason(): string {
    const cause = this.cause instanceof APIResponse ? this.cause.data : this.cause;
    return cause instanceof Error ? cause.message : (new Response(cause).message ?? String(cause));
  }
}

/** Gives a failing step its name, so that a development build can tell what stopped the start. */
export async function named<T>(step: string, work: Promise<T> | T): Promise<T> {
  try {
    return await work;
  } catch (cause) {
    throw cause instanceof StartFailure ? cause : new StartFailure(step, cause);
  }
}

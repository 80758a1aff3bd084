/** A browser has no app store. */
export const review = {
  ready: async (): Promise<boolean> => false,
  ask: async (): Promise<boolean> => false,
  storeUrl: (): string | undefined => undefined,
};

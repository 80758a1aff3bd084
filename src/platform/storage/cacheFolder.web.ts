/** A browser keeps and prunes its own files. */
export const cacheFolder = {
  list: async (_folder: string): Promise<readonly string[]> => [],
  changedAt: async (_folder: string, _file: string): Promise<number> => 0,
  remove: async (_folder: string, _file?: string): Promise<boolean> => true,
};

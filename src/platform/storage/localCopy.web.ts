/** A browser keeps its own copies and gives them no address. */
export const localCopy = {
  folder: (name: string) => `${name}/`,
  keep: async (_address: string, _file: string): Promise<void> => {
    throw new Error('A browser has no files');
  },
  remove: async (_folder: string): Promise<void> => {},
};

/** A browser keeps pictures by itself. */
export const pictureCache = {
  known: (address: string): string | undefined => address,
  find: async (address: string, _folder: string): Promise<string> => address,
};

/** A browser says nothing of the device but its platform. */
export const device = {
  platform: 'web',
  model: () => undefined,
  name: () => undefined,
  system: () => undefined,
  id: async () => undefined,
};
